using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The player's settings. Each holds as soon as it is changed.</summary>
public sealed class ControlUISetting : AnimatorPanel
{
    public Slider soundBGM = null!, soundSE = null!;
    public Toggle btnFullScreen = null!, btnAutoMode = null!;

    /// <summary>Shown once the player has automatic play.</summary>
    public SceneObject autoMode = null!;

    /// <summary>Reminders: an offer begins, one is about to end, stamina is full. Only where somebody delivers them.</summary>
    public Toggle? btnNotiHaveLimitedOffer, btnNotiBeforeEndLimitedOffer, btnNotiFullStamina;
    public ButtonQuality btnQuality = null!;

    /// <summary>Shown while there is more than one language.</summary>
    public SceneObject btnLanguage = null!;

    /// <summary>These lead to windows of the menu, and aren't shown over a fight or the title.</summary>
    public SceneObject[] menuWays = [];

    /// <summary>One of them. The server can lock it.</summary>
    public SceneObject giftCode = null!;

    bool wasFullScreen;

    static SoundManager Sounds => SoundManager.Instance;
    static Host Host => Application.Current.Host;

    protected override void OnOpen()
    {
        soundBGM.Value = Sounds.GetValueSliderBGM();
        soundSE.Value = Sounds.GetValueSliderSE();
        btnFullScreen.Value = wasFullScreen = Host.FullScreen;
        btnAutoMode.Value = Hub.IsEnableAutoButton;
        autoMode.On = Hub.IsActiveAutoMode;
        btnNotiHaveLimitedOffer?.Value = Hub.IsEnableNotiHaveLimitedOffer;
        btnNotiBeforeEndLimitedOffer?.Value = Hub.IsEnableNotiBeforeEndLimitedOffer;
        btnNotiFullStamina?.Value = Hub.IsEnableNotiFullStamina;
        btnQuality.Show();
        btnLanguage.On = LanguageManager.Instance.LanguageSupported.Count > 1;
        foreach (var way in menuWays) way.On = !SceneMainMenu.IsNull;
        giftCode.On &= !UtilityGame.IsLocked;
    }

    /// <summary>Full screen is switched by keys and by the system's own buttons, too.</summary>
    protected override void OnFrame(float dt)
    {
        base.OnFrame(dt);
        if (wasFullScreen != Host.FullScreen) btnFullScreen.Value = wasFullScreen = Host.FullScreen;
    }

    public void SetSoundBGMUI() => Sounds.SetSoundBGMUI(soundBGM.Value);
    public void SetSoundSEUI() => Sounds.SetSoundSEUI(soundSE.Value);

    public void SetFullScreen() => Host.FullScreen = btnFullScreen.Value;
    public void SetAutoMode() => Hub.IsEnableAutoButton = btnAutoMode.Value;
    public void SetNotiHaveLimitedOffer() => SetReminder(btnNotiHaveLimitedOffer!, static on => Hub.IsEnableNotiHaveLimitedOffer = on);
    public void SetNotiBeforeEndLimitedOffer() => SetReminder(btnNotiBeforeEndLimitedOffer!, static on => Hub.IsEnableNotiBeforeEndLimitedOffer = on);
    public void SetNotiFullStamina() => SetReminder(btnNotiFullStamina!, static on => Hub.IsEnableNotiFullStamina = on);

    /// <summary>What he doesn't want any more is taken back at once.</summary>
    static void SetReminder(Toggle toggle, Action<bool> set)
    {
        set(toggle.Value);
        NotificationManager.Instance.FollowSettings();
    }

    public void OpenContactUs() => Navigator.OpenPopupAndCloseParent(ContactUs);
    public void OpenCredit() => Navigator.OpenPopupAndCloseParent(Credit);
    public void OpenGiftCode() => ControlUIDailyReward.OpenOn(EventTab.GiftCode);
    public void OpenNewsFeed() => Navigator.OpenPopupAndKeepParent(NewFeed);
    public void OpenPersonalRecord() => Navigator.OpenPopupAndCloseParent(PersonalRecord);

    public void OpenLanguage()
    {
        Navigator.HideCurrentPanel();
        PopupManager.Instance.OpenSelectLanguagePopup(() =>
        {
            Navigator.ShowCurrentPanel();
            Focus.GoTo(btnLanguage.Get<Button>()!);
        });
    }

    /// <summary>If the player stays, the settings come back.</summary>
    public void OnClickQuitButton()
    {
        Navigator.HideCurrentPanel();
        PopupManager.Instance.AskToQuit();
    }
}
