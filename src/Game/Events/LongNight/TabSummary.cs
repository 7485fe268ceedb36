namespace Game;

/// <summary>When it is, and the way to its stall.</summary>
public sealed class TabSummary : BaseTabContent
{
    public override bool IsNotification => false;

    public override void Init() { }
    public override void Refresh() { }
}
