/*
 * Two console commands that switch something on and off without a flag of their own. Each looks
 * for the component that it added before, destroys its object if there is one, and otherwise
 * builds it anew.
 */
namespace Content;

/// <summary>Commands of the developer console that show a fight in another way.</summary>
static class FightCommands
{
    [Command("draws over the fight how far monsters reach, where beams go and zones end, or takes that away")]
    static void ShowReaches()
    {
        if (Scenes.Find<Reaches>() is { } shown) shown.Object.Destroy();
        else SceneObject.Make(new SceneObject("Reaches").With(new Reaches()), null);
    }

    [Command("hides the land behind a plain wall, or shows it again")]
    static void ShowSheet()
    {
        var camera = Scenes.Find<Camera>()!.Object;
        // The wall hangs on the camera, so the negative Z cancels the camera's depth: with the
        // camera at -10 the wall gets 10 and stands at 0.
        if (Scenes.Find<ScaleAutoCamera>() is { } shown) shown.Object.Destroy();
        else SceneObject.Make(Cheats.Wall().At(0, 0, -camera.ScenePlace.Z).With(new ScaleAutoCamera { type = TypeSetSpriteSize.FullSize }), camera);
    }
}
