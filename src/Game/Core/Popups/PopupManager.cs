namespace Game;

/// <summary>The windows that every scene shares, and what the back key does.</summary>
public sealed partial class PopupManager : SingletonMonoDontDestroy<PopupManager>
{
    public ControlUINotification controlNotification = null!;
    public ControlUIWaiting controlUIWaiting = null!;

    /// <summary>A video came by itself after a fight; the menu says what it brought.</summary>
    public bool isNotiReceiveSoulAds;

    /// <summary>The window that was opened last, until it closes.</summary>
    public PopupType currentPopup;

    readonly Dictionary<PopupType, BasePopup> allPopup = [];

    /// <summary>While this answers true, the back key isn't for windows.</summary>
    public Func<bool> takesBack = static () => false;

    protected override void OnCreated()
    {
        allPopup[PopupType.Notification] = controlNotification;
        Scenes.Loaded.Add(this, _ => EnterScene());
    }

    /// <summary>Hides windows that were still closing when the scene changed.</summary>
    void EnterScene()
    {
        this.When<Item>(EventID.BuyMoneySuccess, TellBought);
        foreach (var popup in allPopup.Values)
            if (!popup.IsOpen) popup.panel.anim?.Object.On = false;
    }

    /// <summary>Made on first use, then kept. Nothing when there is no such window, or it is of another kind.</summary>
    public T? GetPoup<T>(PopupType popupType) where T : BasePopup
    {
        if (!allPopup.TryGetValue(popupType, out var popup) && LoadResourceController.Instance.LoadPopup(popupType) is { } template)
            allPopup[popupType] = popup = SceneObject.Make(template, Object, copy => copy.popupType = popupType);
        return popup as T;
    }

    /// <summary>Of several open windows the one in front.</summary>
    internal PopupType Foremost()
    {
        for (var i = Object.Children.Count - 1; i >= 0; i--)
            if (Object.Children[i].Get<BasePopup>() is { IsOpen: true } popup) return popup.popupType;
        return PopupType.None;
    }

    public bool IsAllPopupClose() => currentPopup == PopupType.None;

    public void ClosePopup(PopupType popupType) => allPopup.GetValueOrDefault(popupType)?.Close();

    public void CloseCurrentPopup() => ClosePopup(currentPopup);

    public void OpenWaiting(string content) => controlUIWaiting.Open(content);
    public void CloseWaiting(Action? callback = null) => controlUIWaiting.Close(callback);

    public void ClickButtonSound() => SoundManager.Instance.PlayAudioSE(TypeSoundSE.ClickButton);

    protected override void OnFrame(float dt)
    {
        if (Controls.Pressed(Controls.Back)) GoBack();
    }

    void GoBack()
    {
        if (controlUIWaiting.IsOpen) return;
        if (!IsAllPopupClose()) CloseCurrentPopup();
        else if (!takesBack()) this.PostEvent(EventID.EscapeButton);
    }

    void TellBought(Item bought)
    {
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.BuyPackage);
        TellBought(UtilityGame.Format(UtilityGame.NotificationBought, Currencies.Amount(bought.id, bought.value)), bought);
        ClosePopup(PopupType.BuyItem);
    }
}
