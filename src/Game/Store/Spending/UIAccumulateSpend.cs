namespace Game;

/// <summary>The spending rewards: a bar with a present for each step, and a card below each.</summary>
public sealed class UIAccumulateSpend : Component
{
    const float Wiggle = 0.08f, WiggleTime = 0.4f;

    public Label currentMoneyText = null!;
    public Bar progressBar = null!;

    /// <summary>For each step a present on the bar, and its card. More than fit scroll with the bar.</summary>
    public UIAccumulateSpendStep[] accumulateSpendSteps = [];
    public ClaimAccumulateSpend[] claims = [];
    public Grid presents = null!, cards = null!;
    public ScrollArea scroll = null!;

    /// <summary>Shows what is in a present while that is held.</summary>
    public Widget rewardBox = null!;
    public UIShowItemsData rewardItemsView = null!;

    SpendingRewards rewards = null!;

    public void Show(SpendingRewards rewards)
    {
        this.rewards = rewards;
        var (steps, money) = (rewards.Steps(), rewards.Money());
        currentMoneyText.Text = Localize.Text("spent_so_far", steps[0].InItsMoney(money));
        GrowingList.Fill(ref accumulateSpendSteps, steps, (present, step) => present.Show(rewards, step));
        GrowingList.Fill(ref claims, steps, (card, step) => card.Init(rewards, step, Refresh));
        presents.LayOut();
        cards.LayOut();
        Stretch(steps.Count * cards.CellWidth);
        progressBar.Value = rewards.Progress;
    }

    /// <summary>Each step stands in the middle of its part.</summary>
    void Stretch(float length)
    {
        var bar = progressBar.Get<Widget>()!;
        if (bar.Width == length) return;
        progressBar.Value = 0;
        progressBar.Length += length - bar.Width;
        bar.Width = length;
    }

    void Refresh()
    {
        Show(rewards);
        LeadKeys();
    }

    /// <summary>Leads the keys to the first present that can be taken.</summary>
    public void LeadKeys()
    {
        if (Array.Find(claims, static step => step is { Object.On: true, btnCanClaim.Object.On: true }) is not { } first) return;
        scroll.Show(first.Get<Widget>()!);
        Focus.GoTo(first.btnCanClaim);
    }

    protected override void OnHidden() => HideRewardBox();

    /// <summary>Shows the box below the present, as wide as its content needs.</summary>
    public void ShowRewardBox(UIAccumulateSpendStep present)
    {
        const float rim = 16;
        rewardBox.Object.On = true;
        rewardItemsView.GenerateItems(rewards.RewardOf(present.Data));
        rewardBox.Width = rewardItemsView.Icons.Count() * rewardItemsView.itemsGrid.CellWidth + rim;
        var room = Math.Max(0, (scroll.Get<Panel>()!.Width - rewardBox.Width) / 2);
        var (low, high) = present.Get<Widget>()!.BoxIn(Object);
        rewardBox.Object.Place = rewardBox.Object.Place with { X = Math.Clamp((low.X + high.X) / 2, -room, room) };
    }

    public void HideRewardBox() => rewardBox.Object.On = false;

    /// <summary>A present that can be taken is shown in a window first. For others the card below wiggles.</summary>
    public void Open(UIAccumulateSpendStep present)
    {
        var (step, card) = (present.Data, claims[Array.IndexOf(accumulateSpendSteps, present)]);
        if (!rewards.IsCanReceive(step))
        {
            Glide.Punch(card.Object, Wiggle, WiggleTime);
            return;
        }
        HideRewardBox();
        Menu.controlUIAccumulateSpend?.Open(step, card.ButtonClaim);
    }
}
