namespace Game;

/// <summary>Begins the right battle in a scene that is used by several modes.</summary>
public abstract class ModeChoice : Component
{
    public ControlUIPVP controlUIPVP = null!;
    public InputGameController inputControlUI = null!;
    public ControlUIReadyFight controlUIReadyFight = null!;

    /// <summary>The template of the battle's manager. Nothing for modes of other scenes.</summary>
    protected abstract SceneObject? Template { get; }

    // Runs after the map and the camera were made.
    [Order(1)]
    protected override void OnCreated()
    {
        if (Template is { } template) SceneObject.Make(template, Object, Connect);
    }

    void Connect(SceneObject made)
    {
        var battle = made.Get<ManagerPVPMode>()!;
        battle.controlUI = controlUIPVP;
        battle.inputControlUI = inputControlUI;
        battle.controlUIReadyFight = controlUIReadyFight;
    }
}

/// <summary>Chooses between arena and ladder.</summary>
public sealed class FightingControlMode : ModeChoice
{
    public SceneObject modePVPTemplate = null!, modeLadderTemplate = null!;

    protected override SceneObject? Template => ModeManager.Instance.CurrentModePlay switch
    {
        TypeMode.PVPMode => modePVPTemplate,
        TypeMode.Ladder => modeLadderTemplate,
        _ => null,
    };
}

/// <summary>Chooses between the fights that the player only watches.</summary>
public sealed class AutoControlMode : ModeChoice
{
    public SceneObject modeDuelTemplate = null!, modeEventRaidTemplate = null!, modeFullTeamBattleTemplate = null!;

    protected override SceneObject? Template => ModeManager.Instance.CurrentModePlay switch
    {
        TypeMode.AutoDuelMode => modeDuelTemplate,
        TypeMode.AutoEventRaid => modeEventRaidTemplate,
        TypeMode.AutoFullTeamBattle => modeFullTeamBattleTemplate,
        _ => null,
    };
}
