namespace Game;

/// <summary>What the battle's screen shows of the fighters.</summary>
public partial class ManagerModeBase
{
    /// <summary>What the player sees over the battle.</summary>
    public ControlUIModeBase? controlUI;

    /// <summary>The on-screen controls; some battles have none.</summary>
    public InputGameController? inputControlUI;

    /// <summary>Fills the screen for the mode.</summary>
    protected abstract void UpdateUI();

    /// <summary>Switches automatic play off for players who may not use it any more.</summary>
    protected static void SetAutoStateMode()
    {
        var (hub, mode) = (Hub, ModeManager.Instance.CurrentModePlay);
        if (hub.IsActiveAutoMode && hub.IsEnableAutoButton) return;
        hub.SetAutoAttack(mode, false);
        hub.SetAutoSkill(mode, false);
        hub.isActivedAutoNextMap = hub.isActivedAutoRepeat = false;
    }

    public void SetCoolDownInputDash(float seconds) => inputControlUI?.SetCoolDownDash(seconds);

    public void SetCoolDownSkill(int index, float seconds) => inputControlUI?.SetCoolDownSkill(index, seconds);

    /// <summary>The icons of the buffs that run.</summary>
    public virtual void OnOffBonusUI(TypeBonusInMap typeBonus, bool value, bool isEnemy) =>
        controlUI?.OnOffBonusUI(typeBonus, value, isEnemy);

    public void SetEXPPlayer(float share, bool isEnemy) => controlUI?.SetValueEXPProcess(share, isEnemy);

    /// <summary>Levels count from 0; players see them from 1.</summary>
    public virtual void SetLevelPlayer(int level, bool isEnemy) => controlUI?.SetTextLevel(level + 1, isEnemy);

    /// <summary>Shines on a hero who has reached a new level.</summary>
    public AnimatorEffect? a_levelUp;

    public virtual void OnLevelUp()
    {
        if (mController == null) return;
        SetLevelPlayer(mController.Level.Lv, mController.isEnemy);
        a_levelUp?.Play(mController.transformPosAnim.ScenePlace);
    }

    /// <summary>The hero has entered another zone.</summary>
    public void SetCheckPointPlayer(int indexPoint) => (controlUI as ControlUIPVE)?.controlCheckPoint.SetPoint(indexPoint);

    /// <summary>The arrow that sends the hero on.</summary>
    public void SetGoNext(bool value)
    {
        if (controlUI is ControlUIPVE screen) Reveal.Switch(screen.goNext, value);
    }

    public void SetEventCoin(int eventCoin) => controlUI?.SetEventCoin(eventCoin);
}
