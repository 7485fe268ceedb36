/// <summary>Each monster in a real fight: how it comes, announces its blow and hits.</summary>
static class MonsterFightLooks
{
    /// <summary>
    /// Seconds of game time that Close lets pass after its capture, so twelve pictures in a row
    /// cover 12 x 0.1 = 1.2 seconds of a blow.
    /// </summary>
    const double Every = 0.1;
    /// <summary>
    /// Attack lays these out in Pictures / 2 columns, so an even number gives two full rows, here
    /// of six.
    /// </summary>
    const int Pictures = 12;

    /// <summary>They have looks of their own.</summary>
    static readonly int[] GreatBosses = [31, 38, 46];

    [Look("attacks-1")]
    static Image DuskRoad() => Land(1);

    [Look("attacks-2")]
    static Image MoonWood() => Land(2);

    [Look("attacks-3")]
    static Image SourFen() => Land(3);

    [Look("attacks-4")]
    static Image EmberCanyon() => Land(4);

    [Look("attacks-5")]
    static Image FrostPass() => Land(5);

    [Look("attacks-6")]
    static Image NightCitadel() => Land(6);

    /// <summary>
    /// The range takes a start and a count, so this shows ids 48, 49 and 50, below one another in
    /// one column.
    /// </summary>
    [Look("attacks-7")]
    static Image Raids() => Sheet.Of([.. Enumerable.Range(48, 3).Select(Attack)], 1);

    /// <summary>
    /// A land owns eight ids in a row, starting at (land - 1) * 8. Land 4 covers 24 to 31, and
    /// leaving out 31 makes seven rows; land 1 covers 0 to 7 and keeps all eight.
    /// </summary>
    static Image Land(int land) => Sheet.Of([.. Enumerable.Range((land - 1) * 8, 8).Except(GreatBosses).Select(Attack)], 1);

    /// <summary>From the moment on in which it begins its first blow.</summary>
    static Image Attack(int id)
    {
        var game = Meet(id, 3.4f, out var monster);
        // Goes on by single frames so that the first picture falls on the frame in which the blow
        // is first seen. After 600 frames it gives up, and the pictures are taken all the same.
        for (var frame = 0; frame < 600 && !Strikes(monster); frame++) game.Frames(1);
        // The spread takes all the pictures before the game is disposed. Close moves the game on,
        // so the pictures have to be taken one after the other.
        using (game) return Sheet.Of([.. Enumerable.Range(0, Pictures).Select(_ => Close(game))], Pictures / 2);
    }

    /// <summary>
    /// A blow shows as a named clip other than "idle" on track 1. Death counts too, so that waiting
    /// for a monster that can no longer strike comes to an end.
    /// </summary>
    static bool Strikes(EnemyController monster) => monster.isDead || monster.skeletonAnimation!.Current(1).Clip is { Length: > 0 } clip && clip != "idle";

    /// <summary>Past the hero, thrown off the horse, and then on foot.</summary>
    [Look("boss-1")]
    static Image HornedRider()
    {
        using var game = Meet(7, 5, out var horse);
        var pair = Scenes.Find<ManagerBoss1>()!;
        List<Image> seen = [];
        Take(6, 0.15);
        horse.CanHurt = true;
        horse.stat.ReduceHealth(1e4f, default, false);
        Take(12, 0.2);
        // The pictures on foot wait for the second fighter's own first blow, found with the same
        // test as for ordinary monsters.
        game.RunUntil(() => Strikes(pair.enemyBossHero), 12);
        Take(12, 0.12);
        return Sheet.Of(seen, 6);

        void Take(int pictures, double every)
        {
            for (var i = 0; i < pictures; i++)
            {
                // The picture comes before the time step, so the first one shows the moment of the
                // call. The last step still runs, and the next phase begins that much later.
                seen.Add(game.Application.Told().Capture(640, 360));
                game.Run(every);
            }
        }
    }

    /// <summary>Everybody at once, on their own road.</summary>
    [Look("crowd-1")]
    static Image Crowd()
    {
        var game = CampaignStage.Enter(0, 12);
        CampaignStage.Hero.autoController.CheckAutoPlayer();
        CampaignStage.Hero.autoController.SetAutoPlayer(true);
        game.Run(5);
        return game.Strip(8, 0.8, 2, 1280, 720);
    }

    /// <summary>A guard, and his captain.</summary>
    [Look("captain")]
    static Image Captain() => Sheet.Of([.. new[] { false, true }.Select(static isSpecial =>
    {
        using var game = Meet(40, 1, out _, isSpecial);
        game.Run(1);
        return Close(game);
    })], 2);

    /// <summary>On the practice ground, without its straw men.</summary>
    public static Headless Meet(int id, float x, out EnemyController monster, bool isSpecial = false)
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        game.Load(PracticeGround.Name);
        game.Run(1.5);
        foreach (var dummy in Scenes.FindAll<TrainingDummy>()) dummy.Object.Destroy();
        var battle = ManagerModeBase.Instance;
        // Drops what the battle still lists as enemies, so that no destroyed straw man is left
        // among them.
        battle.listEnemies.Clear();
        battle.mController!.SetPosition(new(-2, battle.groundY, 0));
        monster = SmartPool.Spawn(ObjectDataManager.Instance.GetEnemy(id).Object, default).Get<EnemyController>()!;
        // One id leads both to the monster's prefab and to its level values. The values are in
        // place before OnSpawn and UpdateInfoSpawn run.
        monster.dataLevelConfig = ObjectDataManager.Instance.dataLevelConfigPVE[id];
        monster.OnSpawn();
        monster.UpdateInfoSpawn(0, isSpecial);
        monster.SetPosition(new(x, battle.groundY, 0));
        return game;
    }

    /// <summary>Only the fighters, then on to the next moment.</summary>
    static Image Close(Headless game)
    {
        // The cut is given by its edges, not by a size: 420 to 1140 across and 250 to 620 down,
        // which leaves 720 x 370 pixels.
        var seen = game.Application.Told().Capture(1280, 720);
        game.Run(Every);
        return new(seen.Pixels.Subset(new(420, 250, 1140, 620)));
    }
}
