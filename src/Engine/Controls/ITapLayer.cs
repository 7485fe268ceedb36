namespace Engine;

/// Hears of the player's input before the game's controls do.
public interface ITapLayer
{
    /// True when a tap area took the press; it is no game control then.
    bool Pressed(Pointer pointer);

    /// Told for taken and other pointers alike, while they are down.
    void Moved(Pointer pointer);
    void Released(Pointer pointer);

    /// The mouse moves with no button down.
    void Hovered(Pointer mouse) { }

    /// The pointer is gone without a release: no tap.
    void Lost(Pointer pointer);

    void Scrolled(Pointer pointer, float steps);

    /// True when a shown tap area names this control: the press is a tap on it and nothing else.
    bool Pressed(string control);

    /// <summary>A window is open that keys lead through: sticks work it, not the game.</summary>
    bool TakesKeys => false;
}
