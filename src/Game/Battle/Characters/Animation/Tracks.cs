namespace Game;

/// <summary>The tracks of a fighter's figure. What plays on a higher one covers those below.</summary>
public static class Tracks
{
    /// <summary>Standing and going; blows and skills; what befalls him, or a mere gesture.</summary>
    public const int Ground = 0, Acts = 1, Pain = 2;

    /// <summary>How a hero comes, and dashes.</summary>
    public const int Entrance = 3;

    /// <summary>How monsters and gods go and come, and what they are told by name.</summary>
    public const int Death = 3, Arrival = 4, Named = 5;
}
