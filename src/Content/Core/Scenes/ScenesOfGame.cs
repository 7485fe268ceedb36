/*
 * Makes the SceneController with its list of scenes: of all names in NameScene it keeps those for
 * which some content source has the path "Scenes/" and that exact name, and gives each its music,
 * which may be null.
 */
namespace Content;

static class ScenesOfGame
{
    /// <summary>Scenes with a template can be entered.</summary>
    [Template("Managers/SceneController")]
    static SceneObject SceneController()
    {
        var sources = Application.Current.Host.Content;
        return new SceneObject("SceneController").With(new SceneController
        {
            listScene =
            [
                .. Enum.GetValues<NameScene>()
                    .Where(scene => sources.Any(source => source.Paths.Contains("Scenes/" + scene)))
                    .Select(scene => new SceneData { nameScene = scene, bgmAudio = Sounds.MusicOf(scene) }),
            ],
        });
    }
}
