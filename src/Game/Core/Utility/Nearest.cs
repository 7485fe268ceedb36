namespace Game;

public static class Lists
{
    /// <summary>The item at this index, or the first or last one where the index lies outside the list.</summary>
    public static T? Nearest<T>(this List<T> list, int index) where T : class =>
        list.Count == 0 ? null : list[Math.Clamp(index, 0, list.Count - 1)];
}
