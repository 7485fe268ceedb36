/*
 * Shows the steps of `LongNight.Spending` and redraws them whenever money is spent; each redraw
 * posts `UpdateNotiEventNoel`, on which the window sets its dots again.
 */
namespace Game;

/// <summary>Presents for money spent, step by step.</summary>
public sealed class TabAccumulateSpendEvent : BaseTabContent
{
    public UIAccumulateSpend steps = null!;

    public override void Init()
    {
        this.When(EventID.SpendMoney, Refresh);
        steps.Show(LongNight.Spending);
    }

    protected override void OnShown() => steps.LeadKeys();

    public override void Refresh()
    {
        steps.Show(LongNight.Spending);
        this.PostEvent(EventID.UpdateNotiEventNoel);
    }
}
