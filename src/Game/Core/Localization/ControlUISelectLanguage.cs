/*
 * Shows a row for each supported language and marks the current one; a row's click arrives in
 * Choose, which switches at once or, in the main menu, when the notification calls back.
 */
namespace Game;

/// Lets the player choose his language.
public sealed class ControlUISelectLanguage : BasePopup
{
    public Localize lbLanguage = null!;
    public LanguageDataUI[] languageDataUIs = [];
    public Grid grid = null!;

    static LanguageManager Languages => LanguageManager.Instance;

    public override void Open(Action? callbackClose = null)
    {
        base.Open(callbackClose);
        // CheckSupport may read a language's texts here, and drops the language from the supported
        // list if there are none.
        foreach (var row in languageDataUIs) row.Object.On = Languages.CheckSupport(row.language);
        grid.LayOut();
        MarkChosen();
    }

    /// The main menu begins anew in another language, so it asks first.
    public void Choose(LanguageType language)
    {
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ClickButton);
        if (!UtilityGame.IsLoadedSceneMainMenu())
        {
            Languages.SetLanguage(language);
            MarkChosen();
            return;
        }
        Close();
        // Nothing is applied or saved before this callback runs, and the language is set before
        // the menu loads again.
        Popups.OpenNotification(Localize.GetLocalizedString("noti_reload_language"), () =>
        {
            Languages.SetLanguage(language);
            SceneController.Instance.LoadScence(NameScene.mainMenu, true);
        });
    }

    void MarkChosen()
    {
        foreach (var row in languageDataUIs) row.chosen.Value = row.language == Languages.selectedLanguage;
    }
}
