namespace Engine;

static class Limiter
{
    const float Knee = 0.7f;

    /// <summary>Bends what is too loud instead of cutting it: the result stays between -1 and 1.</summary>
    public static float Soften(float sample)
    {
        var over = MathF.Abs(sample) - Knee;
        if (over <= 0) return sample;
        var room = 1 - Knee;
        return MathF.CopySign(Knee + room * over / (over + room), sample);
    }
}
