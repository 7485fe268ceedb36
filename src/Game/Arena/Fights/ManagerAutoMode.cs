/*
 * Switches off the player's controls and hands both heroes to their autoControllers, as the base
 * of the watched fights. isStill decides for both: InitOwnHero applies it to the own hero, and the
 * base class's InitEnemy reads it through EnemyPlays.
 */
namespace Game;

/// <summary>Both heroes play by themselves, and the player watches.</summary>
public abstract class ManagerAutoMode : ManagerPVPMode
{
    protected override List<ItemRangeAndRate> GiftsHere => [];

    protected override TypeEventScene Window => TypeEventScene.OpenDuel;

    protected override bool EnemyPlays => !isStill;

    /// <summary>A tester looks at them: whoever comes next stands still, too.</summary>
    bool isStill;

    [TesterCommand("lets the heroes of a team battle stand still, or fight on")]
    static string SetAutoPlayer()
    {
        if (ManagerModeBase.Instance is not ManagerAutoMode battle) return "No heroes fight by themselves here.";
        battle.isStill = !battle.isStill;
        // Reaches the heroes already on the field; those made later take isStill when they are set
        // up.
        battle.mController?.autoController.SetAutoPlayer(!battle.isStill);
        battle.eController?.autoController.SetAutoPlayer(!battle.isStill);
        return battle.isStill ? "They stand still." : "They fight on.";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        inputControlUI?.DisableAllControlButton();
    }

    protected override void InitOwnHero()
    {
        base.InitOwnHero();
        mController?.autoController.SetAutoPlayer(!isStill);
    }

    public override void ReplayGame() => Reload(NameScene.gameplayAutoMode);
}
