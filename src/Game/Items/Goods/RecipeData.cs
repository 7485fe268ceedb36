/*
 * Builds a recipe and its ingredient list from one table row. Name and stats are not stored here:
 * they come from the accessory that idAccessory points to, looked up again at each read.
 */
namespace Game;

/// How an accessory is made. It has the accessory's id.
public sealed class RecipeData : BaseItem
{
    /// What it makes.
    public int idAccessory;
    /// The text key of its description.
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
        // Pieces are joined by '~', so "3:2~5:1" gives two entries: material 3 twice and material
        // 5 once.
        materialsRequired = row.Read("materialsRequired", cell => cell.Trim().Split('~').Select(piece => new MaterialRequiredData(piece)).ToList());
        _priceSell = Gold(row.Int("sellGold"));
    }

    AccessoryData Accessory => AccessoriesHelper.GetAccessoryData(idAccessory);

    /// Below 0 it stands for any recipe.
    public override string NameLocalize
    {
        // The id is tested first, so a recipe below 0 gets its name without an accessory being
        // looked up.
        get => (id < 0 ? "" : Accessory.NameLocalize + " ") + Localize.GetLocalizedString("recipe");
        set => _name = value;
    }

    public override string GetStat(int level) => Accessory.GetStat(level);
}

public sealed class MaterialRequiredData
{
    public int idMat, count;

    public MaterialRequiredData() { }

    /// material:count
    public MaterialRequiredData(string text)
    {
        // Number() moves on through the text, so the material must be read before the count.
        var fields = new TextFields(text.Trim());
        (idMat, count) = (fields.Number(), fields.Number());
    }
}
