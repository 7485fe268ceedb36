namespace Game;

/// <summary>Potions for a run are chosen before it.</summary>
public sealed class TutorialPowerUp : MenuLesson
{
    protected override bool IsKnown =>
        IsOldHand || Enumerable.Range(0, UtilityGame.listNamePowerUp.Length).Any(static kind => MapLevelManager.Instance.GetTotalPowerUp(kind) > 0);

    public override TypeWindowInMainMenu Window => TypeWindowInMainMenu.Survival;

    protected override bool IsDue => true;
}

/// <summary>All that there is to meet and to find.</summary>
public sealed class TutorialCollection : MenuLesson
{
    protected override bool IsDue => true;
}

/// <summary>What the fallen leave helps for a while. The lesson lets a potion fall itself.</summary>
public sealed class TutorialGiftBonus : TutorialController
{
    const int KnownLevel = 3;

    static readonly Vector3 Ahead = new(2.5f, 0.5f, 0);

    public override bool IsComplete => base.IsComplete || Hub.HeroLv.IsUnlockRequiredLevel(KnownLevel);

    protected override void OnStarted()
    {
        if (ManagerModeBase.Instance is { mController: { } hero } battle) battle.DropBonus(hero.Object.ScenePlace + Ahead, isSure: true);
    }

    /// <summary>It has been up, and can be caught.</summary>
    public static SceneObject? Falling() =>
        ManagerModeBase.Instance.listPickup.Find(static thing => thing is BonusInGame { IsWanted: true } && thing.Get<Body>()!.Velocity.Y < 0)?.Object;
}
