namespace Game;

/// <summary>The winter chest.</summary>
public sealed class TabChest : BaseTabContent
{
    public override bool IsNotification => false;

    public override void Init() { }
    public override void Refresh() { }
}
