namespace Game;

/// <summary>A window that plays in and out, with a sound.</summary>
public abstract class AnimatorPanel : MainMenuBasePanel
{
    public Action? onClose;
    public UIAniamtionOnOff panel = new();

    public override bool IsOpened => panel.IsOpen;

    public override void Open()
    {
        if (panel.IsOpen) return;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ShowPopUp);
        OpenPanelOnly();
        OnOpen();
    }

    /// <summary>Fills the window each time it opens.</summary>
    protected virtual void OnOpen() { }

    /// <summary>Asks for the way back, which the window in front may refuse.</summary>
    public override void Close()
    {
        if (!panel.IsOpen) return;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.HidePopUp);
        Navigator.CloseCurrentPopupAndOpenOrigin();
        OnClose();
    }

    protected virtual void OnClose() => onClose?.Invoke();

    public override void OpenPanelOnly() => panel.Open(null);
    public override void ClosePanelOnly() => panel.Close();
    public override void CloseNotPlayAnimation() => panel.Close(isImidiate: true);

    public override void Drive(UIAniamtionOnOff panel) => this.panel = panel;

    public void ClearObject()
    {
        if (isCanDestroyOnClose) Object.Destroy();
    }
}
