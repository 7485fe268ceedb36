namespace Game;

/// <summary>Lets the player choose one of the two wheels.</summary>
public sealed class ControlUILuckyPrize : AnimatorPanel
{
    /// <summary>The player's coins for each wheel. A dot marks one that he can turn.</summary>
    public readonly Label[] coins = new Label[2];
    public readonly SceneObject[] dots = new SceneObject[2];

    /// <summary>What ten turns cost.</summary>
    public readonly Label[] textPrizes = new Label[2];

    protected override void OnOpen()
    {
        foreach (var wheel in All)
        {
            coins[(int)wheel.Kind].Text = UtilityGame.ConvertKMT(wheel.Coins);
            dots[(int)wheel.Kind].On = wheel.Coins > 0;
            textPrizes[(int)wheel.Kind].Text = $"x{LuckyWheel.Price(isMulti: true)}";
        }
    }

    static IEnumerable<LuckyWheel> All => Enum.GetValues<TypeLuckyPrize>().Select(static kind => new LuckyWheel(kind));

    public void OnClickPeasantRraw() => ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Peasant);
    public void OnClickRoyalDraw() => ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);

    /// <summary>The player has a coin for one of the wheels.</summary>
    [Dot(TypeWindowInMainMenu.LuckyPrize)]
    static bool CanTurn() => All.Any(static wheel => wheel.Coins > 0);
}
