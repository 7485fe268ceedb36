/// <summary>What a player has after many weeks: 130 KB of saved text.</summary>
static class FullAccount
{
    const int Heroes = 12, Skills = 20, Maps = 6, Stages = 15, Accessories = 300, Stacks = 60, Monsters = 48;

    /// <summary>
    /// Callers start a game first, since all of this goes into its hub and counters.
    /// </summary>
    public static void Make()
    {
        var hub = Hub;
        hub.Init();
        for (var i = 0; i < Heroes; i++) hub.CreateHero(i % 6, $"Hero {i}");
        // Reaches only slots that are already in the list, so the heroes must be created before.
        foreach (var slot in hub.dataCreatePlayer!.listPlayerCreated)
            slot.dataPlayer!.skillData = [.. Enumerable.Range(0, Skills).Select(i => new SkillDataPlayer(i, 7, i + 1, true, true))];
        hub.dataCreatePlayer.listDataMap = [.. Enumerable.Range(0, Maps).Select(_ => new MapDataLevel
        {
            listDataState = Won(),
            listDataStateHard = Won(),
            listDataStateExtems = Won(),
            listDataStateNightMate = Won(),
            listDataStateHell = Won(),
        })];
        // Item numbers repeat after 40 and levels after 11, but idOnInventory stays unique among
        // the accessories.
        for (var i = 0; i < Accessories; i++)
            hub.dataCreatePlayer.Inventory.accessories.Add(new() { idItem = i % 40, idOnInventory = i, count = 1, level = i % 11 });
        for (var i = 0; i < Stacks; i++)
            hub.dataCreatePlayer.Inventory.materials.Add(new() { idItem = i, idOnInventory = i, count = 100 + i });
        for (var i = 0; i < Monsters; i++) GameCounter.Instance.AddKilledBoss($"{i}", 1000 + i, 5);
        FullFeatures.Make(hub.dataAccount!);
        hub.SelectPlayerStartGame(0);
    }

    /// <summary>
    /// Makes new states on each call, so that no two difficulties share a list: 6 maps with 5
    /// difficulties of 15 stages come to 450 states in the save.
    /// </summary>
    static List<MapDataState> Won() => [.. Enumerable.Range(0, Stages).Select(stage => new MapDataState
    {
        mapLevel = stage, star = 3, clearTime = new(1, 12.5f), bestTime = new(1, 2), _goOb = 1200 + stage, _exOb = 800, complete = true,
    })];
}
