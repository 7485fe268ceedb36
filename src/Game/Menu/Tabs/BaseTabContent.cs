namespace Game;

/// <summary>What a tab shows.</summary>
public abstract class BaseTabContent : Component
{
    protected override void OnCreated() => Init();

    /// <summary>Its tab has a dot.</summary>
    public abstract bool IsNotification { get; }

    public abstract void Init();
    public abstract void Refresh();
}
