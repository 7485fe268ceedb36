namespace Game;

/// <summary>What the player has spent in all, and what each step of it brings.</summary>
public sealed class ControlUIEventAccumulateSpend : ContentUIEvent
{
    public Label currentMoneyText = null!;
    public Bar progressBar = null!;

    /// <summary>One for each step.</summary>
    public List<ClaimAccumulateSpend> claims = [];

    static SpendLadder Ladder => SpendLadder.Normal;

    public override void Init() => this.RegisterListener(EventID.SpendMoney, (_, _) => Refresh());

    protected override void OnShown() => Refresh();

    public void Refresh()
    {
        var steps = Ladder.Steps();
        var (first, money) = (steps[0].GetRequireLocaltion(), Ladder.Money());
        currentMoneyText.Text = UtilityGame.SpentSoFar(IAPManager.Instance.ChangeNumberInPriceLocal(steps[0].keyIap, money / first, money));
        progressBar.Value = Ladder.Progress;
        for (var i = 0; i < claims.Count; i++)
        {
            claims[i].Object.On = i < steps.Count;
            if (i < steps.Count) claims[i].Init(Ladder, steps[i], Refresh);
        }
    }
}

/// <summary>One step. It can be taken, was taken, or is still to come.</summary>
public sealed class ClaimAccumulateSpend : Component
{
    public Label price = null!;

    /// <summary>Only the ladder that never ends leads to a tier.</summary>
    public Label? member;

    public UIShowItemsData items = null!;
    public Button btnCanClaim = null!;
    public SceneObject tick = null!;

    SpendLadder ladder = null!;
    AccumulateSpendData data = null!;
    Action changed = null!;

    public void Init(SpendLadder ladder, AccumulateSpendData step, Action changed)
    {
        (this.ladder, data, this.changed) = (ladder, step, changed);
        price.Text = step.RequireStringLocal;
        member?.Text = UtilityGame.GetMemberStringAndColor((TypePremiumUser)ladder.Steps().IndexOf(step) + 1);
        items.GenerateItems(ladder.IsRewarded(step) ? step : step.GetAllReward());
        btnCanClaim.Object.On = ladder.IsCanReceive(step);
        tick.On = ladder.IsRewarded(step);
    }

    public void ButtonClaim()
    {
        ladder.Receive(data);
        changed();
    }
}
