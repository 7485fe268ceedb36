namespace Game;

/// <summary>What accessories are made of.</summary>
public sealed class MaterialData : BaseItem
{
    public MaterialData() { }

    public MaterialData(TableRow row) : base(row) => _priceSell = Gold(row.Int("sellGold"));

    /// <summary>Its saying, and below it what all of them are for.</summary>
    public override string GetDescription() => $"{base.GetDescription()}\n{Localize.Text("material_use")}";
}

/// <summary>Saves something when combining fails.</summary>
public sealed class CardData : BaseItem
{
    public CardData() { }

    public CardData(TableRow row) : base(row) { }
}

/// <summary>Makes combining surer.</summary>
public sealed class CrystalData : BaseItem
{
    /// <summary>What it adds to the chance.</summary>
    public float value;

    public CrystalData() { }

    public CrystalData(TableRow row) : base(row) => value = row.Float("value");
}
