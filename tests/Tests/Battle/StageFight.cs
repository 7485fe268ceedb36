/// <summary>A stage of the real campaign, fought by a hero whom nothing hurts.</summary>
sealed class StageFight : IDisposable
{
    const float Deadly = 1e9f;

    readonly Player player;
    readonly string scene;

    /// <param name="stage">Counted from 0, like all stages in the code.</param>
    public StageFight(int stage = 0)
    {
        (player, scene) = (new(), nameof(NameScene.gameplayPVEMode));
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, stage, []);
        Enter();
    }

    /// <summary>For a player who is on his way into it.</summary>
    public StageFight(Player player, NameScene scene = NameScene.gameplayPVEMode)
    {
        this.player = player;
        this.scene = $"{scene}";
        Enter();
    }

    public Headless Game => player.Game;
    public Player Player => player;
    public ManagerPVEMode Battle => (ManagerPVEMode)Any;
    public ControlUIPVE Screen => (ControlUIPVE)Any.controlUI!;
    public PlayerController Hero => Any.mController!;

    static ManagerModeBase Any => ManagerModeBase.Instance;

    /// <summary>Until the hero has control.</summary>
    public void Enter()
    {
        Game.RunUntil(() => Scenes.Current == scene && ManagerModeBase.Instance is { mController.isControl: true }, 10);
        Hero.stat.health.BaseValue = Deadly / 2;
        Hero.stat.SetFullHp();
    }

    /// <summary>Walks on and fells whoever comes, until that is so.</summary>
    public void FightUntil(Func<bool> done)
    {
        Controls.Hold("Horizontal+");
        Game.RunUntil(() =>
        {
            Fell();
            return done();
        }, 300);
        Controls.Release("Horizontal+");
    }

    /// <summary>All who stand in the battle and can be hurt.</summary>
    public void Fell()
    {
        for (var i = Any.listEnemies.Count - 1; i >= 0; i--)
            if (i < Any.listEnemies.Count && Any.listEnemies[i] is { CanHurt: true, isDead: false } monster) monster.takeDamage.Execute(Blow(Hero));
    }

    /// <summary>What ends the hero.</summary>
    public void Fall() => Hero.takeDamage.Execute(Blow(null));

    static DamageAttack Blow(BaseCharacterController? from) => new() { damage = Deadly, canHurt = true, reduceDamage = 1, characterController = from };

    public void Win() => FightUntil(() => Any.canBackToMenu);

    public void Dispose() => player.Dispose();
}
