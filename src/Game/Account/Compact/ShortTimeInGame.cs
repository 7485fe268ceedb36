/*
 * Copies a `TimeInGame` into six plain numbers under short names; a null time leaves all of them
 * zero.
 */
namespace Game;

/// <summary>A `TimeInGame` as backups keep it.</summary>
public sealed class ShortTimeInGame
{
    public int d, mo, y, mi, h, s;

    public ShortTimeInGame() { }

    public ShortTimeInGame(TimeInGame? time)
    {
        if (time is { } t) (d, mo, y, mi, h, s) = (t.Day, t.Month, t.Year, t.Minutes, t.Hours, t.Second);
    }
}
