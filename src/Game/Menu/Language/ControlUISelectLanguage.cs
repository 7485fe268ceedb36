namespace Game;

/// <summary>Lets the player choose his language.</summary>
public sealed class ControlUISelectLanguage : BasePopup
{
    const string NotiReloadLanguageKey = "noti_reload_language";

    public FlagLanguageObj[] flagLanguageObj = [];
    public Grid grid = null!;

    static LanguageManager Languages => LanguageManager.Instance;

    public override void Open(Action? callbackClose = null)
    {
        base.Open(callbackClose);
        foreach (var flag in flagLanguageObj) flag.Object.On = Languages.CheckSupport(flag.language);
        grid.LayOut();
        SetHightLight(Languages.selectedLanguage);
    }

    public void SetHightLight(LanguageType language)
    {
        foreach (var flag in flagLanguageObj) flag.tick.On = flag.language == language;
    }

    /// <summary>The main menu begins anew in another language, so it asks first.</summary>
    public void SetLanguage(LanguageType language)
    {
        // English may be in use without having been chosen: now it is.
        if (language == Languages.selectedLanguage || !UtilityGame.IsLoadedSceneMainMenu())
        {
            Apply(language);
            return;
        }
        Close();
        if (Popups.OpenNotification(Localize.Text(NotiReloadLanguageKey), () =>
            Navigator.Leave(() => Reload(language))))
            Popups.controlNotification.ClickNo = () => Open();
    }

    void Reload(LanguageType language)
    {
        Apply(language);
        // The cover shows a tip in the new language.
        Menu.TurnOnLoading();
        SceneController.Instance.LoadScence(NameScene.mainMenu, true);
    }

    void Apply(LanguageType language)
    {
        Languages.SetLanguage(language);
        SetHightLight(language);
    }
}
