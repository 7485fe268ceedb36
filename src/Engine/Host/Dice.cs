namespace Engine;

/// <summary>The one source of chance of a running game.</summary>
public sealed class Dice
{
    Random random = new();

    static Dice Now => Application.State<Dice>();

    public static void Seed(int seed) => Now.random = new(seed);

    /// <summary>From 0 up to, not including, 1.</summary>
    public static float Roll() => Now.random.NextSingle();

    /// <summary>From a up to, not including, b.</summary>
    public static int Between(int a, int b) => b > a ? Now.random.Next(a, b) : a;

    // Rounding may reach b.
    public static float Between(float a, float b)
    {
        var value = a + (b - a) * Roll();
        return value == b ? a : value;
    }

    public static T Pick<T>(IReadOnlyList<T> list) => list[Between(0, list.Count)];
}
