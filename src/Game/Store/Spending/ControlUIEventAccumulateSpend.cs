namespace Game;

/// <summary>The page of the spending rewards.</summary>
public sealed class ControlUIEventAccumulateSpend : ContentUIEvent
{
    public UIAccumulateSpend steps = null!;

    public override void Init() => this.When(EventID.SpendMoney, Refresh);

    protected override void OnShown() => Refresh();

    void Refresh() => steps.Show(SpendLadder.Normal);
}

/// <summary>The card of one step.</summary>
public sealed class ClaimAccumulateSpend : Component
{
    public Label price = null!;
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
        var tier = (TypePremiumUser)ladder.Steps().IndexOf(step) + 1;
        member?.Text = UtilityGame.GetLocalizeMember(tier);
        member?.Colour = Tints.OfName(tier);
        items.GenerateItems(ladder.RewardOf(step));
        btnCanClaim.Object.On = ladder.IsCanReceive(step);
        tick.On = ladder.IsRewarded(step);
    }

    public void ButtonClaim()
    {
        ladder.Receive(data);
        changed();
    }
}
