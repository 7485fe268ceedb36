/// <summary>One stage of the campaign or of a raid, fought by a hero who plays himself, or by hand.</summary>
/// <param name="Hurt">The share of his health that each kind of monster took.</param>
public sealed record StageRun(
    bool IsWon, bool IsTimeOut, double Seconds, double Health, double LeastHealth, int Stars, long Gold,
    IReadOnlyDictionary<string, double> Hurt)
{
    const int LongestEntrance = 20;

    /// <param name="dressed">With jewels on, as players of his level are.</param>
    public static StageRun Play(
        int hero, Loadout loadout, TypeLevelMap difficulty, int map, int stage, int seed, Hands by = Hands.None, Action<Application>? watch = null, bool dressed = false) =>
        Play(hero, loadout, campaign => campaign.StartMapLevel(difficulty, map, stage, []), seed, by, watch, dressed);

    public static StageRun PlayRaid(int hero, Loadout loadout, int raid, int stage, int seed, Hands by = Hands.None, Action<Application>? watch = null, bool dressed = false) =>
        Play(
            hero, loadout, campaign => campaign.StartRaidLevel(campaign.GetRaidStage(raid, stage)!.typeMap, raid, stage), seed, by, watch, dressed);

    static StageRun Play(int hero, Loadout loadout, Action<MapLevelManager> start, int seed, Hands by, Action<Application>? watch = null, bool dressed = false)
    {
        using var game = Headless.Start(seed, [.. GameContent.Sources]);
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        loadout.Enter(hero);
        if (dressed) Jewels.PutOn();
        return Fight(game, start, by, watch);
    }

    /// <summary>By the hero who is selected, as he is: with his jewels, and for real prizes.</summary>
    /// <param name="watch">Called after each frame.</param>
    public static StageRun Fight(Headless game, Action<MapLevelManager> start, Hands by = default, Action<Application>? watch = null)
    {
        var purse = Ledger.GetResourceGold;
        start(MapLevelManager.Instance);
        game.RunUntil(() => ManagerModeBase.Instance is ManagerStageMode { mController.isControl: true }, LongestEntrance);

        var battle = (ManagerStageMode)ManagerModeBase.Instance;
        var fighter = battle.mController!;
        var press = Playing.Of(by, battle);
        if (by == Hands.None) PlaysHimself(fighter);
        var (health, least) = (1.0, 1.0);
        var hurt = new Dictionary<string, double>();
        while (!battle.isFinishGame && !battle.isWinGame)
        {
            press();
            game.Frames(1);
            watch?.Invoke(game.Application);
            var now = fighter.stat.health.Hp / fighter.stat.health.GetFinal();
            if (now < health) Blame(fighter.takeDamage.value.characterController, health - now);
            health = now;
            least = Math.Min(least, health);
        }
        var (isWon, seconds) = (battle.isWinGame, battle.TotalTimePlay);
        if (isWon) game.RunUntil(() => battle.canBackToMenu, LongestEntrance);
        var (isTimeOut, stars) = (battle.typeGameOver == TypeGameOver.TimeOver, battle.Stars);
        return new(isWon, isTimeOut, seconds, health, least, stars, Ledger.GetResourceGold - purse, hurt);

        void Blame(BaseCharacterController? attacker, double share)
        {
            var name = attacker is EnemyController monster ? ObjectDataManager.Instance.listEnemiesName[monster.id] : "others";
            hurt[name] = hurt.GetValueOrDefault(name) + share;
        }
    }

    /// <summary>In a raid, too, where players have to fight by hand.</summary>
    public static void PlaysHimself(PlayerController hero)
    {
        var modes = ModeManager.Instance;
        var mode = modes.CurrentModePlay;
        modes.CurrentModePlay = TypeMode.PVEMode;
        hero.autoController.AddAI();
        modes.CurrentModePlay = mode;
        hero.autoController.SetAutoPlayer(true);
    }
}
