namespace Game;

/// <summary>Opens a hit box when the blade comes down, not already when the arm goes up. Each mark is a blow of its own.</summary>
public class StrikeAtMark : Component
{
    const string State = "Strike";

    public Figure figure = null!;
    public Shape box = null!;
    public List<string> marks = [];

    /// <summary>Seconds until it closes again; 0 leaves it open as long as the attack lasts.</summary>
    public float lasts;
    /// <summary>A clip that loops is a charge, which hurts all the way.</summary>
    public bool isCharge;
    /// <summary>Lets the blow spread from the fighter.</summary>
    public Motion? spread;

    Action close => field ??= Close;

    protected override void OnCreated() => figure.Marked.Add(this, Strike);

    protected override void OnShown() => box.On = false;

    void Strike(TrackEntry entry, string mark)
    {
        if (!Shown || !marks.Contains(mark)) return;
        // What strikes all the way, in a loop, is one blow.
        if (entry.Loop && box.On) return;
        box.On = false;
        box.On = true;
        spread?.Play(State);
        Cancel(close);
        if (lasts > 0 && !(entry.Loop && isCharge)) After(lasts, close);
    }

    void Close() => box.On = false;
}
