namespace Game;

/// <summary>How a window opens and closes, with the dimmed layer behind it.</summary>
public sealed class UIAniamtionOnOff
{
    /// <summary>Plays in and out.</summary>
    public Reveal? anim;
    public SceneObject? bgLayer;

    /// <summary>Runs once, when the window closes.</summary>
    public Action? callbackClose;
    public bool IsOpen;

    public void Open(Action? callbackClose)
    {
        IsOpen = true;
        anim?.Show();
        EnableLayer();
        this.callbackClose = callbackClose;
    }

    /// <summary>Immediately, or with its animation. The close action is still to run.</summary>
    public void Close(bool isImidiate = false)
    {
        IsOpen = false;
        if (isImidiate)
        {
            if (anim != null) anim.Object.On = false;
            if (bgLayer != null) bgLayer.On = false;
            return;
        }
        anim?.Hide();
        DisableLayer();
    }

    public void EnableLayer()
    {
        if (bgLayer == null) return;
        bgLayer.On = true;
        bgLayer.Get<FadeInOutBackground>()?.EnableBg();
    }

    public void DisableLayer() => bgLayer?.Get<FadeInOutBackground>()?.DisableBg();

    public void RunCloseFunction()
    {
        var action = callbackClose;
        callbackClose = null;
        action?.Invoke();
    }
}
