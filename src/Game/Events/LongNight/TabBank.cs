namespace Game;

/// <summary>Coins for money spent.</summary>
public sealed class TabBank : BaseTabContent
{
    public override bool IsNotification => false;

    public override void Init() { }
    public override void Refresh() { }
}
