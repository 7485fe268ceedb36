namespace Engine;

/// <summary>Hears of the player's input before the game's controls do.</summary>
public interface ITapLayer
{
    /// <summary>True when a tap area took the press; it is no game control then.</summary>
    bool Pressed(Pointer pointer);

    /// <summary>Told for taken and other pointers alike, while they are down.</summary>
    void Moved(Pointer pointer);
    void Released(Pointer pointer);

    /// <summary>The mouse moves with no button down.</summary>
    void Hovered(Pointer mouse) { }

    /// <summary>The pointer is gone without a release: no tap.</summary>
    void Lost(Pointer pointer);

    void Scrolled(Pointer pointer, float steps);

    /// <summary>True when a shown tap area names this control: the press is a tap on it and nothing else.</summary>
    bool Pressed(string control);

    /// <summary>A window is open that keys lead through: sticks work it, not the game.</summary>
    bool TakesKeys => false;
}
