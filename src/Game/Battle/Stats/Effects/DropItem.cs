namespace Game;

/// <summary>A potion falls onto the battlefield in a beat.</summary>
public sealed class DropItem(PlayerController hero) : IItemEffect
{
    /// <summary>Seconds; 0 is never.</summary>
    public float Time;

    void IItemEffect.Begin()
    {
        if (Time > 0) hero.stat.Holder.Every(Time, Time, LoopDropItem);
    }

    static void LoopDropItem() => ManagerModeBase.Instance?.DropReward();
}

/// <summary>Turns materials that monsters drop into the rarest.</summary>
public sealed class DropRateMaterial
{
    const float Most = 0.98f;

    readonly int[] items = [10, 11, 12];

    public bool Enable { get; private set; }

    /// <summary>The chance, 0 to 1.</summary>
    public float Rate
    {
        get;
        set { field = Math.Min(Most, value); Enable = true; }
    }

    /// <summary>Those to look for first, in an order drawn anew.</summary>
    public ReadOnlySpan<int> Items
    {
        get
        {
            var first = RandNumber.Random(0, items.Length);
            (items[0], items[first]) = (items[first], items[0]);
            return items;
        }
    }
}
