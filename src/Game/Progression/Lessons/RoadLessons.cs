namespace Game;

/// <summary>What a hero can do, in the very first fight.</summary>
public sealed class TutorialFirstGameGameplay : TutorialController
{
    protected override bool CheckCondition() => DataSceneManager.Instance.isTutorialTryHero && PopupManager.Instance.IsAllPopupClose();

    /// <summary>Monsters don't wait until he has read it.</summary>
    protected override void OnFrame(float dt)
    {
        if (Overlay.playingTutorial == this && ManagerModeBase.Instance?.mController is { isDead: false } hero) hero.stat.health.SetPercent(1);
    }
}

/// <summary>The first hero of his own.</summary>
public sealed class TutorialSelectCharacter : TutorialController
{
    public override bool IsComplete => base.IsComplete || Hub.dataCreatePlayer!.listPlayerCreated.Count > 0;
}

/// <summary>The way to the first lamp.</summary>
public sealed class TutorialFirstGameMainMenu : MenuLesson
{
    protected override bool IsKnown => MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, 0, 0) || IsOldHand;

    protected override bool IsDue => Hub.isFirstGame;
}

/// <summary>On from the first lamp.</summary>
public sealed class TutorialWinGame : TutorialController
{
    const int KnownLevel = 3;

    public override bool IsComplete =>
        base.IsComplete || GameCounter.Instance.allTimeCounterData.winBattleCount > 1 || Hub.HeroLv.IsUnlockRequiredLevel(KnownLevel);
}
