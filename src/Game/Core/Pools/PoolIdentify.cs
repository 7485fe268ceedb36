namespace Game;

/// Tells a copy which pool it came from.
public sealed class PoolIdentify : Component
{
    public Pool pool = null!;
    internal bool Stored;
}
