/// <summary>Whether gold is short or useless: what a player has earned, spent and left when he comes to every fifth stage.</summary>
static class Purse
{
    const int Step = 5, StagesEach = UtilityGame.MAX_STAGE_IN_MAP;

    public static IEnumerable<string> Lines()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        return [.. Of("Each stage once", stays: false), "", .. Of("Some stages twice, raids and survival every day", stays: true)];
    }

    /// <summary>What is left after gear and skills has to pay for the jewels, too.</summary>
    static IEnumerable<string> Of(string title, bool stays)
    {
        var (journey, jewels) = (new Journey(stays: stays), Hoard.Paid(stays));
        yield return title;
        yield return "stage   earned    spent     left   jewels  level  gear  bought after";
        for (var stage = Step - 1; stage < jewels.Count; stage += Step)
        {
            var (own, earned, left) = (journey.Loadouts[stage], journey.Earned[stage], journey.Gold[stage]);
            var bought = journey.Bought.Take(stage + 1).TakeLast(Step).Count(bought => bought);
            yield return FormattableString.Invariant(
                $"{stage / StagesEach + 1}-{stage % StagesEach + 1,-2}  {earned,7:0}  {earned - left,7:0}  {left,7:0}  {jewels[stage],7:0}  {own.Level + 1,5}  {own.Gear + 1,4}  {bought} of {Step}");
        }
    }
}
