namespace Game;

/// <summary>A `ValueObject` as backups keep it.</summary>
public sealed class ShortValueObject
{
    public int i, v;

    ShortValueObject() { }

    public ShortValueObject(ValueObject full) => (i, v) = (full.id, full.value);
}
