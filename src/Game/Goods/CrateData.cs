using System.Globalization;

namespace Game;

/// <summary>A chest that is opened with gems, with a key, or now and then for nothing.</summary>
public sealed class CrateData
{
    /// <summary>Opened with keys only, at Christmas.</summary>
    public const int Christmas = 3;

    /// <summary>So many can be opened at once.</summary>
    public const int Many = 10;

    public int id;
    /// <summary>Text keys.</summary>
    public string name = "", localize = "";
    /// <summary>Seconds from one free opening to the next; below 1 it is never free.</summary>
    public int freeTime;
    /// <summary>Free openings a day; below 0 there is no limit.</summary>
    public int freePerDay;
    /// <summary>What it may hold when one is opened, and when ten are. The rates are weights.</summary>
    public List<ItemRangeAndRate> rateSingle = [], rateMulti = [];
    /// <summary>In gems. An empty item where gems don't open it.</summary>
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

    static Item Price(string cell) => cell.Contains(':') ? new(cell) : new();
}
