namespace Game;

/// <summary>For the developer console, in test mode: a week with a guest in a minute.</summary>
static class GuestCommands
{
    const int Points = 20;

    static DataAccount Account => GameManager.Instance.dataAccount!;

    [Command]
    static void add20Score() => TestErrands(static () => Errands.Progress.curPoint += Points);

    [Command]
    static void DoneMission() => TestErrands(static () =>
    {
        if (Errands.Progress.isAppceptedChallenge && Errands.Current != null) Errands.Progress.valueReached = Errands.Target;
    });

    [Command]
    static void changeMissionTo(int errand) => TestErrands(() => Errands.ChangeTo(errand));

    [Command]
    static void NewDay() => TestErrands(Errands.NewDay);

    /// <summary>Points for the fiddler.</summary>
    [Command]
    static void scoreTest(int points) => Test(() => Account.dataEventAmazing.score = points);

    /// <summary>Seconds that the player was on the road today.</summary>
    [Command]
    static void timeTest(int seconds) => Test(() => Account.dataEventViralAccumulation.timeCount = seconds);

    /// <summary>Somebody else has bought something, for the toads.</summary>
    [Command]
    static void cheatTogether(int purchases) => Test(() => Sell(LimitedEventType.EventBuyTogether, 0, purchases));

    /// <summary>Somebody else has taken so many of an offer of which there is one.</summary>
    [Command]
    static void subCountServer(int offer, int taken) => Test(() => Sell(OneEach.Kind, offer, taken));

    /// <summary>The player has.</summary>
    [Command]
    static void cheatBuyData(int offer, int taken) => Test(() =>
    {
        for (var purchase = 0; purchase < taken; purchase++) Account.dataEventLimitedSale.AddBuyComplete(offer);
    });

    static void Sell(LimitedEventType market, int what, int number)
    {
        if (LimitedEvents.Now.IsHere(market)) ServerManager.Instance.ModuleEvent.AddEventCount(market, what, number, static _ => { });
    }

    static void TestErrands(Action step) => Test(() =>
    {
        step();
        Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()?.ShowItem();
    });

    static void Test(Action step)
    {
        if (GameManager.Instance.isTest) step();
    }
}
