/*
 * Runs a fight in a headless game that has one small scene of its own. The constructor starts the
 * game, loads that scene and takes its Arena from ManagerModeBase.Instance. Hero and Monster then
 * place fighters and give them health, and Fill adds the other stats from the caller's numbers.
 * Tests let time pass through Game, and Dispose ends that game.
 */
using Content;

/// <summary>A battle without screen or map: fighters with the stats that a test names.</summary>
sealed class Battlefield : IDisposable
{
    public readonly Headless Game;
    public readonly Arena Manager;

    public Battlefield(TypeMode mode = TypeMode.PVEMode)
    {
        // The extra source stands beside the game's own content and supplies the scene that Load
        // asks for by the name "battle".
        Game = Headless.Start(1, [.. GameContent.Sources, new Inline(
            ("Scenes/battle", () => new SceneObject("battle", new SceneObject("manager").With(new Arena()))))]);
        Game.Load("battle");
        ModeManager.Instance.CurrentModePlay = mode;
        // Read only after Load, because the scene brings the manager; the cast holds since its
        // manager object carries an Arena.
        Manager = (Arena)ManagerModeBase.Instance;
    }

    public sealed class Arena : ManagerModeBase
    {
        /// <summary>
        /// GetEnemy hands this out, so it is null until a test names an opponent.
        /// </summary>
        public PlayerController? Opponent { get; set; }
        public override PlayerController? GetEnemy() => Opponent;
        public override int GetDifficultId() => 1;
        public override void ReplayGame() { }
        protected override void LoadSceneData() { }
        protected override void InitPlayer() { }
        protected override void UpdateUI() { }
    }

    /// <summary>A hero of the player's side; the first one is the battle's own.</summary>
    public PlayerController Hero(float health = 1000, float damage = 100, float defence = 0, float crit = 1, float critRate = 0)
    {
        var hero = Place(new PlayerController { typePlayer = TypeCharacter.Actor, isControl = true, CanHurt = true });
        hero.stat = new StatPlayerController(hero) { health = new PlayerHealth(hero, health, 0) };
        Fill(hero.stat, damage, defence, crit, critRate);
        Manager.mController ??= hero;
        return hero;
    }

    public EnemyController Monster(float health = 1000, float damage = 100, float defence = 0, float crit = 1, float critRate = 0)
    {
        var monster = Place(new EnemyController { typePlayer = TypeCharacter.Enemy, CanHurt = true });
        monster.stat = new StatEnemyController(monster) { health = new Health(monster, health, 0) };
        Fill(monster.stat, damage, defence, crit, critRate);
        monster.stat.SetFullHp();
        return monster;
    }

    static void Fill(StatController stat, float damage, float defence, float crit, float critRate)
    {
        // A player's stats get the player's own kind of physical damage, and others the plain one;
        // both start from the same number.
        stat.physicalDamage = stat is StatPlayerController ? new PlayerPhysicalDamage(damage, 0) : new(damage, 0);
        stat.physicalDefense = new(defence, 0);
        stat.critical = new(crit, 0);
        stat.criticalRate = new(critRate);
        stat.attackSpeed = new(1, 0);
        stat.moveSpeed = new(4, 0);
        stat.magicResistance = new(0);
    }

    static T Place<T>(T fighter) where T : BaseCharacterController
    {
        var place = new SceneObject(fighter.GetType().Name).With(fighter);
        place.MoveTo(null);
        return fighter;
    }

    public void Dispose() => Game.Dispose();
}
