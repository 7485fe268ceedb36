/*
 * Gives the developer console commands to try things out in a running battle. Each command hands
 * its action to Order, which runs it on the hero if he is alive and of the type asked for, and
 * logs a line if not. Monsters reads the battle's manager without a check for null, so use it only
 * inside such an action.
 */
using static Game.RocketController;

namespace Game;

/// <summary>For the developer console, in a battle: what no skill, potion or treasure calls for.</summary>
static class HeroCommands
{
    const float Share = 0.1f, Seconds = 10;

    static List<BaseCharacterController> Monsters => ManagerModeBase.Instance.listEnemies;

    [Command("lets the gunner slow whoever stands before him")]
    static void ShootSlowBullet() => Order<GunnerController>(static gunner => gunner.ShootSlowBullet());

    [Command("lets two great bombs of the gunner fly, from the ground and out of the sky")]
    static void ShootRockets() => Order<GunnerController>(static gunner =>
    {
        gunner.ShootRocket(RandomPointLand(), RandomPointInMap());
        gunner.ShootRocket(RandomPointSky(), RandomPointInMap());
    });

    [Command("lets the mage send a star after the nearest, also behind her")]
    static void ShootHoming() => Order<MageController>(static mage => mage.ShootHoming());

    [Command("strikes the nearest with a brick, which takes a tenth of his full health")]
    static void StrikeWithBrick() => Order<PlayerController>(static hero =>
    {
        var brick = hero.statPlayer.brick;
        // A treasure may have made it stronger, or weaker.
        if (!brick.Enable) brick.Learn(rate: 1, new(0, Share, 0));
        // MinBy gives null for an empty list, so without monsters nothing is struck.
        if (Monsters.MinBy(monster => MathF.Abs(monster.positionX - hero.positionX)) is { } nearest) brick.HealthToDamagePure(nearest);
    });

    /// <summary>
    /// PlayerBuffSpeed is also a PlayerBuffAttackSpeed, so it is passed over in the search; a buff
    /// is added only if no other is found. The division is by 100f, since with whole numbers 10 /
    /// 100 would be 0.
    /// </summary>
    [Command("quickens the hero's blows for ten seconds, by a tenth or so many percent")]
    static void QuickenBlows(int percent = 10) => Order<PlayerController>(hero =>
        (hero.Object.GetAll<PlayerBuffAttackSpeed>().FirstOrDefault(static buff => buff is not PlayerBuffSpeed) ?? hero.Object.Add(new PlayerBuffAttackSpeed()))
            .Execute(Seconds, percent / 100f));

    [Command("tells who stands behind the hero")]
    static void WhoIsBehind() => Order<PlayerController>(static _ => Log.Info(string.Join(", ",
        Monsters.Where(static monster => monster.Get<EnemyAIMain>()?.CheckISBackPlayer() == true).Select(static monster => monster.Object.Name).DefaultIfEmpty("Nobody"))));

    [Command("plays a clip of the hero, such as attack_1, with its effects")]
    static void PreviewAnimation(string clip) => Order<PlayerController>(hero =>
    {
        // Comparing with true covers both a hero without `playEffectByFrame` and a clip that isn't
        // found.
        if (hero.playEffectByFrame?.PreviewAnimation(clip) != true) Log.Info($"He has no {clip}.");
    });

    /// <summary>Until the battle ends.</summary>
    [Command("lets a hero who plays by himself think as against monsters, 0, or as against heroes, from 1 on")]
    static void TransitionToState(int tree) => Order<PlayerController>(hero =>
    {
        // Place 0 is the tree against monsters. With two trees against heroes the array has three
        // entries, and 0 to 2 are allowed; a negative number, one too high or an empty entry ends
        // in the message below.
        Kelvo.AI.AIState?[] trees = [hero.startStatePVE, .. hero.startStatePVPs];
        if (hero.autoController.aiBase is not { } ai) Log.Info("Here heroes are played by hand.");
        else if (trees.ElementAtOrDefault(tree) is { } start) ai.stateController.TransitionToState(start);
        else Log.Info($"There are only {trees.Length}.");
    });

    static void Order<T>(Action<T> order) where T : PlayerController
    {
        // The pattern fails alike for no battle, no hero, a hero of another type and a dead one.
        // With PlayerController as T, any living hero will do.
        if (ManagerModeBase.Instance?.mController is T { isDead: false } hero) order(hero);
        else Log.Info($"That takes a battle with the {typeof(T).Name}.");
    }
}
