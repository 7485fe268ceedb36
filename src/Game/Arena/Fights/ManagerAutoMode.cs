namespace Game;

/// <summary>Both heroes play by themselves, and the player watches.</summary>
public abstract class ManagerAutoMode : ManagerPVPMode
{
    protected override List<ItemRangeAndRate> GiftsHere => [];

    protected override TypeEventScene Window => TypeEventScene.OpenDuel;

    protected override bool EnemyPlays => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        inputControlUI?.DisableAllControlButton();
    }

    protected override void InitOwnHero()
    {
        base.InitOwnHero();
        mController?.autoController.SetAutoPlayer(true);
    }

    public override void ReplayGame() => Reload(NameScene.gameplayAutoMode);
}
