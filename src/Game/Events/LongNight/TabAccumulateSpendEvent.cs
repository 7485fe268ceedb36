namespace Game;

/// <summary>Steps of money spent, each with a present.</summary>
public sealed class TabAccumulateSpendEvent : BaseTabContent
{
    public override bool IsNotification => false;

    public override void Init() { }
    public override void Refresh() { }
}
