namespace Engine;

/// The one source of chance of a running game.
public sealed class Dice
{
    Random random = new();

    static Dice Now => Application.State<Dice>();

    public static void Seed(int seed) => Now.random = new(seed);

    /// From 0 up to, not including, 1.
    public static float Roll() => Now.random.NextSingle();

    /// From a up to, not including, b.
    public static int Between(int a, int b) => b > a ? Now.random.Next(a, b) : a;

    // Rounding may reach b.
    public static float Between(float a, float b)
    {
        var value = a + (b - a) * Roll();
        return value == b ? a : value;
    }

    public static T Pick<T>(IReadOnlyList<T> list) => list[Between(0, list.Count)];
}
