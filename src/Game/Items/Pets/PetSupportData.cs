using System.Globalization;

namespace Game;

/// <summary>One companion: what it costs, and what it does for its hero.</summary>
public sealed class PetSupportData
{
    const char Separator = '~';

    /// <summary>From 1: 0 is no companion.</summary>
    public int id;
    /// <summary>The key of its name.</summary>
    public string petSupportName = "";
    /// <summary>In dollars; 0 where the store doesn't sell it.</summary>
    public float price;
    /// <summary>In a currency of the game; its id is below 0 where none buys it.</summary>
    public Item cost = new();
    /// <summary>Two keys: its description, and how one comes by it.</summary>
    public string describe = "";
    /// <summary>Factors on the coins and the souls of a battle.</summary>
    public float bonusGoldEndGame = 1, bonusSoulEndGame = 1;
    public List<int> listIdsPropertype = [];
    public string androidIdStore = "", iosIdStore = "";

    public string Describe => describe.Split(Separator)[0];
    public string MoreInfo => describe.Split(Separator) is [_, var more, ..] ? more : "";

    public string NameLocalize => Localize.Text(petSupportName);

    public bool IsOwned => Hub.dataCreatePlayer!.ownedPetSupport.Contains(id);

    /// <summary>Nothing where money doesn't buy it. In test mode the store has those, too, that cost nothing.</summary>
    public Product? Product => androidIdStore == "" || price <= 0 && !Hub.isTest ? null : new(
        androidIdStore, () => NameLocalize, price, Product.Always(new(TypeResources.PetSupport, id, 1)), "shop", "0")
    {
        IsOwned = () => IsOwned,
        Bought = _ =>
        {
            Hub.WelcomeCompanion(id);
            PopupManager.Instance.PostEvent(EventID.BuyPetSupportSuccess);
        },
    };

    /// <summary>The selected hero has it with him.</summary>
    public bool IsActive => Hub.currentDataPlayer?.activePetSupportId == id;

    /// <summary>Who it is, and what it finds.</summary>
    public string Saying => Localize.Text(Describe, Percent(bonusSoulEndGame), Percent(bonusGoldEndGame));

    /// <summary>All that the player reads about it.</summary>
    public string Story => Saying + "\n" + StrStat;

    /// <summary>A line for each of its properties.</summary>
    public string StrStat => string.Join('\n',
        from property in listIdsPropertype.Select(AccessoriesHelper.GetPropertyData)
        where property.localize != ""
        select property.GetStat(0));

    static string Percent(float factor) => MathF.Round((factor - 1) * 100).ToString(CultureInfo.InvariantCulture);

    public override string ToString() => $"{id} {petSupportName} {Describe} {price} {cost}";

    public static PetSupportData Of(TableRow row) => new()
    {
        id = row.Int("id"),
        petSupportName = row.Text("name"),
        price = row.Float("price", missing: 0),
        cost = row.Read("cost", cell => cell == "" ? new Item() : new Item(cell)),
        describe = row.Text("describe"),
        bonusGoldEndGame = Factor(row, "bonusGoldEndGame"),
        bonusSoulEndGame = Factor(row, "bonusSoulEndGame"),
        listIdsPropertype = row.Read("listIdsProperty", Ids),
        androidIdStore = row.Text("androidIdStore"),
        iosIdStore = row.Text("iosIdStore"),
    };

    static List<int> Ids(string cell) => [.. cell.Split(Separator, StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    /// <summary>Nothing, or 0, leaves the amount as it is.</summary>
    static float Factor(TableRow row, string column) => row.Float(column, missing: 0) is > 0 and var factor ? factor : 1;
}
