/// <summary>
/// Whether a harder difficulty is worth going to: what one of its stages pays,
/// beside the ordinary stage whose monsters are as strong.
/// </summary>
public sealed record Worth(int Stage, int Equal, double Gold, double GoldShare, double Experience, double ExperienceShare)
{
    const int Step = 5;

    /// <summary>Stages that are stronger than any ordinary one are left out. Of a game that is only there for its tables.</summary>
    public static List<Worth> Of(TypeLevelMap difficulty)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var journey = new Journey();
        var pays = MapLevelManager.Instance.listAllMap.SelectMany(map => map.listMapState).Select(Journey.Pay).ToList();
        var factors = Journey.Factors(difficulty);
        return [.. Enumerable.Range(0, pays.Count).Select(Beside).TakeWhile(stage => stage.Equal >= 0)];

        Worth Beside(int stage)
        {
            var equal = journey.AsStrongAs(difficulty, stage);
            var ordinary = pays[Math.Max(equal, 0)];
            var (gold, experience) = (pays[stage].Gold * factors.gold, pays[stage].Experience * factors.exp);
            return new(stage, equal, gold, gold / ordinary.Gold, experience, experience / ordinary.Experience);
        }
    }

    public static IEnumerable<string> Lines(TypeLevelMap difficulty) =>
    [
        $"{difficulty}",
        "stage  as strong as     gold  share  experience  share",
        .. Of(difficulty).Where(stage => stage.Stage % Step == 0).Select(stage => $"{stage}"),
    ];

    public override string ToString() => FormattableString.Invariant(
        $"{Purse.Name(Stage),-5}  {Purse.Name(Equal),-12}  {Gold,7:0}  {GoldShare,5:0%}  {Experience,10:0}  {ExperienceShare,5:0%}");
}
