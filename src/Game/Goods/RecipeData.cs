/*
 * Turns a table row into a recipe: what it makes, what it costs in gold and souls, and which
 * materials it takes. Name and stats aren't kept here; each read looks up the accessory through
 * idAccessory, so that id must be set before either is asked for.
 */
namespace Game;

/// <summary>How an accessory is made. It has the accessory's id.</summary>
public sealed partial class RecipeData : BaseItem
{
    /// <summary>What it makes.</summary>
    public int idAccessory;
    /// <summary>The text key of its description.</summary>
    public string description = "";
    public int craftPriceGold, craftPriceSoul;
    public List<MaterialRequiredData> materialsRequired = [];

    public RecipeData() { }

    public RecipeData(TableRow row) : base(row)
    {
        idAccessory = row.Int("idAccessory");
        description = localize;
        craftPriceGold = row.Int("craftPriceGold");
        craftPriceSoul = row.Int("craftPriceSoul");
        materialsRequired = row.Read("materialsRequired", Materials);
        _priceSell = Gold(row.Int("sellGold"));
    }

    /// <summary>
    /// A cell 3:2~7:1 gives two entries: two of material 3 and one of material 7.
    /// </summary>
    static List<MaterialRequiredData> Materials(string cell) =>
        [.. cell.Trim().Split('~').Select(piece => new MaterialRequiredData(piece))];

    AccessoryData Accessory => AccessoriesHelper.GetAccessoryData(idAccessory);

    public override string NameLocalize
    {
        get => Localize.Text("recipe_of", Accessory.NameLocalize);
        set => _name = value;
    }

    public override string GetStat(int level) => Accessory.GetStat(level);
}

public sealed class MaterialRequiredData
{
    public int idMat, count;

    public MaterialRequiredData() { }

    /// <summary>material:count</summary>
    public MaterialRequiredData(string text)
    {
        // The tuple is evaluated from left to right, so the first number read is the material.
        var fields = new TextFields(text.Trim());
        (idMat, count) = (fields.Number(), fields.Number());
    }
}
