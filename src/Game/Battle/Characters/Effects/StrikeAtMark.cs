namespace Game;

/// Opens a hit box when the blade comes down, not already when the arm goes up. Each mark is a blow of its own.
public class StrikeAtMark : Component
{
    public Figure figure = null!;
    public Shape box = null!;
    public List<string> marks = [];

    protected override void OnCreated() => figure.Marked.Add(this, Strike);

    protected override void OnShown() => box.On = false;

    void Strike(TrackEntry entry, string mark)
    {
        if (!Shown || !marks.Contains(mark)) return;
        box.On = false;
        box.On = true;
    }
}
