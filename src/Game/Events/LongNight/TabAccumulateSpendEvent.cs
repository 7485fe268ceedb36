namespace Game;

/// <summary>Steps of money spent, each with a present.</summary>
public sealed class TabAccumulateSpendEvent : BaseTabContent
{
    /// <summary>So many at most.</summary>
    public const int Steps = 6;

    public Label currentMoneyText = null!;
    public Bar progressBar = null!;

    /// <summary>One for each step.</summary>
    public List<ClaimAccumulateSpend> allSpendStep = [];

    static SpendLadder Ladder => LongNight.Ladder;

    public override bool IsNotification => false;

    public override void Init()
    {
        this.RegisterListener(EventID.SpendMoney, (_, _) => Refresh());
        Refresh();
    }

    public override void Refresh()
    {
        var steps = Ladder.Steps();
        var money = Ladder.Money();
        if (steps is [var first, ..])
            currentMoneyText.Text = UtilityGame.SpentSoFar(
                IAPManager.Instance.ChangeNumberInPriceLocal(first.keyIap, money / first.GetRequireLocaltion(), money));
        progressBar.Value = Ladder.Progress;
        foreach (var (place, view) in allSpendStep.Index())
        {
            view.Object.On = place < steps.Count;
            if (view.Object.On) view.Init(Ladder, steps[place], Refresh);
        }
        this.PostEvent(EventID.UpdateNotiEventNoel);
    }
}
