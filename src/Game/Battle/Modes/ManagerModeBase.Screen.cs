namespace Game;

/// What the battle's screen shows of the fighters.
public partial class ManagerModeBase
{
    /// What the player sees over the battle.
    public ControlUIModeBase? controlUI;

    /// The on-screen controls; some battles have none.
    public InputGameController? inputControlUI;

    /// Fills the screen for the mode.
    protected abstract void UpdateUI();

    /// Who may not let the game play by itself any more, doesn't.
    protected static void SetAutoStateMode()
    {
        var (hub, mode) = (GameManager.Instance, ModeManager.Instance.CurrentModePlay);
        if (hub.IsActiveAutoMode && hub.IsEnableAutoButton) return;
        hub.SetAutoAttack(mode, false);
        hub.SetAutoSkill(mode, false);
        hub.isActivedAutoNextMap = hub.isActivedAutoRepeat = false;
    }

    public void SetCoolDownInputDash(float seconds) => inputControlUI?.SetCoolDownDash(seconds);

    public void SetCoolDownSkill(int index, float seconds) => inputControlUI?.SetCoolDownSkill(index, seconds);

    /// The icons of the buffs that run.
    public virtual void OnOffBonusUI(TypeBonusInMap typeBonus, bool value, bool isEnemy) => controlUI?.OnOffBonusUI(typeBonus, value, isEnemy);

    public void SetEXPPlayer(float share, bool isEnemy) => controlUI?.SetValueEXPProcess(share, isEnemy);

    /// Levels count from 0; players see them from 1.
    public virtual void SetLevelPlayer(int level, bool isEnemy) => controlUI?.SetTextLevel(level + 1, isEnemy);

    /// Shines on a hero who has reached a new level.
    public AnimatorEffect? a_levelUp;

    public virtual void OnLevelUp()
    {
        if (mController == null) return;
        SetLevelPlayer(mController.Level.Lv, mController.isEnemy);
        a_levelUp?.Play(mController.transformPosAnim.ScenePlace);
    }

    /// The hero has entered another zone.
    public void SetCheckPointPlayer(int indexPoint) => (controlUI as ControlUIPVE)?.controlCheckPoint.SetPoint(indexPoint);

    /// The arrow that sends the hero on.
    public void SetGoNext(bool value)
    {
        if (controlUI is ControlUIPVE screen) screen.goNext.On = value;
    }

    public void SetEventCoin(int eventCoin) => controlUI?.SetEventCoin(eventCoin);
}
