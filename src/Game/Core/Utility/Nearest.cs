namespace Game;

public static class Lists
{
    /// <summary>What is asked for from outside may be beyond what there is: then the last one, or the first.</summary>
    public static T? Nearest<T>(this List<T> list, int index) where T : class =>
        list.Count == 0 ? null : list[Math.Clamp(index, 0, list.Count - 1)];
}
