namespace Game;

/// <summary>Begins the battle of a scene that serves several kinds of it.</summary>
public abstract class ModeChoice : Component
{
    public ControlUIPVP controlUIPVP = null!;
    public InputGameController inputControlUI = null!;
    public ControlUIReadyFight controlUIReadyFight = null!;

    /// <summary>Of the manager that the current mode asks for; nothing for modes of other scenes.</summary>
    protected abstract SceneObject? Template { get; }

    // The map and the camera have to be there.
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

/// <summary>Arena or ladder.</summary>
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

/// <summary>Fights that both heroes fight by themselves.</summary>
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
