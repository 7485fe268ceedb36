/// <summary>
/// The next lamps of the ordinary road in somebody's game, each fought as he is now, by all kinds of hands. So it tells what happens to who has
/// played with open eyes, and shuts them.
/// </summary>
static class NextLamps
{
    const int Many = 8;

    static readonly Hands[] AllHands = [Hands.Blind, Hands.Masher, Hands.Beginner, Hands.Striker, Hands.Fencer];

    public static IEnumerable<string> Lines(string folder, int tries)
    {
        var save = KeptGame.Read(folder);
        var fights =
            from hands in AllHands
            from lamp in Enumerable.Range(0, Many)
            from seed in Enumerable.Range(1, tries)
            select (Hands: hands, Lamp: lamp, Seed: seed);
        var runs = fights.AsParallel().AsOrdered().Select(fight => Fight(save, fight.Hands, fight.Lamp, fight.Seed)).ToList();
        yield return $"{"",-10}  {"won",-8}  health left";
        foreach (var (hands, all) in AllHands.Zip(runs.Chunk(Many * tries)))
            yield return FormattableString.Invariant($"{hands,-10}  {all.Count(static run => run.IsWon),2} of {all.Length,2}  {all.Average(static run => run.Health),11:0%}");
    }

    static StageRun Fight(IReadOnlyList<Action> save, Hands by, int lamp, int seed)
    {
        using var game = Headless.Start(seed, [.. GameContent.Sources]);
        foreach (var set in save) set();
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        Hub.SelectPlayerStartGame(0);
        var campaign = MapLevelManager.Instance;
        campaign.SetMapProcess();
        const int each = UtilityGame.MAX_STAGE_IN_MAP;
        var stage = Math.Min(campaign.mapProcessing * each + campaign.stageProcessing, campaign.NumberMap * each - Many) + lamp;
        return StageRun.Fight(game, road => road.StartMapLevel(TypeLevelMap.Normal, stage / each, stage % each, []), by);
    }
}
