namespace Game;

/// <summary>What a tab shows.</summary>
public abstract class BaseTabContent : Component
{
    protected override void OnCreated() => Init();

    /// <summary>Its tab has a dot.</summary>
    public virtual bool IsNotification => false;

    public abstract void Init();
    public virtual void Refresh() { }
}
