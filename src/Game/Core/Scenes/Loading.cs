namespace Game;

/// <summary>Lets the music fade and the machine tidy up between two scenes.</summary>
public sealed class Loading : Component
{
    const int Frames = 100;

    /// <summary>The player's hero runs on to the next scene.</summary>
    public SkinPlayer? hero;

    sealed class Target
    {
        public NameScene Scene;
    }

    static ref NameScene sceneName => ref Application.State<Target>().Scene;

    public static void SetSceneName(NameScene sceneNameParam) => sceneName = sceneNameParam;

    protected override void OnStarted()
    {
        hero?.Dress();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
        Run(ChangeScence(sceneName));
    }

    static IEnumerator<Wait> ChangeScence(NameScene nameScene)
    {
        SoundManager.Instance.AudioFadeOut();
        for (var i = 0; i < Frames; i++) yield return Wait.FrameEnd;
        yield return Wait.For(Scenes.LoadInBackground(nameScene.ToString()));
    }

    /// <summary>The scene that comes has taken over.</summary>
    protected override void OnDestroyed()
    {
        SoundManager.Instance?.AudioFadeIn();
        if (SceneController.Instance is { } scenes) scenes.CurrentScene = sceneName;
    }
}
