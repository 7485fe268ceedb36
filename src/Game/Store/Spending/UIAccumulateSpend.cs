namespace Game;

/// <summary>The spending rewards: a bar with a present for each step, and a card below each.</summary>
public sealed class UIAccumulateSpend : Component
{
    const float Wiggle = 0.08f, WiggleTime = 0.4f;

    public Label currentMoneyText = null!;
    public Bar progressBar = null!;

    /// <summary>A present for each step.</summary>
    public List<UIAccumulateSpendStep> accumulateSpendSteps = [];
    public List<ClaimAccumulateSpend> claims = [];

    /// <summary>Shows what is in a present while that is held.</summary>
    public Widget rewardBox = null!;
    public UIShowItemsData rewardItemsView = null!;

    SpendingRewards rewards = null!;

    public void Show(SpendingRewards rewards)
    {
        this.rewards = rewards;
        var (steps, money) = (rewards.Steps(), rewards.Money());
        currentMoneyText.Text = Localize.Text("spent_so_far", steps[0].InItsMoney(money));
        progressBar.Value = rewards.Progress;
        for (var i = 0; i < claims.Count; i++)
        {
            accumulateSpendSteps[i].Object.On = claims[i].Object.On = i < steps.Count;
            if (i >= steps.Count) continue;
            accumulateSpendSteps[i].Show(rewards, steps[i]);
            claims[i].Init(rewards, steps[i], Refresh);
        }
    }

    void Refresh()
    {
        Show(rewards);
        LeadKeys();
    }

    /// <summary>Leads the keys to the first present that can be taken.</summary>
    public void LeadKeys()
    {
        if (claims.Find(static step => step.btnCanClaim.Object.On) is { } first) Focus.GoTo(first.btnCanClaim);
    }

    protected override void OnHidden() => HideRewardBox();

    /// <summary>Shows the box below the present, as wide as its content needs.</summary>
    public void ShowRewardBox(UIAccumulateSpendStep present)
    {
        const float rim = 16;
        rewardBox.Object.On = true;
        rewardItemsView.GenerateItems(rewards.RewardOf(present.Data));
        rewardBox.Width = rewardItemsView.Icons.Count() * rewardItemsView.itemsGrid.CellWidth + rim;
        var room = Math.Max(0, (progressBar.Length - rewardBox.Width) / 2);
        rewardBox.Object.Place = rewardBox.Object.Place with { X = Math.Clamp(present.Object.Place.X, -room, room) };
    }

    public void HideRewardBox() => rewardBox.Object.On = false;

    /// <summary>A present that can be taken is shown in a window first. For others the card below wiggles.</summary>
    public void Open(UIAccumulateSpendStep present)
    {
        var (step, card) = (present.Data, claims[accumulateSpendSteps.IndexOf(present)]);
        if (!rewards.IsCanReceive(step))
        {
            Glide.Punch(card.Object, Wiggle, WiggleTime);
            return;
        }
        HideRewardBox();
        Menu.controlUIAccumulateSpend?.Open(step, card.ButtonClaim);
    }
}
