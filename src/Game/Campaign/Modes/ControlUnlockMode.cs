namespace Game;

/// <summary>The card of a mode: open, or with a word about what opens it. The base class itself is the card of survival.</summary>
public class ControlUnlockMode : Component
{
    /// <summary>The buttons and numbers of the mode, hidden while it is closed.</summary>
    public SceneObject content = null!;

    public Label lbStatus = null!;
    public Picture sprLock = null!;
    public Button? btnPlay;
    public SceneObject? noti;

    /// <summary>Where the keys begin when this mode is chosen.</summary>
    public virtual Button? FirstWay => btnPlay;

    /// <summary>This version doesn't have the mode yet.</summary>
    public bool isCommingSoon;

    protected static ModeManager Modes => ModeManager.Instance;

    public virtual string NotiLevelConditionToUnlock => Localize.Text("noti_level_condition_to_unlock_suvirval");
    public virtual int levelRequire => Modes.RequireLevelToUnlockSurvival;
    public virtual DataUnlock dataUnlock => Modes.dataUnlockSurvival;
    public virtual bool PassedRequireLeve => Modes.CanPlaySurvivalMode;
    public virtual bool PassedRequireStage => Modes.CanUnlockSurvivalMode;

    public string NotiModeCommingSoon => Localize.Text("noti_mode_comming_soon");

    protected bool IsOpen => !isCommingSoon && PassedRequireLeve && PassedRequireStage;

    public void UpdateUnlock()
    {
        UpdateLabelStatus();
        UpdateOthers();
    }

    /// <summary>Names the stage that opens the mode; once it is won, the level that is needed.</summary>
    void UpdateLabelStatus()
    {
        content.On = IsOpen;
        sprLock.Object.On = !IsOpen;
        lbStatus.Object.On = !IsOpen && !isCommingSoon;
        lbStatus.Colour = isCommingSoon ? Colour.White : Tints.Lacking;
        lbStatus.Text = isCommingSoon ? NotiModeCommingSoon
            : !PassedRequireStage ? Localize.Text("pass_stage_unlock_feature", dataUnlock.mapId + 1, dataUnlock.stageRequired + 1)
            : UtilityGame.Format(NotiLevelConditionToUnlock, levelRequire);
    }

    protected virtual void UpdateOthers() => btnPlay?.On = IsOpen;

    public void SetNoti(bool isNoti) => noti?.On = isNoti;
}
