namespace Game;

/// <summary>Hero slots. An index is a place in the list; a slot's id stays with it for good.</summary>
public partial class GameManager
{
    const int NoSlot = -1, Placeholder = 99;

    /// <summary>Nothing while a hero is on trial.</summary>
    public DataPlayer? GetDataPlayer(int index)
    {
        if (isTryingHero) return null;
        if (SlotAt(index) is { } slot) return slot.dataPlayer;
        Log.Error("DataPlayer is not init");
        return null;
    }

    /// <summary>The record of the hero that is played.</summary>
    public DataPlayer? currentDataPlayer => isTryingHero ? null : SlotAt(selectedSlotIndex)?.dataPlayer;

    /// <summary>The selected slot. Without one it is a placeholder that belongs to no list.</summary>
    public DataCreatePlayerInfo GetDataCreatePlayerInfo()
    {
        if (SlotAt(selectedSlotIndex) is { } slot) return slot;
        Log.Error("Data Player Info Null");
        return new(Placeholder, Placeholder, "");
    }

    public DataCreatePlayerInfo? GetDataCreatePlayerInfo(int idSlot) => Slots.Find(slot => slot.indexCreate == idSlot);

    public DataCreatePlayerInfo GetCurrDataPlayerCreated() => Slots[selectedSlotIndex];

    List<DataCreatePlayerInfo> Slots => dataCreatePlayer?.listPlayerCreated ?? [];

    DataCreatePlayerInfo? SlotAt(int index) => Slots.ElementAtOrDefault(index);
}
