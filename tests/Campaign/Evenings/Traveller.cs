/// <summary>Somebody who comes evening after evening, and wins stage after stage without a fight.</summary>
sealed class Traveller : IDisposable
{
    const int StagesEach = UtilityGame.MAX_STAGE_IN_MAP;

    public readonly Headless Game;
    public readonly Income Income = new();
    int won, slot;

    /// <param name="later">So long after the day on which all others begin.</param>
    /// <param name="seed">Of his luck.</param>
    public Traveller(TimeSpan later = default, int seed = 1)
    {
        Game = Headless.Start(seed, [.. GameContent.Sources]);
        Game.Later(later);
        Begin();
        Preferences.Set(UtilityGame.FirstTime, UtilityGame.TRUE);
        Hub.CreateHero(0, "Alden");
    }

    static int Stages => MapLevelManager.Instance.listAllMap.Sum(map => map.listMapState.Count);
    static int Last => Stages * UtilityGame.listTypeMap.Length - 1;

    /// <summary>The last that he has won.</summary>
    public string Place => $"{UtilityGame.listTypeMap[(won - 1) / Stages]} {Purse.Name((won - 1) % Stages)}";

    public void Begin()
    {
        Game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        Income.Follow();
    }

    /// <summary>From now on another hero walks.</summary>
    public void Change(int hero)
    {
        Hub.CreateHero(hero, "Beldon");
        slot = Hub.dataCreatePlayer!.listPlayerCreated.Count - 1;
        LoadMenu();
    }

    public void EnterMenu()
    {
        LoadMenu();
        Game.Run(4);
    }

    public void LoadMenu()
    {
        Hub.SelectPlayerStartGame(slot);
        Game.Load("mainMenu");
    }

    /// <summary>After the last stage of all he stays there.</summary>
    public void GoOn(int stages)
    {
        for (; stages > 0; stages--, won = Math.Min(won + 1, Last))
            Fight(UtilityGame.listTypeMap[won / Stages], won % Stages / StagesEach, won % StagesEach);
    }

    /// <summary>A victory with three stars, and all that counts it.</summary>
    public static void Fight(TypeLevelMap difficulty, int map, int stage)
    {
        var (ledger, counter, campaign) = (Ledger, GameCounter.Instance, MapLevelManager.Instance);
        var level = campaign.GetDataStageRaw(map, stage);
        var factors = Journey.Factors(difficulty);
        var (gold, experience) = Journey.Pay(level);
        ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Stamina, level.stamina, ItemSources.PlayPVE, "");
        var events = Hub.managerFeatureMain;
        events.PlayGame(TypeMode.PVEMode);
        events.CheckEventStage(difficulty, map, stage);
        foreach (var entry in level.AllWhoCome)
            for (var monster = 0; monster < entry.randNumEnemy.X; monster++) counter.CountEnemyDie(new EnemyController { id = entry.idE });
        // A ticket pays the stage's own prize besides what was carried home.
        campaign.DoneLevelStateGame(
            difficulty, map, stage, 3, 60, 60, (int)((gold - level.rwGold) * factors.gold), (int)((experience - level.rwExp) * factors.exp));
        Earn(TypeResourcesValue.Gold, gold * factors.gold);
        Earn(TypeResourcesValue.EXP, experience * factors.exp);
        counter.AddPassBattle(1, TypeMode.PVEMode, 0, 0);
        counter.AddWinBattle(1, TypeMode.PVEMode, 0, 0, (stage + 1) * (map + 1));

        void Earn(TypeResourcesValue currency, double amount) => ledger.AddResource(
            TypeResources.Resources, (int)currency, (long)amount, ItemSources.EndPVE, "", isBuy: false);
    }

    public void Dispose() => Game.Dispose();
}
