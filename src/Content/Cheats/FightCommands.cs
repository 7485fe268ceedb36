namespace Content;

/// <summary>Commands of the developer console that show a fight in another way.</summary>
static class FightCommands
{
    const string Sheet = "Plain sheet";

    /// <summary>Between the land and those who fight.</summary>
    const int BeforeLand = 1000;

    [Command("draws over the fight how far monsters reach, where beams go and zones end, or takes that away")]
    static void ShowReaches()
    {
        if (Scenes.Find<Reaches>() is { } shown) shown.Object.Destroy();
        else SceneObject.Make(new SceneObject("Reaches").With(new Reaches()), null);
    }

    [Command("hides the land behind a plain sheet, or shows it again")]
    static void ShowSheet()
    {
        var camera = Scenes.Find<Camera>()!.Object;
        if (camera.Child(Sheet) is { } shown)
        {
            shown.Destroy();
            return;
        }
        var sheet = new Picture { Image = Image.White, Width = 100, Height = 100, Colour = Colour.Of(0x7f8fa6), Order = BeforeLand };
        SceneObject.Make(new SceneObject(Sheet) { DrawLayer = DrawLayer.Back }.At(0, 0, -camera.ScenePlace.Z)
            .With(sheet, new ScaleAutoCamera { type = TypeSetSpriteSize.FullSize }), camera);
    }
}
