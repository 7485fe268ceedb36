namespace Game;

public partial class TextHPLost
{
    /// <summary>It springs up beyond its size, and settles.</summary>
    const float GrowTime = 0.05f, SettleTime = 0.16f;
    const float StartScale = 0.5f, PeakScale = 1.3f, CritPeakScale = 1.45f;

    /// <summary>In the last part of its time it fades and shrinks.</summary>
    const float FadeFrom = 0.7f, EndScale = 0.8f;

    /// <summary>Damage flies off in a fan, wider than high, as numbers are. Successive ones go far apart.</summary>
    const float FanAngle = 1.2f, LeastAngle = 0.3f, FanWidth = 1.5f, GoldenShare = 0.618034f;

    /// <summary>Critical ones are white-hot at first, and lean.</summary>
    const float HotTime = 0.12f, Lean = 7;

    sealed class Fan
    {
        float share = 0.5f;

        public float Next(int side)
        {
            share = (share + GoldenShare) % 1;
            return side == 0 ? (share * 2 - 1) * FanAngle : side * float.Lerp(LeastAngle, FanAngle, share);
        }
    }

    Vector3 from, way, fullScale;
    NumberInk ink;
    float age, shownFor;
    bool crit;

    void Show(string words, in NumberInk colours, Vector3 scale, bool isDamage = false, bool isCrit = false, int side = 0)
    {
        loser = null;
        crit = isCrit;
        from = Object.Place;
        age = shownFor = 0;
        var angle = isDamage ? Application.State<Fan>().Next(side) : 0;
        way = new Vector3(MathF.Sin(angle) * FanWidth, MathF.Cos(angle), 0) * speed * time / 2;
        Wear(words, colours, scale);
    }

    void Wear(string words, in NumberInk colours, Vector3 scale)
    {
        text.Text = words;
        ink = colours;
        fullScale = scale;
        text.Foot = colours.Foot;
        text.EdgeColour = colours.Edge;
        Object.Turn = new(0, 0, crit ? -MathF.Sign(way.X) * Lean : 0);
        Pose();
    }

    /// <summary>It springs up once more, and has its full time left for the rest of its way.</summary>
    void Grow(string words, in NumberInk colours, Vector3 scale)
    {
        var gone = Gone;
        from += way * gone;
        way *= 1 - gone;
        age = 0;
        Wear(words, colours, scale);
    }

    protected override void OnMove()
    {
        age += Clock.Delta;
        shownFor += Clock.Delta;
        if (age < time) Pose();
        else Despawn();
    }

    /// <summary>The share of its way.</summary>
    float Gone => age / time * (2 - age / time);

    void Pose()
    {
        var share = age / time;
        // Older ones lie behind.
        Object.Place = from + way * Gone + new Vector3(0, 0, age);
        Object.Scale = fullScale * Size(share);
        text.Alpha = 1 - Math.Max(0, share - FadeFrom) / (1 - FadeFrom);
        text.Colour = crit ? Colour.Mix(Colour.White, ink.Top, Math.Min(1, age / HotTime)) : ink.Top;
    }

    float Size(float share)
    {
        var peak = crit ? CritPeakScale : PeakScale;
        if (age < GrowTime) return float.Lerp(StartScale, peak, age / GrowTime);
        if (age < SettleTime) return float.Lerp(peak, 1, (age - GrowTime) / (SettleTime - GrowTime));
        return share < FadeFrom ? 1 : float.Lerp(1, EndScale, (share - FadeFrom) / (1 - FadeFrom));
    }
}
