namespace Game;

/// What accessories are made of.
public sealed class MaterialData : BaseItem
{
    public MaterialData() { }

    public MaterialData(TableRow row) : base(row) => _priceSell = Gold(row.Int("sellGold"));
}

/// Saves something when combining fails.
public sealed class CardData : BaseItem
{
    public CardData() { }

    public CardData(TableRow row) : base(row) { }
}

/// Makes combining surer.
public sealed class CrystalData : BaseItem
{
    /// What it adds to the chance.
    public float value;

    public CrystalData() { }

    public CrystalData(TableRow row) : base(row) => value = row.Float("value");
}
