using Content;

/// A frame of battle for a player of many weeks: a monster dies, gold and experience come in, and all is saved.
static class AccountSave
{
    const int Heroes = 12, Skills = 20, Maps = 6, Stages = 15, Accessories = 300, Stacks = 60, Monsters = 48, WarmUp = 300, Frames = 1000;

    public static double Milliseconds()
    {
        var folder = Directory.CreateTempSubdirectory("account");
        try
        {
            using var game = new Application(new Host { Content = GameContent.Sources, SaveFile = Path.Combine(folder.FullName, "save") });
            Fill();
            for (var i = 0; i < WarmUp; i++) Frame(game);
            var hub = GameManager.Instance;
            Console.WriteLine($"device {Records.Write(hub.dataCreatePlayer!).Length} account {Records.Write(hub.dataAccount!).Length} hero {Records.Write(hub.currentDataPlayer!).Length}");
            Console.WriteLine($"write device {Median.Of(Frames, () => Records.Write(hub.dataCreatePlayer!))} account {Median.Of(Frames, () => Records.Write(hub.dataAccount!))} hero {Median.Of(Frames, () => Records.Write(hub.currentDataPlayer!))}");
            return Median.Of(Frames, () => Frame(game));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static void Frame(Application game)
    {
        GameCounter.Instance.AddKilledMonster(7, 1, 20);
        ResourcesUtil.Instance.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, 12, save: true);
        ResourcesUtil.Instance.AddResource(TypeResources.Resources, (int)TypeResourcesValue.EXP, 3, save: true);
        game.Preferences.Flush();
    }

    static void Fill()
    {
        var hub = GameManager.Instance;
        hub.Init();
        for (var i = 0; i < Heroes; i++) hub.CreateHero(i % 6, $"Hero {i}");
        foreach (var slot in hub.dataCreatePlayer!.listPlayerCreated)
            slot.dataPlayer!.skillData = [.. Enumerable.Range(0, Skills).Select(i => new SkillDataPlayer(i, 7, i + 1, true, true))];
        hub.dataCreatePlayer.listDataMap = [.. Enumerable.Range(0, Maps).Select(_ => new MapDataLevel
        {
            listDataState = Won(), listDataStateHard = Won(), listDataStateExtems = Won(), listDataStateNightMate = Won(), listDataStateHell = Won(),
        })];
        for (var i = 0; i < Accessories; i++) hub.dataCreatePlayer.Inventory.accessories.Add(new() { idItem = i % 40, idOnInventory = i, count = 1, level = i % 11 });
        for (var i = 0; i < Stacks; i++) hub.dataCreatePlayer.Inventory.materials.Add(new() { idItem = i, idOnInventory = i, count = 100 + i });
        for (var i = 0; i < Monsters; i++) GameCounter.Instance.AddKilledBoss($"{i}", 1000 + i, 5);
        hub.SelectPlayerStartGame(0);
        hub.SaveDataToLocalAllSlot();
    }

    static List<MapDataState> Won() => [.. Enumerable.Range(0, Stages).Select(stage => new MapDataState
    {
        mapLevel = stage, star = 3, clearTime = new(1, 12.5f), bestTime = new(1, 2), _goOb = 1200 + stage, _exOb = 800, complete = true,
    })];
}
