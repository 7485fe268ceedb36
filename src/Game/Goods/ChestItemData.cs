namespace Game;

/// <summary>A chest that lies in the bag.</summary>
public sealed partial class ChestItemData : BaseItem
{
    public ChestItemData() { }

    public ChestItemData(TableRow row) : base(row) { }

    /// <summary>Its table names it by a text key.</summary>
    public override string NameLocalize
    {
        get => Localize.Text(_name);
        set => _name = value;
    }
}

/// <summary>Opens the crate of its id.</summary>
public sealed partial class KeyItemData : BaseItem
{
    public KeyItemData() { }

    public KeyItemData(TableRow row) : base(row, "spriteName") { }
}
