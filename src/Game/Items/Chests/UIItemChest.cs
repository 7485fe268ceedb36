/*
 * Shows one kind of chest and keeps its buttons in step with the player's keys and the free timer.
 * FillData stores the chest, writes names and prices, then runs StartTimer, which sets isFree, and
 * ShowButtons, which reads it. While the player waits, CountTimeToFree runs once a second and
 * shows the buttons anew when the time is up.
 */
namespace Game;

/// <summary>A kind of chest: the player's keys for it, what it costs, and when it opens for nothing.</summary>
public sealed partial class UIItemChest : Component
{
    public Picture chest = null!, spriteKey = null!, keyForOne = null!, keyForTen = null!;
    public Label nameLabel = null!, keyNumber = null!, singlePriceLabel = null!, multiPricelabel = null!, timeToFree = null!;
    public Button buttonFree = null!, buttonOpenOneByKey = null!, buttonOpenOneByGem = null!;
    public Button buttonOpenMultiByKey = null!, buttonOpenMultiByGem = null!;

    /// <summary>Tells what it may hold.</summary>
    public Button buttonChances = null!;

    /// <summary>
    /// Kept for the life of the card and passed along when a chest is opened; FillData changes the
    /// chest in it.
    /// </summary>
    readonly OpenBoxData dataOpen = new();

    DateTime freeAt;

    public bool isFree { get; private set; }

    CrateData Data => dataOpen.dataChest;

    /// <summary>The one that opens a chest now.</summary>
    public Button SingleButton => isFree ? buttonFree : buttonOpenOneByKey.Object.On ? buttonOpenOneByKey : buttonOpenOneByGem;
    /// <summary>
    /// Relies on ShowButtons having run, as it goes by which button is visible.
    /// </summary>
    Button MultiButton => buttonOpenMultiByKey.Object.On ? buttonOpenMultiByKey : buttonOpenMultiByGem;

    long Keys => Ledger.GetCountItemByIdItem(TypeResources.KeyItem, Data.id);

    public void FillData(CrateData data, DateTime currentTimeServer, bool isEnableFree)
    {
        // Data and Keys read the chest from here, so it is set before anything else.
        dataOpen.dataChest = data;
        chest.Sprite = $"trunk_{data.id}";
        nameLabel.Text = Localize.Text(data.name);
        foreach (var key in new[] { spriteKey, keyForOne, keyForTen }) key.Sprite = AccessoriesHelper.GetKeyItemData(data.id).spriteName;
        keyNumber.Text = $"x{Keys}";
        singlePriceLabel.Get<Price>()!.ShowWithPicture(data.priceSingle.id, data.priceSingle.value);
        multiPricelabel.Get<Price>()!.ShowWithPicture(data.priceMulti.id, data.priceMulti.value);
        StartTimer(currentTimeServer, isEnableFree);
        ShowButtons();
    }

    void ShowButtons()
    {
        var keys = Keys;
        buttonFree.Object.On = isFree;
        Choose(!isFree, buttonOpenOneByKey, buttonOpenOneByGem, Data.priceSingle, keys >= 1);
        // Ten chests are never free, so this pair is shown whether or not a single one is.
        Choose(true, buttonOpenMultiByKey, buttonOpenMultiByGem, Data.priceMulti, keys >= CrateData.Many);
    }

    /// <summary>Shows the button for keys if there are enough, or if gems don't open the chest; otherwise the one for gems.</summary>
    static void Choose(bool shown, Button byKey, Button byGem, Item price, bool hasKeys)
    {
        // Without keys and without a gem price, the key button is shown but switched off. With 3
        // keys, the single chest offers its key button, while ten chests offer gems if they have a
        // price.
        byKey.Object.On = shown && (hasKeys || price.value < 1);
        byGem.Object.On = shown && !byKey.Object.On;
        byKey.On = hasKeys;
    }

    void StartTimer(DateTime now, bool isEnableFree)
    {
        // FillData runs again after each opening; without this, timers would pile up.
        Cancel(CountTimeToFree);
        freeAt = isEnableFree ? OpenedFree(Data.id).DateTime.AddSeconds(Data.freeTime) : now;
        // Opened at 10:00 with a freeTime of 3600, it is free after 11:00. At 11:00 sharp it still
        // waits, and the next count frees it.
        isFree = isEnableFree && freeAt < now;
        timeToFree.Object.On = isEnableFree && !isFree;
        if (!timeToFree.Object.On) return;
        // Started before the first count, so that if the time has just run out, the Cancel in
        // there finds this timer.
        Every(1, 1, CountTimeToFree, real: true);
        CountTimeToFree();
    }

    /// <summary>When this kind was last opened for nothing, or began to wait.</summary>
    public static TimeInGame OpenedFree(int id)
    {
        var time = Preferences.Keep<TimeInGame>(UtilityGame.KeyTimeToChestFree + id);
        // A chest never opened for nothing begins its wait at the first look, so a new player
        // waits the full freeTime too.
        if (time.IsNever) time.SetTime(Today.Now);
        return time;
    }

    void CountTimeToFree()
    {
        // Reckoned from the clock anew, not counted down, so late or missed ticks don't shift the
        // end.
        var left = freeAt - Today.Now;
        if (left >= TimeSpan.Zero)
        {
            timeToFree.Text = TimeText.FreeIn(left);
            return;
        }
        Cancel(CountTimeToFree);
        isFree = true;
        timeToFree.Object.On = false;
        ShowButtons();
    }
}
