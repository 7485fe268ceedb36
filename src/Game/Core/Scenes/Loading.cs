namespace Game;

/// <summary>Lets the music fade and the machine tidy up between two scenes. A key press skips the fade.</summary>
public sealed class Loading : Component
{
    const int Frames = 100;

    public readonly Notice Begun = new();

    /// <summary>Tells of that key, until it is pressed.</summary>
    public SceneObject hint = null!;

    bool isHurried;

    sealed class Target
    {
        public NameScene Scene;
    }

    public static NameScene Next => sceneName;

    static ref NameScene sceneName => ref Application.State<Target>().Scene;

    public static void SetSceneName(NameScene sceneNameParam) => sceneName = sceneNameParam;

    public void Hurry()
    {
        isHurried = true;
        hint.On = false;
    }

    protected override void OnStarted()
    {
        Begun.Send();
        // The first frame has enough to do.
        if (Application.Current.IsWatched) After(0, GiveBack, real: true);
        Run(ChangeScence(sceneName));
    }

    /// <summary>Gives the last scene's memory back to the machine. It takes a moment, which nobody sees here.</summary>
    void GiveBack() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);

    IEnumerator<Wait> ChangeScence(NameScene nameScene)
    {
        SoundManager.Instance.AudioFadeOut();
        Scenes.Fetch(nameScene.ToString());
        for (var i = 0; i < Frames && !isHurried; i++) yield return Wait.FrameEnd;
        yield return Wait.For(Scenes.LoadInBackground(nameScene.ToString()));
    }

    /// <summary>The scene that comes has taken over.</summary>
    protected override void OnDestroyed()
    {
        SoundManager.Instance?.AudioEnter();
        if (SceneController.Instance is { } scenes) scenes.CurrentScene = sceneName;
    }
}
