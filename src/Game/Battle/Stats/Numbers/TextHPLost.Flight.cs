namespace Game;

public partial class TextHPLost
{
    /// It springs up beyond its size, and settles.
    const float GrowTime = 0.05f, SettleTime = 0.16f;
    const float StartScale = 0.5f, PeakScale = 1.3f, CritPeakScale = 1.45f;

    /// In the last part of its time it fades and shrinks.
    const float FadeFrom = 0.7f, EndScale = 0.8f;

    /// Numbers of quick blows go their own ways.
    const float MostDrift = 0.45f;

    /// Critical ones are white-hot at first, and lean.
    const float HotTime = 0.12f, Lean = 7;

    Vector3 from, fullScale;
    NumberInk ink;
    float age, drift;
    bool crit;

    void Show(string words, in NumberInk colours, Vector3 scale, bool isCrit = false)
    {
        (text.Text, ink, fullScale, crit) = (words, colours, scale, isCrit);
        (text.Foot, text.EdgeColour) = (colours.Foot, colours.Edge);
        from = Object.Place;
        age = 0;
        drift = Dice.Between(-MostDrift, MostDrift);
        Object.Turn = new(0, 0, crit ? -MathF.Sign(drift) * Lean : 0);
        Pose();
    }

    protected override void OnMove()
    {
        age += Clock.Delta;
        if (age < time) Pose();
        else Despawn();
    }

    void Pose()
    {
        var share = age / time;
        var way = share * (2 - share) / 2;
        // Older ones lie behind.
        Object.Place = from + new Vector3(drift * way * 2, speed * time * way, age);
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
