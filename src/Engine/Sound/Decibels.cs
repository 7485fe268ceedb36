namespace Engine;

static class Decibels
{
    public const float Silence = -80;

    public static float ToFactor(float decibels) =>
        decibels <= Silence ? 0 : MathF.Pow(10, decibels / 20);
}
