/*
 * Describes goods by kind, id and amount, for rewards, prices, costs and drops alike. An Item is
 * made from its parts, from another Item or from text; the text constructors all end in Read,
 * which subclasses can call too.
 */
namespace Game;

public class ItemBase
{
    public TypeResources type;
    public int id;
}

/// <summary>A reward, price, cost or drop.</summary>
[Short("t=type i=id v=value")]
public class Item : ItemBase, IComparable<Item>
{
    public int value;

    /// <summary>
    /// An id of -1 marks an item that names nothing yet.
    /// </summary>
    public Item() => id = -1;

    public Item(TypeResourcesValue currency, int value) : this(TypeResources.Resources, (int)currency, value) { }

    public Item(TypeResources type, int id, int value) => (this.type, this.id, this.value) = (type, id, value);

    /// <summary>
    /// Copying null gives the same as the empty constructor, id -1 and value 0.
    /// </summary>
    public Item(Item? other) : this()
    {
        if (other != null) (type, id, value) = (other.type, other.id, other.value);
    }

    /// <summary>kind:id:amount. Currencies go by name or number.</summary>
    public Item(string itemData) : this(new TextFields(itemData)) { }

    protected Item(TextFields fields) => Read(ref fields);

    /// <summary>
    /// Fields are taken in order, and the type must come first because it decides whether the id
    /// may be a name.
    /// </summary>
    protected void Read(ref TextFields fields)
    {
        type = fields.Name<TypeResources>();
        id = type == TypeResources.Resources ? fields.NumberOrName<TypeResourcesValue>() : fields.Number();
        value = fields.Number();
    }

    /// <summary>Currencies first, then by kind, id and amount.</summary>
    public int CompareTo(Item? other) =>
        other == null ? 1
        : IsCurrency != other.IsCurrency ? (IsCurrency ? -1 : 1)
        : (type, id, value).CompareTo((other.type, other.id, other.value));

    bool IsCurrency => type == TypeResources.Resources;

    public override string ToString() => $"{type}_{id}_{value}";
}
