namespace Game;

/// <summary>Plays a window of the stack in and out. Only the plain menu has it.</summary>
public sealed class ControlAnimationWindow : Component, IWindow
{
    public UIAniamtionOnOff animatin = new();
    public ControlWindow control = null!;

    protected override void OnCreated()
    {
        control.OnOpen.Add(this, Open);
        control.OnShow.Add(this, Open);
        control.OnClose.Add(this, Close);
        control.OnHide.Add(this, Close);
    }

    void Open()
    {
        Object.ToFront();
        animatin.Open(null);
    }

    void Close() => animatin.Close();

    void IWindow.Drive(UIAniamtionOnOff panel) => animatin = panel;

    public void CloseWithButton() => control.Close();
}
