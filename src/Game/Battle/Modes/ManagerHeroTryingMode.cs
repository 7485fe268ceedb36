namespace Game;

/// A hero to try: the practice ground, where the fallen stand up again and nothing counts.
public class ManagerHeroTryingMode : ManagerModeBase
{
    const float UntilRevived = 2.5f;

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.TryingHero;
        GameManager.Instance.isTryingHero = true;
        base.OnCreated();
        dataHero.h = DataSceneManager.Instance.heroId;
        InitPlayer();
    }

    protected override void InitPlayer()
    {
        base.InitPlayer();
        if (mController == null) return;
        mController.SetPosition(ManagerMapBase.Instance.posStartPlayer.ScenePlace);
        mController.GamePlayStart();
    }

    public override void GameOver(bool isEnemy)
    {
        base.GameOver(isEnemy);
        After(UntilRevived, Revive);
    }

    void Revive() => mController?.ReviveGameOver();

    public override void BackMenu()
    {
        if (SceneController.Instance.LoadScence(NameScene.SelectCharacter, true)) GameManager.Instance.isTryingHero = false;
    }
}
