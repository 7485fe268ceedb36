namespace Game;

/// <summary>What a hero can do, in the very first fight.</summary>
public sealed class TutorialFirstGameGameplay : TutorialController
{
    protected override bool CheckCondition() => DataSceneManager.Instance.isTutorialTryHero && PopupManager.Instance.IsAllPopupClose();

    /// <summary>The hero can't die while he learns, as monsters don't wait until the player has read.</summary>
    protected override void OnFrame(float dt)
    {
        if (Overlay.playingTutorial == this && ManagerModeBase.Instance?.mController is { isDead: false } hero) hero.stat.health.SetPercent(1);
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
