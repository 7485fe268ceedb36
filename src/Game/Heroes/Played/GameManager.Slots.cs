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

    public void CreateHero(int heroId, string heroName)
    {
        dataCreatePlayer!.AddSlot(heroId, heroName);
        LoadRecord(Slots[^1]);
    }

    /// <summary>The hero is called so from now on, by his player and by others.</summary>
    public void TakeName(string name) => currentDataPlayer!.namePVP = currentDataPlayer.Name = GetCurrDataPlayerCreated().Name = name;

    /// <summary>Ids rise. Damage can leave one twice, and with it two slots that would write over each other's record.</summary>
    static void KeepSlotsApart(List<DataCreatePlayerInfo> slots)
    {
        for (var i = slots.Count - 1; i >= 0; i--)
            if (slots[i].Name == "" && slots.Exists(other => other != slots[i] && other.indexCreate == slots[i].indexCreate))
                slots.RemoveAt(i);
        for (var i = 1; i < slots.Count; i++) slots[i].indexCreate = Math.Max(slots[i].indexCreate, slots[i - 1].indexCreate + 1);
    }

    /// <summary>A hero whose record is new, or was lost, is as far as its slot tells.</summary>
    static void LoadRecord(DataCreatePlayerInfo slot)
    {
        var record = slot.dataPlayer = UtilityGame.LoadDataPlayer(slot.indexCreate);
        if (record.Name != "") return;
        record.Name = slot.Name;
        record.Level = slot.LvPlayer;
        record.Exp = (long)slot.ExpPlayer;
        record.itemWeapon = new() { id = slot.idPlayer, level = slot.LvWeapon };
        record.itemArmor = new() { id = slot.idPlayer, level = slot.LvArmor };
        record.itemRing = new() { level = slot.LvRing };
        record.itemVong = new() { level = slot.LvVong };
    }

    public void RemovePlayer(int slotId)
    {
        Log.Info($"Remove SlotId: {slotId}");
        if (!NotLogged()) ServerManager.Instance.TellFarewell(dataCreatePlayer!.GetSocialId() + slotId);
        var selected = SlotAt(selectedSlotIndex);
        dataCreatePlayer!.RemoveSlot(slotId);
        selectedSlotIndex = selected == null ? NoSlot : Slots.IndexOf(selected);
        UtilityGame.RemoveDataPlayer(slotId);
        DataSceneManager.ForgetWonRaid(slotId);
    }

    public void SelectPlayerStartGame(int slotIndex)
    {
        var slot = Slots[slotIndex];
        selectedSlotIndex = slotIndex;
        selectedSlotId = slot.indexCreate;
        selectedHeroId = slot.idPlayer;
        LoadDataPlayer();
        LoadDataMap();
        SetHeroLevel();
    }

    void LoadDataPlayer()
    {
        ResourcesUtil.Instance.InitCharacter();
        ResetListSkillData();
    }

    /// <summary>Cleans the campaign's progress of stages that stand there twice, and hands it to the campaign.</summary>
    public void LoadDataMap()
    {
        var maps = dataCreatePlayer!.listDataMap ??= [];
        foreach (var map in maps)
            foreach (var stages in map.AllLists)
            {
                HashSet<int> seen = [];
                stages.RemoveAll(stage => !seen.Add(stage.mapLevel));
            }
        MapLevelManager.Instance.listDataMapLevel = maps;
    }
}
