namespace Game;

/// <summary>The tables of all live events. Each event adds its own in its folder.</summary>
[Asset]
public sealed partial class LimitedEventData : ITable
{
    void ITable.Load(TableTexts texts) => EventTables.Load(this, texts);

    /// <summary>The pack that this player has, by its number in the save. If it isn't there any more, he gets the first one.</summary>
    public static List<T> Pack<T>(List<List<T>> packs, int id) => packs.ElementAtOrDefault(id) ?? packs.FirstOrDefault() ?? [];
}
