using System.Numerics;

/// <summary>What tones a moment is made of.</summary>
public static class Fourier
{
    public const int Window = 2048;

    static readonly Complex[] Turns = [.. Enumerable.Range(0, Window / 2).Select(i => Complex.FromPolarCoordinates(1, -2 * Math.PI * i / Window))];

    /// <summary>Both sides together, around that place; full volume is 1.</summary>
    public static Complex[] At(short[] stereo, int middle) =>
        Transform([.. Enumerable.Range(middle - Window / 2, Window).Select((at, i) =>
            at < 0 || 2 * at + 1 >= stereo.Length ? 0
                : new Complex((stereo[2 * at] + stereo[2 * at + 1]) / 65534.0 * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / Window)), 0))]);

    /// <summary>The halves of even and odd samples first, then together.</summary>
    static Complex[] Transform(ReadOnlySpan<Complex> values, int step = 1)
    {
        var count = (values.Length + step - 1) / step;
        if (count == 1) return [values[0]];
        var (even, odd) = (Transform(values, step * 2), Transform(values[step..], step * 2));
        var result = new Complex[count];
        for (var i = 0; i < even.Length; i++)
        {
            var turned = Turns[i * step] * odd[i];
            result[i] = even[i] + turned;
            result[i + even.Length] = even[i] - turned;
        }
        return result;
    }
}
