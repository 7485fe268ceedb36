namespace Engine;

/// <summary>Shows its parts at their times. One that was stopped or has lost its target is passed over.</summary>
sealed class GlideGroup : Glide
{
    readonly Glide[] parts;
    readonly double[] starts;
    double last;

    public GlideGroup(ReadOnlySpan<Glide> parts, bool inRow)
        : base(parts.IsEmpty ? Scenes.Root : parts[0].Target, LengthOf(parts, inRow))
    {
        this.parts = parts.ToArray();
        starts = new double[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            parts[i].Grouped = true;
            if (inRow && i > 0) starts[i] = starts[i - 1] + parts[i - 1].Length;
        }
    }

    static double LengthOf(ReadOnlySpan<Glide> parts, bool inRow)
    {
        var length = 0.0;
        foreach (var part in parts) length = inRow ? length + part.Length : Math.Max(length, part.Length);
        return length;
    }

    /// <summary>Another course for all parts.</summary>
    public override Glide Ease(Curve curve)
    {
        foreach (var part in parts) part.Ease(curve);
        return this;
    }

    internal override bool IsLost
    {
        get
        {
            if (Stopped) return true;
            foreach (var part in parts)
                if (!part.IsLost) return false;
            return parts.Length > 0;
        }
    }

    internal override void StopFor(SceneObject target, bool below)
    {
        foreach (var part in parts) part.StopFor(target, below);
    }

    private protected override void Apply(double time)
    {
        // Two parts may move the same thing: the one whose time it is must write last.
        var forward = time >= last;
        last = time;
        for (var i = 0; i < parts.Length; i++)
        {
            var at = forward ? i : parts.Length - 1 - i;
            parts[at].Show(time - starts[at]);
        }
    }
}
