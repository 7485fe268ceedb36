namespace Engine;

/// <summary>Covered with one colour, for good or for the moment of a hit.</summary>
public sealed partial class Figure
{
    [Stored] float fillShare;
    float flashTime;
    double flashEnd;

    /// <summary>Through a clear colour the drawing shows.</summary>
    public Colour Fill = Colour.White;

    /// <summary>How much of the drawing is covered, from 0 to 1.</summary>
    public float FillShare
    {
        get
        {
            if (Clock.Reached(Clock.Game, flashEnd)) return fillShare;
            var left = (float)(flashEnd - Clock.Game) / flashTime;
            return left * left;
        }
        set => (fillShare, flashEnd) = (value, 0);
    }

    /// <summary>
    /// Covers it whole for one frame; then, in game time, the pose shows through.
    /// Nobody needs to end it, whatever becomes of the figure.
    /// </summary>
    public void Flash(Colour colour, float seconds) => (Fill, fillShare, flashTime, flashEnd) = (colour, 0, seconds, Clock.Game + seconds);
}
