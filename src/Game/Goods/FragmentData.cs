/*
 * Bag items that are collected to make an accessory, either a fixed one or any of a rarity. Their
 * names and descriptions are put together at each read from the accessory or rarity they point to,
 * not taken from their own row. The first kind therefore needs the accessory table loaded before
 * it is shown.
 */
namespace Game;

/// <summary>Some of them make a certain accessory.</summary>
public sealed class FragmentAccessoryData : BaseItem
{
    public int idAccessory, fragmentNeed;

    public FragmentAccessoryData() { }

    public FragmentAccessoryData(TableRow row) : base(row)
    {
        (idAccessory, fragmentNeed) = (row.Int("idAccessory"), row.Int("fragmentNeed"));
        // Replaces the 100 gold that the base constructor has just set, so it must stay after it.
        _priceSell = Gold(row.Int("fragmentSellPrice"));
    }

    AccessoryData Accessory => AccessoriesHelper.GetAccessoryData(idAccessory);

    public override string NameLocalize
    {
        get => Localize.Text("fragment_of", Accessory.NameLocalize);
        set => _name = value;
    }

    public override string GetDescription() => UtilityGame.CraftFragmentAccessory(fragmentNeed, Accessory.NameLocalize);

    public override string GetStat(int level) => Accessory.GetStat(level);
}

/// <summary>Some of them make any accessory of a rarity, whose number is their id.</summary>
public sealed class FragmentRarityData : BaseItem
{
    public int fragmentNeed;

    public FragmentRarityData() { }

    public FragmentRarityData(TableRow row) : base(row, "spriteName", "idRarity", "fragmentName")
    {
        fragmentNeed = row.Int("fragmentNeed");
        _priceSell = Gold(row.Int("fragmentSellPrice"));
    }

    string Rarity => UtilityGame.GetLocalizeRarity((RarityType)id);

    public override string NameLocalize
    {
        get => Localize.Text("fragment_of", Rarity);
        // The base constructor calls this with the fragmentName cell. NameLocalize doesn't show
        // that text, but Name does.
        set => _name = value;
    }

    public override string GetDescription() => UtilityGame.CraftFragmentAccessoryRandom(fragmentNeed, Rarity);
}
