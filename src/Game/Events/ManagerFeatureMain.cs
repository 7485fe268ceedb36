namespace Game;

/// <summary>What each new day brings, by the server's clock.</summary>
public static class ManagerFeatureMain
{
    static GameManager Hub => GameManager.Instance;

    public static void CheckNewDay()
    {
        var (device, now) = (Hub.dataCreatePlayer!, UtilityGame.currentTimeServerTimeZoneZero);
        if (device.lastTimeLogin?.IsSameDay(now) == true) return;
        NewDay();
        device.lastTimeLogin = new(now);
        Hub.SaveDataPlayerCreated();
    }

    static void NewDay()
    {
        ResetFreeTimeChest();
        ResetTurnRaid();
        ResetTurnSurvival();
        MapLevelManager.Instance.ClearDataSkip();
        GameCounter.Instance.ResetGameCounter();
    }

    /// <summary>No chest has been opened for nothing today.</summary>
    public static void ResetFreeTimeChest() => Hub.dataCreatePlayer!.chestFreeOnday = [.. ObjectDataManager.Instance.accessoriesData.listCratesData.Select(_ => 0)];

    /// <summary>New chests count their time from the first visit to the menu, not from the first look at them.</summary>
    public static void InitTimeFreeChest()
    {
        foreach (var chest in ObjectDataManager.Instance.accessoriesData.listCratesData)
            if (!Preferences.Has(UtilityGame.KeyTimeToChestFree + chest.id))
                Preferences.SetRecord(UtilityGame.KeyTimeToChestFree + chest.id, new TimeInGame(UtilityGame.currentTimeServerTimeZoneZero));
    }

    public static void ResetTurnRaid()
    {
        var device = Hub.dataCreatePlayer!;
        for (var raid = 0; raid < device.TurnRaid.Count; raid++) (device.TurnRaid[raid], device.TurnRaidBuy[raid]) = (UtilityGame.FreeTurnRaid, 0);
    }

    static void ResetTurnSurvival()
    {
        foreach (var slot in Hub.dataCreatePlayer!.listPlayerCreated)
            if (slot.dataPlayer is { } hero) (hero.turnSurvivalBuy, hero.turnSurvivalWasPlay) = (0, 0);
        Hub.SaveDataToLocalAllSlot();
    }
}
