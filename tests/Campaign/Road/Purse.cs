/// <summary>Whether gold is short or useless: what a player has earned, spent and left when he comes to every fifth stage.</summary>
static class Purse
{
    const int Step = 5, StagesEach = UtilityGame.MAX_STAGE_IN_MAP;

    public static IEnumerable<string> Lines()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        // The list is filled here, while the game is still up. Of and Later are lazy: handed out
        // as they are, they would run only after the game is disposed.
        return
        [
            .. Of("Each stage once", stays: false), "",
            .. Of("Some stages twice, raids and survival every day", stays: true), "",
            .. Later(),
        ];
    }

    /// <summary>What is left after gear and skills has to pay for the jewels, too.</summary>
    static IEnumerable<string> Of(string title, bool stays)
    {
        var (journey, jewels) = (new Journey(stays: stays), Hoard.Paid(stays));
        yield return title;
        yield return "stage   earned    spent     left   jewels  level  gear  bought after";
        // Stages count from 0, so this begins at 4, the fifth stage, and goes on with 9 and 14.
        for (var stage = Step - 1; stage < jewels.Count; stage += Step)
        {
            var (own, earned, left) = (journey.Loadouts[stage], journey.Earned[stage], journey.Gold[stage]);
            // Counts the purchases at the five stages that end with this one: at stage 9, entries
            // 5 to 9.
            var bought = journey.Bought.Take(stage + 1).TakeLast(Step).Count(bought => bought);
            var money = FormattableString.Invariant($"{earned,7:0}  {earned - left,7:0}  {left,7:0}  {jewels[stage],7:0}");
            yield return $"{Name(stage),-4}  {money}  "
                + $"{own.Level + 1,5}  {own.Gear + 1,4}  {bought} of {Step}";
        }
    }

    static IEnumerable<string> Later()
    {
        // This journey starts afresh without staying anywhere, like the first table, and again
        // only each fifth stage is shown.
        yield return "After the last land, each stage once where monsters are stronger still";
        yield return "stage               earned     spent      left  level  gear";
        foreach (var (difficulty, stage, level, gear, earned, left) in new Journey().Climb().Where(step => step.Stage % Step == Step - 1))
            yield return FormattableString.Invariant(
                $"{difficulty,-9} {Name(stage),-5}  {earned,9:0}  {earned - left,8:0}  {left,8:0}  {level + 1,5}  {gear + 1,4}");
    }

    /// <summary>
    /// Turns a campaign-wide number from 0 into land and stage from 1: 0 is 1-1, and StagesEach is
    /// 2-1.
    /// </summary>
    public static string Name(int stage) => $"{stage / StagesEach + 1}-{stage % StagesEach + 1}";
}
