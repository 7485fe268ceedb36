namespace Game;

/// A hero to try: the practice ground, where the fallen stand up again.
public class ManagerHeroTryingMode : ManagerModeBase
{
    const string WayOut = "SelectCharacter";
    const float UntilRevived = 2.5f;

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.TryingHero;
        base.OnCreated();
        InitPlayer();
    }

    protected override void InitPlayer()
    {
        base.InitPlayer();
        if (mController == null) return;
        mController.SetPosition(ManagerMapBase.Instance.posStartPlayer.ScenePlace);
        mController.GamePlayStart();
    }

    protected override void OnFrame(float dt)
    {
        if (Controls.Pressed(Controls.Back)) Scenes.Load(WayOut);
    }

    public override void GameOver(bool isEnemy)
    {
        base.GameOver(isEnemy);
        After(UntilRevived, () => mController?.ReviveGameOver());
    }
}
