/// <summary>One stage, fought by a hero who plays himself, or by a beginner.</summary>
/// <param name="Hurt">The share of his health that each kind of monster took.</param>
public sealed record StageRun(bool IsWon, bool IsTimeOut, double Seconds, double Health, double LeastHealth, int Stars, long Gold, IReadOnlyDictionary<string, double> Hurt)
{
    const string Scene = nameof(NameScene.gameplayPVEMode);
    const int LongestEntrance = 20;

    public static StageRun Play(int hero, Loadout loadout, TypeLevelMap difficulty, int map, int stage, int seed, bool byBeginner = false)
    {
        using var game = Headless.Start(seed, [.. GameContent.Sources]);
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        loadout.Enter(hero);
        // Read after the loadout is in place and before the stage starts, so that the gold told at
        // the end is only what came in since.
        var purse = ResourcesUtil.Instance.GetResourceGold;
        MapLevelManager.Instance.StartMapLevel(difficulty, map, stage, []);
        // Both are awaited: the scene alone does not yet mean that the hero can be steered. The
        // cast and the controller below rely on it.
        game.RunUntil(() => Scenes.Current == Scene && ManagerModeBase.Instance is { mController.isControl: true }, LongestEntrance);

        var battle = (ManagerPVEMode)ManagerModeBase.Instance;
        var beginner = byBeginner ? new Beginner(battle) : null;
        // Either the beginner steers or the hero plays himself, never both.
        battle.mController!.autoController.SetAutoPlayer(!byBeginner);
        var (health, least) = (1.0, 1.0);
        var hurt = new Dictionary<string, double>();
        while (!battle.isFinishGame && !battle.isWinGame)
        {
            beginner?.Play();
            game.Frames(1);
            var now = battle.mController.stat.health.Hp / battle.mController.stat.health.GetFinal();
            // Only a drop is blamed, and healing is passed over. All that was lost in one frame
            // goes to the attacker named at its end: from 0.80 to 0.65 adds 0.15 to him. The
            // shares can thus add up to more than 1 if he heals in between.
            if (now < health) Blame(battle.mController.takeDamage.value.characterController, health - now);
            health = now;
            least = Math.Min(least, health);
        }
        // Taken before the wait below, which would otherwise be able to lengthen the time. Stars
        // and gold are read after it.
        var (isWon, seconds) = (battle.isWinGame, battle.TotalTimePlay);
        if (isWon) game.RunUntil(() => battle.canBackToMenu, LongestEntrance);
        var stars = isWon ? MapLevelManager.Instance.GetMapStar(map, stage, difficulty) : 0;
        return new(isWon, battle.typeGameOver == TypeGameOver.TimeOver, seconds, health, least, stars, ResourcesUtil.Instance.GetResourceGold - purse, hurt);

        void Blame(BaseCharacterController? attacker, double share)
        {
            // Whatever is not an enemy, also no attacker at all, goes under others.
            var name = attacker is EnemyController monster ? ObjectDataManager.Instance.listEnemiesName[monster.id] : "others";
            hurt[name] = hurt.GetValueOrDefault(name) + share;
        }
    }
}
