namespace Content;

static class ScenesOfGame
{
    /// <summary>Every scene that has a template can be entered.</summary>
    [Template("Managers/SceneController")]
    static SceneObject SceneController()
    {
        var paths = Application.Current.Host.Content.SelectMany(source => source.Paths).ToHashSet();
        return new SceneObject("SceneController").With(new SceneController
        {
            listScene = [.. Enum.GetValues<NameScene>().Where(scene => paths.Contains("Scenes/" + scene)).Select(scene => new SceneData { nameScene = scene, bgmAudio = Sounds.MusicOf(scene) })],
        });
    }
}
