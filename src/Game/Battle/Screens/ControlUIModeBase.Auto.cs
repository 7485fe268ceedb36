/*
 * Keeps the automatic play of a battle in step between the flags in Hub, the hero's autoController
 * and the two groups of icons. Attack and skill are stored by play mode, next map and repeat
 * without one. A click reads the stored flag and passes its opposite to the setter, which stores
 * it and, for attack and skill, tells the hero. CheckAuto carries the stored choice to the hero
 * before the icons are checked.
 */
namespace Game;

/// <summary>Battles that play by themselves.</summary>
public abstract partial class ControlUIModeBase
{
    /// <summary>During the fight, and in its pause for those who have no mouse.</summary>
    public ControlUIAuto? autoIcons, autoSetting;

    /// <summary>How long the game may still play by itself; nothing for those who may always.</summary>
    public Label? timeAutoRemaining;

    static TypeMode Mode => ModeManager.Instance.CurrentModePlay;

    public void CheckAuto()
    {
        // Without these icons the stored choice doesn't reach the hero either.
        if (autoIcons == null) return;
        SetAuto();
        autoIcons.CheckActiveAuto();
        autoSetting?.CheckActiveAuto();
    }

    /// <summary>Lets the hero fight as it was chosen last.</summary>
    public void SetAuto()
    {
        // Hub gets back the value just read; what counts is that the hero's controller hears it.
        SetAutoAttack(Hub.IsActivedAutoAttack(Mode));
        SetAutoSkill(Hub.IsActivedAutoSkill(Mode));
    }

    public virtual void SetAutoAttack(bool active)
    {
        Hub.SetAutoAttack(Mode, active);
        Battle.mController?.autoController.ActiveAutoAttack(active);
    }

    public virtual void SetAutoSkill(bool active)
    {
        Hub.SetAutoSkill(Mode, active);
        Battle.mController?.autoController.ActiveAutoSkill(active);
    }

    public virtual void SetAutoNextMap(bool active) => Hub.isActivedAutoNextMap = active;
    public virtual void SetAutoRepeat(bool active) => Hub.isActivedAutoRepeat = active;

    public virtual void ClickAutoAttack() => SetAutoAttack(!Hub.IsActivedAutoAttack(Mode));
    public virtual void ClickAutoSkill() => SetAutoSkill(!Hub.IsActivedAutoSkill(Mode));
    public virtual void ClickAutoNextMap() => SetAutoNextMap(!Hub.isActivedAutoNextMap);
    public virtual void ClickAutoRepeat() => SetAutoRepeat(!Hub.isActivedAutoRepeat);

    public virtual void ClickAutoPVP()
    {
        // Attack alone decides for both: with attack on and skill off, both end up off.
        var active = !Hub.IsActivedAutoAttack(Mode);
        SetAutoSkill(active);
        SetAutoAttack(active);
    }

    public void EnableAutoMode()
    {
        if (timeAutoRemaining != null) timeAutoRemaining.Object.Parent!.On = !Hub.isActiveAutoMode;
        if (!Hub.IsEnableAutoButton)
        {
            DisableAutoMode();
            return;
        }
        autoIcons?.ActiveAuto();
        autoSetting?.ActiveAuto();
    }

    public virtual void DisableAutoMode()
    {
        autoIcons?.DeActiveAuto();
        autoSetting?.DeActiveAuto();
    }

    public void ShowAutoRemainingTime(int secondPlayed)
    {
        if (timeAutoRemaining == null) return;
        // Time played beyond the total shows as 0: 650 of 600 seconds gives max(-50, 0).
        var left = Math.Max(Ledger.TotalTimeAuto - secondPlayed, 0);
        timeAutoRemaining.Text = TimeText.Short(left);
    }
}
