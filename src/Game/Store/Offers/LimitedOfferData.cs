namespace Game;

/// <summary>Packs that come for a while, and again after a pause.</summary>
[Asset]
public sealed class DataLimitedOffer : ITable
{
    public List<LimitedOfferPackData> listLimitedOfferData = [];

    /// <summary>Lines of one pack stand together; the first one tells its rules.</summary>
    void ITable.Load(TableTexts texts) => listLimitedOfferData =
    [
        .. CSVHelper.getListGroupCSV(CSVReader.Read(texts.Main), "idPack").Select(static rows => new LimitedOfferPackData(rows)),
    ];
}

public sealed class LimitedOfferPackData
{
    /// <summary>From this one on they are first offered after a lost battle.</summary>
    public const int FirstAfterBattle = 9;

    public readonly int id;
    public readonly List<LimitedOfferData> listBundle;

    /// <summary>In seconds: how long it stays, and the pause after it; without one it comes only once.</summary>
    public readonly int duration, timeRepeat;

    /// <summary>In seconds, since the player's first day.</summary>
    public readonly int timeRequired;

    public readonly int levelRequired;

    /// <summary>It doesn't come again after so many purchases; 0 is no limit.</summary>
    public readonly int maxBuy;

    readonly int stageRequired;

    public LimitedOfferPackData(List<TableRow> rows)
    {
        var row = rows[0];
        id = row.Int("idPack");
        duration = row.Int("duration");
        timeRepeat = row.Int("timeRepeat");
        stageRequired = row.Int("stageRequired");
        timeRequired = row.Int("timeRequired");
        levelRequired = row.Int("levelRequired");
        maxBuy = row.Int("maxBuy");
        listBundle = [.. rows.Select(row => new LimitedOfferData(row, id))];
    }

    public bool IsAfterBattle => id >= FirstAfterBattle;

    public bool IsOwned => listBundle.Exists(static offer => offer.IsOwned);

    /// <summary>
    /// The stage that it waits for, map and stage from 0; nothing when it waits for none.
    /// Those after a battle have their last two digits from 0, all others from 1.
    /// </summary>
    public (TypeLevelMap Difficulty, int Map, int Stage)? Stage
    {
        get
        {
            if (stageRequired < 1) return null;
            UtilityGame.ParseStageId(stageRequired, out var difficulty, out var map, out var stage);
            return (difficulty, map, IsAfterBattle ? stage + 1 : stage);
        }
    }
}

/// <summary>One thing to buy in a pack.</summary>
public sealed class LimitedOfferData(TableRow row, int pack) : MoneyOffer(row)
{
    protected override string WithoutStore(float dollars) => ObjectDataHelper.GetLocalPrice(dollars);

    protected override string Source => "limited_offer";

    /// <summary>A costume fits only the hero that it was made for.</summary>
    public override string Description =>
        rewardData.allItem is [{ type: TypeResources.Skin, id: var hero }]
            ? Localize.Text("costume_for", ObjectDataManager.Instance.GetHero(hero).Name)
            : "";

    public override bool IsBought => Account.limitedOffer.listBought.Contains(id);

    protected override void Bought()
    {
        Account.limitedOffer.BuyComplete(pack, id);
        PopupManager.Instance.PostEvent(EventID.BuyLimitedOfferSuccess, this);
    }
}
