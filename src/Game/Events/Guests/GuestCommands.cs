/*
 * Console commands that move the guests' events forward by hand. All of them pass through Test,
 * which runs the step only while the game manager is in test mode. Those for errands go through
 * TestErrands first, which also redraws the errand page.
 */
namespace Game;

/// <summary>For the developer console, in test mode: a week with a guest in a minute.</summary>
static class GuestCommands
{
    const int Points = 20;

    static DataAccount Account => GameManager.Instance.dataAccount!;

    [Command("gives 20 points for errands")]
    static void add20Score() => TestErrands(static () => Errands.Progress.curPoint += Points);

    [Command("finishes the errand that was accepted")]
    static void DoneMission() => TestErrands(static () =>
    {
        // Sets the progress to the full target, but only for an errand that was accepted and still
        // exists.
        if (Errands.Progress.isAppceptedChallenge && Errands.Current != null) Errands.Progress.valueReached = Errands.Target;
    });

    [Command("swaps the errand for this one")]
    static void changeMissionTo(int errand) => TestErrands(() => Errands.ChangeTo(errand));

    [Command("brings the errands of the next day")]
    static void NewDay() => TestErrands(Errands.NewDay);

    /// <summary>
    /// Replaces the score instead of adding to it, and leaves an open page as it was drawn.
    /// </summary>
    [Command("sets the points for the fiddler")]
    static void scoreTest(int points) => Test(() => Account.dataEventAmazing.score = points);

    [Command("sets the seconds that the player was on the road today")]
    static void timeTest(int seconds) => Test(() => Account.dataEventViralAccumulation.timeCount = seconds);

    [Command("turns the umbrella to what it shall offer")]
    static void packIdTest(int place) => Test(() =>
    {
        Umbrella.StopAt(place);
        Scenes.Find<ControlUITabLimitedEventWeekendOffer>()?.ShowItem();
    });

    /// <summary>
    /// The page is redrawn after the step, so that it shows the new state. When it isn't open, only
    /// the step runs.
    /// </summary>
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
