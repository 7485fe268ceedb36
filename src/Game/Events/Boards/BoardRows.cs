namespace Game;

/// <summary>A prize that a board holds once.</summary>
public class BoardPrize(TableRow row) : EventRow(row, row.Int("id"))
{
    /// <summary>Its weight among those that are left.</summary>
    public readonly float rate = row.Float("rate");

    /// <summary>The first turns of a board, so many, can't bring it.</summary>
    public readonly int lockTurn = row.Int("lock", missing: 0);
}

public sealed class EventGrayGachaData(TableRow row) : BoardPrize(row)
{
    public readonly int colorId = row.Int("color_id");
}

/// <summary>What a turn costs, or a new board.</summary>
public sealed class BoardPrice(TableRow row)
{
    public readonly int id = row.Int("id");

    /// <summary>Nothing where money is asked for.</summary>
    public readonly Item price = row.Text("price") == "" ? new() : row.Read("price", static cell => new Item(cell));

    /// <summary>In US dollars.</summary>
    public readonly float money_price = row.Float("money_price", missing: 0);

    public readonly string StoreID = row.Text("idStoreAndroid", missing: "");

    /// <summary>So many new boards cost this.</summary>
    public readonly int count = row.Int("count", missing: 1);
}

/// <summary>For more turns than its id on one board.</summary>
public sealed class EventSpecialAccumulateData(TableRow row) : EventRow(row, row.Int("id"));

/// <summary>Coins for the boards.</summary>
public sealed class EventGrayGachaDataShop(TableRow row) : BagOffer(row, row.Read("reward", static cell => new Item(cell)), "money_price")
{
    protected override string Source => ItemSources.EventAmazing;

    /// <summary>Back to the board: whoever presses on buys no second pack.</summary>
    protected override void Bought(ItemGroup goods)
    {
        Scenes.Find<ControlUIEventGrayGachaShop>()?.Close();
        PopupManager.Instance.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            goods, UtilityGame.GetLocalizeFromType(reward), UtilityGame.NotificationRecieved, isKeepParent: true, isShowSkinOfAllHero: true));
    }
}
