/*
 * Shows the spending steps and lets the player claim them. The page draws them anew when it is
 * shown and whenever money was spent, as that may reach a further step. Each card is filled by
 * Init, which has to run before ButtonClaim.
 */
namespace Game;

/// <summary>The page of the spending rewards.</summary>
public sealed class ControlUIEventAccumulateSpend : ContentUIEvent
{
    public UIAccumulateSpend steps = null!;

    public override void Init() => this.When(EventID.SpendMoney, Refresh);

    protected override void OnShown()
    {
        Refresh();
        steps.LeadKeys();
    }

    void Refresh() => steps.Show(SpendingRewards.Normal);
}

/// <summary>The card of one step.</summary>
public sealed class ClaimAccumulateSpend : Component
{
    public Label price = null!;
    public Label? member;
    public UIShowItemsData items = null!;
    public Button btnCanClaim = null!;
    public SceneObject tick = null!;

    /// <summary>Plays when the present was taken.</summary>
    public Motion animClaim = null!;

    SpendingRewards rewards = null!;
    AccumulateSpendData data = null!;
    Action changed = null!;

    public void Init(SpendingRewards rewards, AccumulateSpendData step, Action changed)
    {
        (this.rewards, data, this.changed) = (rewards, step, changed);
        price.Text = step.RequireStringLocal;
        // The first step has index 0 and gives tier 1, as GetAccumulateSpentLevel counts with one
        // step reached.
        var tier = (TypePremiumUser)rewards.Steps().IndexOf(step) + 1;
        member?.Text = UtilityGame.GetLocalizeMember(tier);
        member?.Colour = Tints.OfName(tier);
        // A step not yet taken shows the replacement for things already owned.
        items.GenerateItems(rewards.RewardOf(step));
        btnCanClaim.Object.On = rewards.IsCanReceive(step);
        tick.On = rewards.IsRewarded(step);
    }

    void Shine() => animClaim.Play("Flash");

    public void ButtonClaim()
    {
        const float back = 0.3f;
        // What was in it covers the card until he has seen it.
        rewards.Receive(data, () => After(back, Shine, real: true));
        // Runs at once, without waiting for the flash, and even if Receive gave nothing.
        changed();
    }
}
