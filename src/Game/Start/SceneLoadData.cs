namespace Game;

/// <summary>The start screen: brings up one service a frame behind a progress bar, then waits for the player.</summary>
public sealed partial class SceneLoadData : Component
{
    const int EmptyFrames = 4;
    const float BarStep = 0.03f;

    public VersionRequired requiredUpdate = null!;
    public ControlUILoadingScene controlUI = null!;

    /// <summary>The scene that follows the welcome window.</summary>
    public NameScene nameNextScene = NameScene.SelectCharacter;

    /// <summary>A scene change is under way, so later ones are refused.</summary>
    bool loadScene;

    /// <summary>The value of the progress bar.</summary>
    float process;

    protected override void OnCreated() => Scenes.Loaded.Add(this, OnSceneLoaded);

    protected override void OnStarted()
    {
        // Its words are read while the services start.
        LanguageManager.Instance.InitLanguage();
        // From now on it hears the back key.
        Wake(PopupManager.Instance);
        Wake(SaveNotice.Instance);
        Navigator.Home = BackButton;
        this.When(EventID.EscapeButton, Navigator.BackGlobalWindow);
    }

    void OnSceneLoaded(string scene)
    {
        controlUI.TurnOffTabToPlay();
        controlUI.TurnOnLoadingSlider();
        controlUI.SetValueLoadingSlider(process = 0);
        Run(LoadResource());
    }

    IEnumerator<Wait> LoadResource()
    {
        for (var i = 0; i < EmptyFrames; i++)
        {
            yield return Wait.Frame;
            UpdateSlider();
        }
        foreach (var service in Services)
        {
            yield return Wait.Frame;
            BringUp(service);
            if (service.Counts) UpdateSlider();
        }
        yield return Wait.Frame;
        requiredUpdate.SetLocal(UtilityGame.ConvertVersionToNumber(UtilityGame.GetVersion()));
        while (process < 1)
        {
            yield return Wait.Frame;
            UpdateSlider();
        }
        controlUI.TurnOffLoadingSlider();
        controlUI.TurnOnTabToPlay();
        controlUI.elsewhere.On = Hub.dataCreatePlayer!.listPlayerCreated.Count == 0;
        controlUI.settings.On = true;
        DynamicDataLoader.Instance.LoadServerData();
    }

    void UpdateSlider()
    {
        if (process < 1) controlUI.SetValueLoadingSlider(process += BarStep);
    }

    void BackButton()
    {
        controlUI.CloseWellComePopUp();
        PopupManager.Instance.AskToQuit();
    }
}
