/// <summary>Whether a harder difficulty is worth going to: what its stages pay, beside the ordinary stage whose monsters are as strong.</summary>
static class Worth
{
    const int Step = 5;

    public static IEnumerable<string> Lines(TypeLevelMap difficulty)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        var journey = new Journey();
        // Laid end to end, the stages get the campaign-wide numbers from 0 that AsStrongAs and
        // Purse.Name go by.
        var stages = MapLevelManager.Instance.listAllMap.SelectMany(map => map.listMapState).ToList();
        var factors = Journey.Factors(difficulty);
        yield return $"{difficulty}";
        yield return "stage  as strong as     gold  share  experience  share";
        for (var stage = 0; stage < stages.Count; stage += Step)
        {
            // The pattern always matches and only gives the number a name. A negative one means
            // that no ordinary stage is as strong, and the table ends there.
            if (journey.AsStrongAs(difficulty, stage) is var equal && equal < 0) break;
            var (own, ordinary) = (Journey.Pay(stages[stage]), Journey.Pay(stages[equal]));
            // Only the harder stage gets the factors. If it pays 100 at a factor of 3 and its
            // ordinary equal pays 200, the share is 150%.
            var (gold, experience) = (own.Gold * factors.gold, own.Experience * factors.exp);
            yield return FormattableString.Invariant(
                $"{Purse.Name(stage),-5}  {Purse.Name(equal),-12}  {gold,7:0}  {gold / ordinary.Gold,5:0%}  {experience,10:0}  {experience / ordinary.Experience,5:0%}");
        }
    }
}
