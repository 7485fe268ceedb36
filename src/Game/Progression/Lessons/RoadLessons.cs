namespace Game;

/// <summary>What a hero can do, in the very first fight.</summary>
public sealed class TutorialFirstGameGameplay : TutorialController
{
    const float Near = 4, Early = 0.2f, Moment = 0.1f;

    /// <summary>Seconds to dash and turn, whoever else stands there.</summary>
    const float Safe = 2;

    static PlayerController? Hero => ManagerModeBase.Instance?.mController;

    /// <summary>Somebody beside the hero raises his weapon: the moment for a dash.</summary>
    public static bool IsBlowComing() => Hero != null && ManagerModeBase.Instance.listEnemies.Exists(static foe =>
        Strikes(foe) && foe.skeletonAnimation?.Current(Tracks.Acts) is { Clip: not "", Time: < Early });

    static bool Strikes(BaseCharacterController foe) =>
        foe is { isDead: false, isAttack: true, typeAttack: not TypeAttack.Shoot } && Math.Abs(foe.positionX - Hero!.positionX) < Near;

    protected override bool CheckCondition() => DataSceneManager.Instance.isTutorialTryHero && PopupManager.Instance.IsAllPopupClose();

    /// <summary>Nothing hurts the hero while he learns, as monsters don't wait until the player has read.</summary>
    protected override void OnFrame(float dt)
    {
        if (Overlay.playingTutorial != this || Hero is not { isDead: false } hero) return;
        hero.Protect(Moment);
        if (Clock.Scale > 0 || Overlay is not { isShowComplete: true, enableActionName: InputHandler.DashActionName }) return;
        hero.Protect(Safe);
        // A swing of his own would be in the way of the dash that the paused game waits for.
        if (hero.isAttack) hero.DropBlow();
        // The dash shall lead through the blow.
        if (ManagerModeBase.Instance.listEnemies.Find(Strikes) is { } foe) hero.FlipPlayer(foe.positionX < hero.positionX);
    }
}

/// <summary>Leads to the player's first own hero.</summary>
public sealed class TutorialSelectCharacter : TutorialController
{
    public override bool IsComplete => base.IsComplete || Hub.dataCreatePlayer!.listPlayerCreated.Count > 0;
}

/// <summary>Leads to the first lamp on the map.</summary>
public sealed class TutorialFirstGameMainMenu : MenuLesson
{
    protected override bool IsKnown => MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, 0, 0) || IsOldHand;

    protected override bool IsDue => Hub.isFirstGame;
}

/// <summary>Leads on after the first win.</summary>
public sealed class TutorialWinGame : TutorialController
{
    const int KnownLevel = 3;

    public override bool IsComplete =>
        base.IsComplete || GameCounter.Instance.allTimeCounterData.winBattleCount > 1 || Hub.HeroLv.IsUnlockRequiredLevel(KnownLevel);
}
