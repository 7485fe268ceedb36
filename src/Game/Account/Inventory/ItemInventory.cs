namespace Game;

/// <summary>One entry of the inventory. The list it lies in tells its kind.</summary>
public abstract class ItemInventory
{
    public TypeResources type;
    /// <summary>The row of its design table, or the currency.</summary>
    public int idItem;

    public abstract long Value { get; }
    public abstract void Add(long number);
    public abstract void Sub(long number);
}

/// <summary>The amount of one currency.</summary>
[Short("tp=type iI=idItem va=value")]
public sealed class ItemResources : ItemInventory
{
    public long value;

    public override long Value => value;
    public override void Add(long number) => value = (long)Int128.Clamp((Int128)value + number, long.MinValue, long.MaxValue);
    public override void Sub(long number) => value = (long)Int128.Clamp((Int128)value - number, 0, long.MaxValue);
}

/// <summary>Something that lies in a bag.</summary>
public abstract partial class ItemAccessories : ItemInventory
{
    /// <summary>Its own number in its bag.</summary>
    public int idOnInventory;
    public int count;
    public int level;

    protected ItemAccessories() { }

    protected ItemAccessories(ItemAccessoriesOld old) =>
        (idOnInventory, idItem, count, level) = (old.idOnInventory, old.idItem, old.count, old.level);

    public abstract bool IsCanStack { get; }
    public override long Value => count;

    /// <summary>A part of a stack, for whoever gives it away.</summary>
    public ItemStack Some(int count) => new() { type = type, idItem = idItem, idOnInventory = idOnInventory, count = count };
}

/// <summary>All that the player has of one item.</summary>
[Short("tp=type io=idOnInventory iI=idItem co=count le=level")]
public sealed class ItemStack : ItemAccessories
{
    public ItemStack() { }
    public ItemStack(ItemAccessoriesOld old) : base(old) { }

    public override bool IsCanStack => true;
    public override void Add(long number) => count = Whole((Int128)count + number);
    public override void Sub(long number) => count = Whole((Int128)count - number);

    static int Whole(Int128 number) => (int)Int128.Clamp(number, int.MinValue, int.MaxValue);
}

/// <summary>A single piece with a level of its own.</summary>
[Short("tp=type io=idOnInventory iI=idItem co=count le=level")]
public sealed class ItemDistinc : ItemAccessories
{
    public ItemDistinc() { }
    public ItemDistinc(ItemAccessoriesOld old) : base(old) { }

    public override bool IsCanStack => false;
    public override void Add(long number) => throw Whole();
    public override void Sub(long number) => throw Whole();

    static NotSupportedException Whole() => new("A single piece comes and goes as a whole.");
}
