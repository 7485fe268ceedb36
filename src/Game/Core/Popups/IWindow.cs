namespace Game;

/// <summary>What drives a window: its template gives it a body, and its cross closes it.</summary>
public interface IWindow
{
    /// <summary>Takes over its body and the dimmed layer behind it.</summary>
    void Drive(UIAniamtionOnOff panel);

    void CloseWithButton();
}
