/*
 * Turns decibels into an amplitude factor: -20 gives 0.1, -80 or less exactly 0.
 */
namespace Engine;

static class Decibels
{
    public const float Silence = -80;

    public static float ToFactor(float decibels) =>
        decibels > Silence ? MathF.Pow(10, decibels / 20) : 0;
}
