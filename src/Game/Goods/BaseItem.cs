namespace Game;

/// <summary>What a window shows of an item: a row of a design table, or a currency.</summary>
public class BaseItem
{
    public int id;
    protected string _name = "";
    /// <summary>The text key of its name; "" when the table gives only a plain name.</summary>
    public string localizeName = "";
    /// <summary>The text key of its description.</summary>
    public string localize = "";
    public string spriteName = "";
    protected Item _priceSell = new();

    public BaseItem() { }

    /// <param name="picture">The column of its picture.</param>
    protected BaseItem(TableRow row, string picture = "sprite_name", string id = "id", string name = "name")
    {
        this.id = row.Int(id);
        NameLocalize = row.Text(name);
        localizeName = row.Text("localizeName", missing: "");
        localize = row.Text("localize", missing: "");
        spriteName = row.Text(picture);
        _priceSell = Gold(LeastWorth);
    }

    /// <summary>What a thing without a price of its own sells for.</summary>
    const int LeastWorth = 100;

    protected static Item Gold(int amount) => new(TypeResources.Resources, (int)TypeResourcesValue.Gold, amount);

    public string Name => _name;

    /// <summary>What selling one of it gives.</summary>
    public Item priceSell => new(_priceSell);

    public virtual string NameLocalize
    {
        get
        {
            var name = localizeName == "" ? "" : Localize.Text(localizeName);
            return name == "" ? _name : name;
        }
        set => _name = value;
    }

    public virtual string GetDescription() => Localize.Text(localize);

    public virtual string GetStat(int level) => "";
}
