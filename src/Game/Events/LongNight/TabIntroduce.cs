namespace Game;

/// <summary>What there is to win.</summary>
public sealed class TabIntroduce : BaseTabContent
{
    public override bool IsNotification => false;

    public override void Init() { }
    public override void Refresh() { }
}
