namespace Game;

/// <summary>A ring of slots that stands still. A light runs around it, and stops at the slot that was drawn.</summary>
public sealed class SpinWheel2 : Component
{
    static readonly Curve Course = new((0, 0), (0.12f, 0.05f), (0.5f, 0.72f), (0.8f, 0.95f), (1, 1));

    /// <summary>It runs for so many seconds and whole laps, from the first up to but not the second.</summary>
    public Vector2 timeSpin = new(3, 5), roundSpin = new(8, 10);

    /// <summary>The slots in the order in which the light passes them.</summary>
    public ItemSpinWheel[] ItemSpin = [];

    /// <summary>Heard at each slot.</summary>
    public Sound? tick;

    /// <summary>Where the light rests, and where it runs to.</summary>
    public int currentIndex { get; private set; }
    public int targetIndex { get; private set; }

    public bool spinning { get; private set; }

    int shown;
    Glide? run;
    Action? finishSpin;

    /// <summary>Calls back when the light stands.</summary>
    public void RotateIndex(int indexSlot, Action? finishSpin = null)
    {
        if (spinning) return;
        spinning = true;
        (targetIndex, this.finishSpin, shown) = (indexSlot, finishSpin, 0);
        run = Glide.Value(this, 0, StepsTo(indexSlot), RandNumber.Random(timeSpin.X, timeSpin.Y), way => GoOn((int)way))
            .Ease(Course).Then(Finish);
    }

    /// <summary>A run to the slot that is lit makes one more lap.</summary>
    int StepsTo(int slot)
    {
        var laps = (int)RandNumber.Random(roundSpin.X, roundSpin.Y) + (currentIndex >= slot ? 1 : 0);
        return ItemSpin.Length * laps + slot - currentIndex;
    }

    void GoOn(int step)
    {
        if (step <= shown) return;
        for (; shown < step; shown++) GetIndexOnAray(shown).UnSelect();
        GetIndexOnAray(step).Select();
        SoundManager.Instance.PlayAudioFile(tick);
    }

    /// <summary>So many steps after the slot where it began.</summary>
    ItemSpinWheel GetIndexOnAray(int step) => ItemSpin[(step + currentIndex) % ItemSpin.Length];

    /// <summary>Ends the run at once on the drawn slot, for players who don't want to wait.</summary>
    public void Finish()
    {
        if (!spinning) return;
        run?.Stop();
        spinning = false;
        currentIndex = targetIndex;
        ShowRest();
        finishSpin?.Invoke();
    }

    protected override void OnShown()
    {
        if (!spinning) ShowRest();
    }

    void ShowRest()
    {
        for (var slot = 0; slot < ItemSpin.Length; slot++)
            if (slot == currentIndex) ItemSpin[slot].Select();
            else ItemSpin[slot].UnSelect();
    }
}

/// <summary>The light of a slot. It goes out slowly.</summary>
public sealed class ItemSpinWheel : Component
{
    const float Fading = 0.2f;

    public Picture effect = null!;

    public void Select()
    {
        Glide.Stop(effect.Object);
        effect.Alpha = 1;
    }

    public void UnSelect()
    {
        if (effect.Alpha < 1) return;
        Glide.Stop(effect.Object);
        Glide.Fade(effect, 0, Fading).Ease(Curve.Linear);
    }
}
