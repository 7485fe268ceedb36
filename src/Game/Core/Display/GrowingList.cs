namespace Game;

/// <summary>Lists with as many places as their tables have rows.</summary>
public static class GrowingList
{
    /// <summary>Further places are copies of the last one. What isn't needed is hidden.</summary>
    /// <param name="show">Fills a place with the row of the same number.</param>
    public static void Fill<T, TRow>(ref T[] places, IReadOnlyList<TRow> rows, Action<T, TRow> show) where T : Component
    {
        if (rows.Count > places.Length) Array.Resize(ref places, rows.Count);
        for (var place = 0; place < places.Length; place++)
        {
            places[place] ??= SceneObject.Make(places[place - 1], places[0].Object.Parent!);
            places[place].Object.On = place < rows.Count;
            if (place < rows.Count) show(places[place], rows[place]);
        }
    }
}
