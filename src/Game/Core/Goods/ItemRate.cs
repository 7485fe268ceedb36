namespace Game;

/// <summary>An item with a chance.</summary>
public class ItemRate : Item
{
    public float rate;

    public ItemRate() { }

    public ItemRate(Item item, float rate) : base(item) => this.rate = rate;

    /// <summary>kind:id:amount:rate.</summary>
    public ItemRate(string itemData)
    {
        var fields = new TextFields(itemData);
        Read(ref fields);
        rate = fields.Real();
    }
}

/// <summary>An id with a chance, or with a threshold in a list of rising ones.</summary>
public class RateItem : IComparable<RateItem>
{
    public int idItem;
    public float rate;

    public RateItem() { }

    public RateItem(int id, float rate) => (idItem, this.rate) = (id, rate);

    /// <summary>id:rate.</summary>
    public RateItem(string data)
    {
        var fields = new TextFields(data);
        (idItem, rate) = (fields.Number(), fields.Real());
    }

    public int CompareTo(RateItem? other) => other == null ? 1 : rate.CompareTo(other.rate);
}
