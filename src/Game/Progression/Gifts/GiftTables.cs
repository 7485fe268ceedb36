namespace Game;

/// <summary>The daily gifts, a row a day. After the last one they begin anew.</summary>
[Table("Data/ItemDailyData")]
public sealed class DataItemDaily : ITable
{
    public List<ItemDaily> listItemDaily = [];

    void ITable.Load(TableTexts texts) => listItemDaily = CSVReader.ReadRows(texts.Main, row => new ItemDaily(row));
}

public sealed class ItemDaily(TableRow row)
{
    public int day = row.Int("day");
    public Item reward = row.Read("item", text => new Item(text));

    /// <summary>The gift as this player gets it: some members get more.</summary>
    public Item Given => ObjectDataManager.Instance.MyPremium.DailyGift(reward);

    /// <summary>How many times as much this player gets.</summary>
    public int Ratio => reward.value > 0 ? Given.value / reward.value : 1;

    /// <summary>Shown large, as something to look forward to.</summary>
    public bool isSpecial = row.Bool("isSpecial");
}

/// <summary>The gifts for staying, in their order. They begin anew each day.</summary>
[Table("Data/OnlineGiftData")]
public sealed class DataOnlineGifts : ITable
{
    public List<DataOnlineGift> listDataOnlineGift = [];

    void ITable.Load(TableTexts texts) => listDataOnlineGift = CSVReader.ReadRows(texts.Main, row => new DataOnlineGift(row));
}

public sealed class DataOnlineGift(TableRow row)
{
    const int Faster = 100;

    public int id = row.Int("id");

    /// <summary>The chest item on the card. Its content is drawn when the player takes it.</summary>
    public Item reward = row.Read("reward_0", text => new Item(text));

    readonly int timeRequired = row.Int("timeRequired");

    /// <summary>Seconds of play since the gift before.</summary>
    public int TimeRequired => Hub.isTest ? timeRequired / Faster : timeRequired;
}

/// <summary>The gifts for a new player, in their order.</summary>
[Table("Data/NewPlayGiftData")]
public sealed class DataNewPlayGift : ITable
{
    public List<NewPlayGiftData> newPlayGiftData = [];

    void ITable.Load(TableTexts texts) => newPlayGiftData = CSVReader.ReadRows(texts.Main, row => new NewPlayGiftData(row));
}

public sealed class NewPlayGiftData(TableRow row)
{
    /// <summary>The jewel that all of them together make.</summary>
    public int idAccessorySpecial = row.Int("idAccess");
    public string spriteIconName = row.Text("spriteName");
    public List<Item> rewards = AccessoriesHelper.GetListItemFromDictionary("new Player Gift", row, "reward_");

    /// <summary>Seconds since the gift before.</summary>
    public float timeRequired = row.Float("timeRequired");
}

/// <summary>The gifts for coming back, from the shortest absence to the longest.</summary>
[Table("Data/NotificationData")]
public sealed class DataNotification : ITable
{
    public List<RetensionGiftData> listNotificationData = [];

    void ITable.Load(TableTexts texts) => listNotificationData = CSVReader.ReadRows(texts.Main, row => new RetensionGiftData(row));
}

public sealed class RetensionGiftData(TableRow row)
{
    public int id = row.Int("id");

    /// <summary>After how many days away.</summary>
    public int days = row.Read("conditions", text => new TextFields(text["days:".Length..]).Number());
    public List<Item> rewards = AccessoriesHelper.GetListItemFromDictionary("Retension Gift", row, "reward_");
}
