using System.Globalization;

namespace Game;

/// A chest that is opened with gems, with a key, or now and then for nothing.
public sealed class CrateData
{
    /// Opened with keys only, at Christmas.
    public const int Christmas = 3;

    /// So many can be opened at once.
    public const int Many = 10;

    public int id;
    /// Text keys.
    public string name = "", localize = "";
    /// Seconds from one free opening to the next; below 1 it is never free.
    public int freeTime;
    /// Free openings a day; below 0 nobody counts them.
    public int freePerDay;
    /// What it may hold when one is opened, and when ten are. The rates are weights.
    public List<ItemRangeAndRate> rateSingle = [], rateMulti = [];
    /// Without a kind where gems don't open it.
    public Item priceSingle = new(), priceMulti = new();

    // Carried for a store that sells chests for money.
    public float moneyPrice;
    public int requiredMember;
    public string idStoreAndroid = "", idStoreIOS = "";

    public CrateData() { }

    public CrateData(TableRow row, IEnumerable<TableRow> drops)
    {
        id = row.Int("id");
        (name, localize) = (row.Text("name"), row.Text("localize"));
        (freeTime, freePerDay) = (row.Int("freeTime"), row.Int("freePerDay"));
        moneyPrice = float.TryParse(row.Text("moneyPrice"), CultureInfo.InvariantCulture, out var money) ? money : 0;
        requiredMember = int.TryParse(row.Text("requiredMember"), CultureInfo.InvariantCulture, out var member) ? member : 0;
        (idStoreAndroid, idStoreIOS) = (row.Text("idStoreAndroid"), row.Text("idStoreIOS"));
        (priceSingle, priceMulti) = (row.Read("priceSingle", Price), row.Read("priceMulti", Price));
        foreach (var drop in drops)
        {
            var range = drop.Read("reward", text => new ItemRange(text));
            rateSingle.Add(new(range, drop.Int("singleRate")));
            rateMulti.Add(new(range, drop.Int("multiRate")));
        }
    }

    public string StoreID => idStoreAndroid;

    static Item Price(string cell) => cell.Contains(':') ? new(cell) : new();
}
