/*
 * Tester commands that change the errands' progress directly, without the questions and checks of
 * the page. Each goes through Change, which makes the change and then redraws the tab if one is
 * found.
 */
namespace Game;

/// <summary>For the developer console: a week of errands in a minute.</summary>
static class ErrandCommands
{
    const int Points = 20;

    [TesterCommand("gives 20 points for errands")]
    static void add20Score() => Change(static () => Errands.Progress.curPoint += Points);

    [TesterCommand("finishes the errand that was accepted")]
    static void DoneMission() => Change(static () =>
    {
        // Fills the count up to Target but pays nothing; the reward must still be claimed.
        if (Errands.Progress.isAppceptedChallenge && Errands.curMission != null) Errands.Progress.valueReached = Errands.Target;
    });

    [TesterCommand("swaps the errand for this one")]
    static void changeMissionTo(int errand) => Change(() => Errands.ChangeMission(errand));

    [TesterCommand("brings the errands of the next day")]
    static void NewDay() => Change(static () => Errands.NewDay());

    static void Change(Action change)
    {
        change();
        Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()?.ShowItem();
    }
}
