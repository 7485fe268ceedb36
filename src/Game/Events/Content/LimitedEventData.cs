namespace Game;

/// <summary>The content of the live events. Each adds its own tables in its folder.</summary>
[Asset]
public sealed partial class LimitedEventData : ITable
{
    void ITable.Load(TableTexts texts) => EventTables.Load(this, texts);

    /// <summary>Players remember which one they have. When it isn't there any more, the first one is.</summary>
    public static List<T> Pack<T>(List<List<T>> packs, int id) => packs.ElementAtOrDefault(id) ?? packs.FirstOrDefault() ?? [];
}
