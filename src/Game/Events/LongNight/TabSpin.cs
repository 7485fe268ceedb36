namespace Game;

/// <summary>The winter wheel.</summary>
public sealed class TabSpin : BaseTabContent
{
    public override bool IsNotification => false;

    public override void Init() { }
    public override void Refresh() { }
}
