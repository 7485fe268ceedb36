namespace Game;

/// <summary>Leads from one scene to the next, and knows where the player is.</summary>
public sealed class SceneController : SingletonMonoDontDestroy<SceneController>
{
    /// <summary>Waits for the main menu to open.</summary>
    public TypeEventScene eventChangeScene;

    /// <summary>Whatever waits for something in the old scene ends.</summary>
    public readonly Notice Leaving = new();

    /// <summary>All scenes that may be loaded.</summary>
    public List<SceneData> listScene = [];

    /// <summary>While one scene gives way to another, this is `loadingScene`.</summary>
    public NameScene CurrentScene { get; set; } = NameScene.loadingMenu;

    SceneData? Find(NameScene scene) => listScene.Find(data => data.nameScene == scene);

    public Sound? TuneOf(NameScene scene) => Find(scene)?.bgmAudio;

    /// <summary>Through the loading scene, or at once. False when there is no such scene: then nothing changes.</summary>
    public bool LoadScence(NameScene nameScene, bool SysnScene)
    {
        if (Find(nameScene) is not { } next)
        {
            Log.Warning("Don't have same scence to load!");
            return false;
        }
        Leaving.Send();
        SoundManager.Instance.bgmAudio = next.bgmAudio;
        if (SysnScene)
        {
            Loading.SetSceneName(nameScene);
            StopRoutines();
            Run(EnterLoadingScene());
        }
        else Scenes.Load(nameScene.ToString());
        return true;
    }

    /// <summary>A battle that is paused in this very frame must still be left: frames count, not game time.</summary>
    IEnumerator<Wait> EnterLoadingScene()
    {
        yield return Wait.Frame;
        yield return Wait.Frame;
        Scenes.Load(nameof(NameScene.loadingScene));
        CurrentScene = NameScene.loadingScene;
    }
}
