namespace Game;

/// <summary>The result of a fight against a puppet: its reward, or another try.</summary>
public sealed class ControlUIWinLoseRaidBotEvent : VersusResult
{
    const float OutOfReach = 85 / 255f;

    /// <summary>The reward of the puppet, and the same once the player has it.</summary>
    public UIShowItemsData uIShowItemsData = null!, uIShowItemsDataClaim = null!;

    /// <summary>Pale until the player has won the reward.</summary>
    public Widget spriteParentReward = null!;

    public Button buttonClaim = null!, buttonRetry = null!;
    public Label labelRetry = null!;
    public UIAniamtionOnOff panelReward = new();

    public override void UpdateUI(DataWinLose data)
    {
        var isWin = ((DataWinLoseRaidBot)data).isWin;
        Show(isWin);
        ShowHero(isWin);
        var puppet = PuppetShow.Last;
        buttonClaim.Object.On = puppet != null && PuppetShow.CanClaim(puppet);
        labelRetry.Text = ReplayFor(puppet?.stamina ?? 0);
        uIShowItemsData.GenerateItems(puppet?.rewardItems ?? new());
        spriteParentReward.Alpha = isWin ? 1 : OutOfReach;
    }

    public void Retry()
    {
        if (!Fight.isLockChange && PuppetShow.Last is { } puppet) PuppetShow.Pay(puppet, Fight.ReplayGame);
    }

    public void Claim()
    {
        if (PuppetShow.Last is not { } puppet || PuppetShow.Claim(puppet) is not { } gift) return;
        panel.Close();
        panelReward.Open(null);
        uIShowItemsDataClaim.GenerateItems(gift);
    }

    static string ReplayFor(int stamina) => $"{Localize.Text("replay")}  {Currencies.Amount(TypeResourcesValue.Stamina, stamina)}";
}
