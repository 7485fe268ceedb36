namespace Game;

/// <summary>The request for a mode beside the campaign, with what the hero may take along.</summary>
public abstract class ControlRequestModeBase : ControlRequestMapBase
{
    public BoxPowerUp boxPowerUp = null!;

    protected override void OnCreated() => boxPowerUp.onLackResource = LackResource;

    protected void SetInfoPowerUp()
    {
        var campaign = MapLevelManager.Instance;
        boxPowerUp.UpdateInfoListPowerUp(campaign.mapProcessing * UtilityGame.MAX_STAGE_IN_MAP + campaign.stageProcessing);
    }
}
