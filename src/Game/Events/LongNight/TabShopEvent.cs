namespace Game;

/// <summary>What the coins buy.</summary>
public sealed class TabShopEvent : BaseTabContent
{
    public override bool IsNotification => false;

    public override void Init() { }
    public override void Refresh() { }
}
