namespace Game;

/// A chest that lies in the bag.
public sealed class ChestItemData : BaseItem
{
    public ChestItemData() { }

    public ChestItemData(TableRow row) : base(row) { }

    /// Its table names it by a text key.
    public override string NameLocalize
    {
        get => Localize.GetLocalizedString(_name);
        set => _name = value;
    }
}

/// Opens the crate of its id.
public sealed class KeyItemData : BaseItem
{
    public KeyItemData() { }

    public KeyItemData(TableRow row) : base(row, "spriteName") { }
}
