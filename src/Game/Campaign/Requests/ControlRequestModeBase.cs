namespace Game;

/// <summary>The request for a mode beside the campaign, with what the hero may take along.</summary>
public abstract class ControlRequestModeBase : ControlRequestMapBase
{
    public BoxPowerUp boxPowerUp = null!;

    /// <summary>Leads back.</summary>
    public Button close = null!;

    /// <summary>The power-ups were shown since `ClickStart`, so the player's choice stays.</summary>
    bool isPicked;

    protected abstract TypeMode Mode { get; }

    protected override void OnCreated() => boxPowerUp.onLackResource = () => LackResource();

    /// <summary>The player comes from the menu and picks power-ups anew. On the way back from another window his choice stays.</summary>
    public void ClickStart() => isPicked = false;

    protected override void OnOpen()
    {
        // Each mode has power-ups of its own.
        ModeManager.Instance.CurrentModePlay = Mode;
        SetInfoPowerUp();
    }

    protected bool Start(Func<bool[], bool> begin)
    {
        if (isClickedStart || !begin(boxPowerUp.GetListPowerUp())) return false;
        ShowStart();
        return true;
    }

    void SetInfoPowerUp()
    {
        var campaign = MapLevelManager.Instance;
        var progress = campaign.mapProcessing * UtilityGame.MAX_STAGE_IN_MAP + campaign.stageProcessing;
        if (isPicked) boxPowerUp.Refresh(progress);
        else boxPowerUp.UpdateInfoListPowerUp(progress);
        isPicked = true;
    }
}
