namespace Game;

/// <summary>Heroes come, go, and are chosen.</summary>
public partial class GameManager
{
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

    /// <summary>A record that is new, or was lost, takes name, level and gear from the slot.</summary>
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
        if (!NotLogged()) ServerManager.Instance.TellFarewell(dataCreatePlayer!.GetHeroId(slotId));
        var selected = SlotAt(selectedSlotIndex);
        dataCreatePlayer!.RemoveSlot(slotId);
        selectedSlotIndex = selected == null ? NoSlot : Slots.IndexOf(selected);
        UtilityGame.RemoveDataPlayer(slotId);
        DataSceneManager.ForgetWonRaid(slotId);
        AwaitedGift.Forget(slotId);
    }

    public void SelectPlayerStartGame(int slotIndex)
    {
        var slot = Slots[slotIndex];
        ChangeAuto(SlotAt(selectedSlotIndex), slot);
        selectedSlotIndex = slotIndex;
        selectedSlotId = slot.indexCreate;
        selectedHeroId = slot.idPlayer;
        ServerModuleLadder.ForgetGroup();
        LoadDataPlayer();
        LoadDataMap();
        SetHeroLevel();
    }

    void LoadDataPlayer()
    {
        Ledger.InitCharacter();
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
