using System.Globalization;

namespace Game;

/// <summary>Savings plans: paid once, they pay back gems day by day.</summary>
[Table("Data/InvestmentsData")]
public sealed class DataInvestment : ITable
{
    public List<InvestmentData> listInvestmentData = [];

    void ITable.Load(TableTexts texts) => listInvestmentData = [.. CSVReader.Read(texts.Main).Select(row => new InvestmentData(row))];
}

/// <summary>One price buys either a short plan or a long one.</summary>
public sealed class InvestmentData(TableRow row)
{
    public readonly int id = row.Int("id");
    readonly string name = row.Text("name");

    /// <summary>In US dollars.</summary>
    public readonly float price = row.Float("price");

    /// <summary>The short plan of a week, then the longer one.</summary>
    public readonly InvestmentPackage[] packages = [new(row, "_p1"), new(row, "_p2")];

    public string Name => Localize.Text(NameKey);
    public string NameKey => name.ToLower(CultureInfo.InvariantCulture).Replace(' ', '_');
    public string Icon => $"invesment_icon_{id}";

    /// <summary>What the same money buys in the shop: the pack with the nearest price says how much a dollar brings.</summary>
    public int GemsAtOnce
    {
        get
        {
            var pack = ObjectDataManager.Instance.shopData.listItemShopTabSoul.MinBy(row => Math.Abs(row.price - price))!;
            return (int)Math.Round(pack.reward.value * (double)price / pack.price);
        }
    }

    public InvestmentPackage? Package(int index) => packages.ElementAtOrDefault(index);

    public IEnumerable<Product> Products => packages.Select((_, index) => Product(index));

    public Product Product(int package) =>
        new(packages[package].idStore, () => $"{Name}, {packages[package].Title}", price, static () => new(), "invesment", $"{id}_{package}")
        {
            PaysLater = true,
            Bought = _ => Hub.ReceiveInvestment(id, package),
        };
}

/// <summary>A plan pays `firstDayValue` at once, and then `nextDayValue` on each of `totalDay` days.</summary>
public sealed class InvestmentPackage(TableRow row, string ending)
{
    public readonly int totalDay = row.Int("total_day" + ending);
    public readonly int firstDayValue = row.Int("first_day_value" + ending);
    public readonly int nextDayValue = row.Int("next_day_value" + ending);
    public readonly string idStore = row.Text("androidIdStore" + ending);

    public int TotalValue => firstDayValue + totalDay * nextDayValue;
    public string Title => Localize.Text("savings_days", totalDay);

    /// <summary>What is paid on a day. Day 0 is that of the purchase. 0 when the plan is over.</summary>
    public int GetDayValue(int day) => day == 0 ? firstDayValue : day <= totalDay ? nextDayValue : 0;

    /// <summary>What is still to come after a day.</summary>
    public int GetOtherValue(int day) => Math.Max(totalDay - day, 0) * nextDayValue;
}
