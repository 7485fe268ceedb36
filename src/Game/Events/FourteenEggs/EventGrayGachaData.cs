/*
 * Holds the tables of the eggs: for each pack a list of prizes, one of prices for turns and one of
 * prices for new nests. FourteenEggs chooses from them by pack.
 */
namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>By pack: the prizes, and what turns and new eggs cost.</summary>
    [EventTable("Eggs", Written = "listEventGrayGacha/packList id=# rate color_id=colorId lock=lockTurn reward_+=bundleRoll")]
    public List<List<EventGrayGachaData>> listEventGrayGacha = [];

    [EventTable("EggTurns", Written = "listEventGrayGachaRoll/packList id price money_price idStoreAndroid")]
    public List<List<BoardPrice>> listEventGrayGachaRoll = [];

    [EventTable("EggNests", Written = "listEventGrayGachaReset/packList id price money_price count idStoreAndroid")]
    public List<List<BoardPrice>> listEventGrayGachaReset = [];
}

public sealed class EventGrayGachaData(TableRow row) : BoardPrize(row)
{
    /// <summary>
    /// Chooses the colour of the shell; ItemSpinGrayGacha holds it within the colours it has.
    /// </summary>
    public readonly int colorId = row.Int("color_id");
}
