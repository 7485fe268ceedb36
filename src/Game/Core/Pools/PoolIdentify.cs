namespace Game;

/// <summary>Tells a copy which pool it came from.</summary>
public sealed class PoolIdentify : Component
{
    public Pool pool = null!;
    internal bool Stored;
}
