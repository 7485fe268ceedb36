namespace Game;

/// <summary>Lists with as many places as their tables have rows.</summary>
public static class GrowingList
{
    /// <summary>Further places are copies of those that are there. The rest stays hidden.</summary>
    /// <param name="show">Fills a place with the row of the same number.</param>
    public static void Fill<T, TRow>(ref T[] places, IReadOnlyList<TRow> rows, Action<T, TRow> show) where T : Component
    {
        var known = places.Length;
        if (rows.Count > known) Array.Resize(ref places, rows.Count);
        for (var place = 0; place < places.Length; place++)
        {
            places[place] ??= SceneObject.Make(places[place - known], places[0].Object.Parent!);
            places[place].Object.On = place < rows.Count;
            if (place < rows.Count) show(places[place], rows[place]);
        }
    }
}
