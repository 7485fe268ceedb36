using System.Collections.Immutable;

namespace Game;

/// <summary>How a wheel turns: in so many seconds, and so many times around.</summary>
public sealed record SpinData(float time, int round, Curve animaCurve);

/// <summary>A wheel of fortune. It draws nothing: it turns to the slot that was drawn, and that is the one below its pointer.</summary>
public sealed class SpinWheel : Component
{
    const float Lean = 16, Righting = 90;

    /// <summary>The ways in which it slows down: the share of its turn over the share of its time.</summary>
    static readonly ImmutableArray<Curve> animationCurves =
    [
        new((0, 0), (0.1f, 0.07f), (0.5f, 0.72f), (1, 1)),
        new((0, 0), (0.1f, 0.06f), (0.4f, 0.66f), (0.7f, 0.93f), (1, 1)),
        // It seems to have stopped, and creeps on.
        new((0, 0), (0.1f, 0.08f), (0.5f, 0.8f), (0.75f, 0.975f), (1, 1)),
    ];

    /// <summary>Its children are the slots, clockwise from the pointer.</summary>
    public SceneObject slotContent = null!;

    /// <summary>Leans at each edge between two slots.</summary>
    public SceneObject? pointer;

    /// <summary>It turns for so many whole seconds, from the first up to but not the second, and once around in each.</summary>
    public Vector2 timeSpinning = new(3, 5);

    /// <summary>Heard at each edge between two slots.</summary>
    public Sound? audioTemplate;

    public bool spinning { get; private set; }

    int checkAngle, itemNumber;
    Glide? turn;
    Action? endSpin;

    public int maxSlot => slotContent.Children.Count;

    /// <summary>The degrees of a slot.</summary>
    public float anglePerItem => 360f / maxSlot;

    float Angle
    {
        get => slotContent.Turn.Z;
        set => slotContent.Turn = new(0, 0, value);
    }

    public void Rotate(int indexSlot)
    {
        if (spinning) return;
        var seconds = Dice.Between((int)timeSpinning.X, (int)timeSpinning.Y);
        Rotate(indexSlot, new(seconds, seconds, Dice.Pick(animationCurves)));
    }

    /// <summary>Turns clockwise, and calls back when it stands.</summary>
    public void Rotate(int indexSlot, SpinData way, Action? endSpin = null)
    {
        if (spinning) return;
        spinning = true;
        (itemNumber, this.endSpin) = (indexSlot, endSpin);
        turn = Glide.Value(this, Angle, indexSlot * anglePerItem - 360 * way.round, way.time, angle => Angle = angle)
            .Ease(way.animaCurve).Then(Finish);
    }

    /// <summary>Ends the turn at once on the drawn slot, for players who don't want to wait.</summary>
    public void Finish()
    {
        if (!spinning) return;
        StopSpin();
        Angle = itemNumber * anglePerItem;
        endSpin?.Invoke();
    }

    /// <summary>Stops where it is, and calls nobody.</summary>
    public void StopSpin()
    {
        turn?.Stop();
        spinning = false;
    }

    protected override void OnFrame(float dt)
    {
        var edge = (int)MathF.Floor(Angle / anglePerItem + 0.5f);
        var leans = pointer?.Turn.Z ?? 0;
        if (leans > 0) pointer!.Turn = new(0, 0, Math.Max(leans - Righting * dt, 0));
        if (edge == checkAngle) return;
        checkAngle = edge;
        if (!spinning) return;
        pointer?.Turn = new(0, 0, Lean);
        SoundManager.Instance.PlayAudioFile(audioTemplate);
    }
}

/// <summary>A slot of a wheel.</summary>
public sealed class WheelSlot : Component
{
    public Label txtValue = null!;
    public Picture bg = null!;
}
