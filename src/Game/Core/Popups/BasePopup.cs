namespace Game;

/// <summary>A window that every scene may open.</summary>
public abstract class BasePopup : Component, IWindow
{
    public PopupType popupType;
    public UIAniamtionOnOff panel = new();

    public bool IsOpen => panel.IsOpen;

    protected static PopupManager Popups => PopupManager.Instance;

    public virtual void Open(Action? callbackClose = null)
    {
        if (IsOpen) return;
        Popups.currentPopup = popupType;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ShowPopUp);
        Object.On = true;
        Object.ToFront();
        panel.Open(callbackClose);
    }

    public virtual void Close(bool isImidiate = false)
    {
        if (!IsOpen) return;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.HidePopUp);
        panel.Close(isImidiate);
        // What the close action opens is the current popup then.
        Popups.currentPopup = Popups.Foremost();
        panel.RunCloseFunction();
    }

    /// <summary>For the cross in its corner.</summary>
    public void CloseWithButton() => Close();

    void IWindow.Drive(UIAniamtionOnOff panel) => this.panel = panel;
}
