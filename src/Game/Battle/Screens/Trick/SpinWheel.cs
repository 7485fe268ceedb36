using System.Collections.Immutable;

namespace Game;

/// <summary>A wheel of fortune. It draws nothing: it turns to the slot that was drawn, and that is the one below its pointer.</summary>
public sealed class SpinWheel : Component
{
    /// <summary>How far it has come, over its time.</summary>
    static readonly ImmutableArray<Curve> animationCurves =
    [
        new((0, 0), (0.1f, 0.07f), (0.5f, 0.72f), (1, 1)),
        new((0, 0), (0.1f, 0.06f), (0.4f, 0.66f), (0.7f, 0.93f), (1, 1)),
        // It seems to have stopped, and creeps on.
        new((0, 0), (0.1f, 0.08f), (0.5f, 0.8f), (0.75f, 0.975f), (1, 1)),
    ];

    /// <summary>Its children are the slots, clockwise from the pointer.</summary>
    public SceneObject slotContent = null!;

    /// <summary>In whole seconds; the second is left out. It turns once in each.</summary>
    public Vector2 timeSpinning = new(3, 5);

    /// <summary>Heard at each edge between two slots.</summary>
    public Sound? audioTemplate;

    public bool spinning { get; private set; }

    int checkAngle;
    Glide? turn;

    public int maxSlot => slotContent.Children.Count;

    /// <summary>The degrees of a slot.</summary>
    public float anglePerItem => 360f / maxSlot;

    float Angle
    {
        get => slotContent.Turn.Z;
        set => slotContent.Turn = new(0, 0, value);
    }

    /// <summary>Clockwise.</summary>
    public void Rotate(int indexSlot)
    {
        if (spinning) return;
        spinning = true;
        var seconds = RandNumber.Random((int)timeSpinning.X, (int)timeSpinning.Y);
        turn = Glide.Value(this, Angle, indexSlot * anglePerItem - 360 * seconds, seconds, angle => Angle = angle)
            .Ease(Dice.Pick(animationCurves)).Then(() => Stop(indexSlot));
    }

    void Stop(int slot)
    {
        Angle = slot * anglePerItem;
        spinning = false;
    }

    /// <summary>Where it is. Nobody is told.</summary>
    public void StopSpin()
    {
        turn?.Stop();
        spinning = false;
    }

    protected override void OnFrame(float dt)
    {
        var edge = (int)MathF.Floor(Angle / anglePerItem + 0.5f);
        if (edge == checkAngle) return;
        checkAngle = edge;
        if (spinning) SoundManager.Instance.PlayAudioFile(audioTemplate);
    }
}

/// <summary>A slot of a wheel.</summary>
public sealed class WheelSlot : Component
{
    public Label txtValue = null!;
    public Picture bg = null!;
}
