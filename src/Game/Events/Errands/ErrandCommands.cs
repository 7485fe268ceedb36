namespace Game;

/// <summary>For the developer console, in test mode: a week of errands in a minute.</summary>
static class ErrandCommands
{
    const int Points = 20;

    [Command("gives 20 points for errands")]
    static void add20Score() => Test(static () => Errands.Progress.curPoint += Points);

    [Command("finishes the errand that was accepted")]
    static void DoneMission() => Test(static () =>
    {
        if (Errands.Progress.isAppceptedChallenge && Errands.curMission != null) Errands.Progress.valueReached = Errands.Target;
    });

    [Command("swaps the errand for this one")]
    static void changeMissionTo(int errand) => Test(() => Errands.ChangeMission(errand));

    [Command("brings the errands of the next day")]
    static void NewDay() => Test(static () => Errands.NewDay());

    static void Test(Action step)
    {
        if (!Hub.isTest) return;
        step();
        Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()?.ShowItem();
    }
}
