namespace Engine;

/// <summary>Two shapes that meet, the older one first.</summary>
sealed class Touch
{
    public Shape A = null!, B = null!;
    public long Step;
    int showingA, showingB;

    public void Begin(Shape a, Shape b, long step) =>
        (A, B, showingA, showingB, Step) = (a, b, a.Showing, b.Showing, step);

    public (int, int) Key => (showingA, showingB);

    public bool IsFelt => A.Feels || B.Feels;

    /// <summary>Neither has been switched off since.</summary>
    public bool Holds => A.Showing == showingA && B.Showing == showingB;
}
