namespace Game;

/// What the battle's screen shows of the fighters.
public partial class ManagerModeBase
{
    /// The on-screen controls; some battles have none.
    public InputGameController? inputControlUI;

    public void SetCoolDownInputDash(float seconds) => inputControlUI?.SetCoolDownDash(seconds);

    public void SetCoolDownSkill(int index, float seconds) => inputControlUI?.SetCoolDownSkill(index, seconds);

    /// The icons of the buffs that run.
    public virtual void OnOffBonusUI(TypeBonusInMap typeBonus, bool value, bool isEnemy) { }

    /// Levels count from 0; players see them from 1.
    public virtual void SetLevelPlayer(int level, bool isEnemy) { }

    public virtual void OnLevelUp()
    {
        if (mController != null) SetLevelPlayer(mController.Level.Lv, mController.isEnemy);
    }

    /// The back key, when no window takes it.
    protected virtual void CheckEscape() => BackMenu();

    /// Leaves the battle.
    public virtual void BackMenu() => SceneController.Instance.LoadScence(NameScene.mainMenu, true);
}
