namespace Game;

/// <summary>Packs that come for a while, and again after a pause.</summary>
[Table("Data/LimitedOfferData")]
public sealed class DataLimitedOffer : ITable
{
    public List<LimitedOfferPackData> listLimitedOfferData = [];

    /// <summary>The lines of a pack stand together; the first one has its rules.</summary>
    void ITable.Load(TableTexts texts) => listLimitedOfferData =
    [
        .. CSVHelper.getListGroupCSV(CSVReader.Read(texts.Main), "idPack").Select(static rows => new LimitedOfferPackData(rows)),
    ];
}

public sealed class LimitedOfferPackData
{
    /// <summary>Packs from this id on are first offered after a lost battle.</summary>
    public const int FirstAfterBattle = 9;

    public readonly int id;
    public readonly List<LimitedOfferData> listBundle;

    /// <summary>How many seconds the pack stays, and how long the pause after it is. Without a pause it comes only once.</summary>
    public readonly int duration, timeRepeat;

    /// <summary>Seconds after the player's first start.</summary>
    public readonly int timeRequired;

    public readonly int levelRequired;

    /// <summary>After so many purchases the pack doesn't come again; 0 is no limit.</summary>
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

    /// <summary>The player has nothing of it yet, and can use all of it: a costume for a hero whom he lacks isn't offered.</summary>
    public bool IsForHim => !listBundle.Exists(static offer => offer.IsOwned || offer.rewardData.allItem.Exists(GameManager.FitsNobody));

    public bool IsInReach(DateTime end) => listBundle.Exists(offer => !offer.IsBought && offer.IsInReach(end));

    /// <summary>
    /// The stage that must be open, or that was lost for a pack after a battle. Nothing when there is none.
    /// In the table the last two digits count from 0 for packs after a battle, and from 1 for all others.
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
    protected override string SaysSaving => "percent_off";

    /// <summary>Says for whom a costume is.</summary>
    public override string Description =>
        rewardData.allItem is [{ type: TypeResources.Skin } costume] ? ItemInfo.SayingOf(costume) : "";

    public override bool IsBought => Account.limitedOffer.listBought.Contains(id);

    protected override void Bought()
    {
        Account.limitedOffer.BuyComplete(pack, id);
        PopupManager.Instance.PostEvent(EventID.BuyLimitedOfferSuccess, this);
    }
}
