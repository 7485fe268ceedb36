namespace Game;

/// <summary>
/// Sums and products of amounts. They never wrap: too large a result is logged and becomes the largest value.
/// Amounts below zero count as zero.
/// </summary>
public static class ValueChecking
{
    public static int CheckedAdd(int origin, int add)
    {
        try { return checked(Math.Max(origin, 0) + add); }
        catch (OverflowException error) { return Largest(error, int.MaxValue); }
    }

    public static long CheckedAdd(long origin, long add)
    {
        try { return checked(Math.Max(origin, 0) + add); }
        catch (OverflowException error) { return Largest(error, long.MaxValue); }
    }

    public static long CheckedMulti(long origin, int factor)
    {
        try { return checked(Math.Max(origin, 0) * factor); }
        catch (OverflowException error) { return Largest(error, long.MaxValue); }
    }

    static T Largest<T>(OverflowException error, T value)
    {
        Log.Error(error.Message);
        return value;
    }
}
