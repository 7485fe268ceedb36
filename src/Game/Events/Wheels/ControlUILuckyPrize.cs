namespace Game;

/// <summary>Both wheels side by side: which one?</summary>
public sealed class ControlUILuckyPrize : AnimatorPanel
{
    /// <summary>The player's coins for each of them.</summary>
    public Label coinsPeasant = null!, coinsRoyal = null!;

    protected override void OnOpen()
    {
        coinsPeasant.Text = UtilityGame.ConvertKMT(new LuckyWheel(TypeLuckyPrize.Peasant).Coins);
        coinsRoyal.Text = UtilityGame.ConvertKMT(new LuckyWheel(TypeLuckyPrize.Royal).Coins);
    }

    public void OnClickPeasantRraw() => ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Peasant);
    public void OnClickRoyalDraw() => ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);

    /// <summary>He has a coin to turn one of them.</summary>
    [Dot(TypeWindowInMainMenu.LuckyPrize)]
    static bool CanTurn() => Enum.GetValues<TypeLuckyPrize>().Any(static wheel => new LuckyWheel(wheel).Coins > 0);
}
