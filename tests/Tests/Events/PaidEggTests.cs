/*
 * Checks that eggs and nests sold for money are handed over when paid, both in the open window and
 * long after the event has gone. The constructor moves the clock to a week of the event, enters
 * the menu and only then opens a practice store on a temporary receipts file. One test pays
 * through the window's buttons, the other sells straight from the store; both read the outcome
 * from the board's saved progress.
 */
using System.Globalization;
using StandIns;

/// <summary>Eggs and nests may cost money, too. Who has paid gets them, whatever is open then.</summary>
public sealed class PaidEggTests : IDisposable
{
    const string Egg = "egg", Nest = "nest";

    /// <summary>
    /// The ordinary price stays empty and the money price is filled, which makes it an offer of the
    /// store under the given product name.
    /// </summary>
    static BoardPrice Price(string product) =>
        new(new("test", 1) { ["id"] = "0", ["price"] = "", ["money_price"] = "0.99", ["idStoreAndroid"] = product });

    readonly string receipts = Path.GetTempFileName();
    readonly Player player = new(more: new OtherEvents(static content =>
    {
        // Only the first egg costs money; the prices of the later ones stay as they are.
        content.listEventGrayGachaRoll = [[Price(Egg), .. content.listEventGrayGachaRoll[0].Skip(1)]];
        content.listEventGrayGachaReset = [[Price(Nest)]];
    }));
    readonly PracticeStore store;

    public PaidEggTests()
    {
        LanguageManager.Instance.InitLanguage();
        player.Game.Later(ISOWeek.ToDateTime(2026, 6, DayOfWeek.Monday).AddHours(9) - Clock.Utc);
        player.EnterMenu();
        player.Game.Frames(5);
        store = Till.Open(receipts);
    }

    public void Dispose()
    {
        // The player goes first, so the game has ended before its receipts file is deleted.
        player.Dispose();
        File.Delete(receipts);
    }

    static UserDataBoard Progress => FourteenEggs.Board.Progress;

    void Open()
    {
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
        player.Game.Run(1);
        Scenes.Find<ControlUILimitedEvent>()!.OnClickTab(LimitedEventType.EventGrayGacha);
        player.Game.Run(0.5);
    }

    [Fact]
    public void An_egg_cracks_when_it_is_paid()
    {
        Open();
        player.Game.Press("Crack one");
        // The first press only asks; nothing is cracked until the answer is yes.
        Assert.Equal(0, Progress.numberRoll);
        player.Game.Press("Yes");
        player.Game.Run(0.5);
        Assert.Equal((1, 1), (Progress.numberRoll, Progress.idRollAlready.Count));
        // The window can't be closed while the egg is still cracking, hence the six seconds before
        // going on.
        Assert.False(Scenes.Find<ControlUILimitedEvent>()!.CanClose);
        player.Game.Run(6);
        player.Game.Keys("!");
        player.Game.Run(1);
        player.Game.Press("New eggs");
        player.Game.Press("Yes");
        player.Game.Frames(5);
        Assert.Equal((0, 0, 1), (Progress.numberRoll, Progress.idRollAlready.Count, Progress.numberReset));
    }

    /// <summary>No window is open, she has gone, and there is no egg left.</summary>
    [Fact]
    public void What_was_paid_is_never_lost()
    {
        // Ids 0 to 13 are all fourteen eggs, so a paid one can come only out of a new nest.
        Progress.idRollAlready.AddRange(Enumerable.Range(0, 14));
        player.Game.Later(TimeSpan.FromDays(8));
        player.EnterMenu();
        store.Sell(Egg);
        // One id instead of fourteen: the nest was renewed and the paid egg taken from it.
        Assert.Single(Progress.idRollAlready);
        player.Game.Run(1);
        Assert.True(SceneMainMenu.Instance.controlsUI.rewardItems!.IsOpened);
    }
}
