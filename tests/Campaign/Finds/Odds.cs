/// <summary>Many draws on each board, held against the odds on its wall.</summary>
static class Odds
{
    const int Draws = 100_000, Seed = 1;

    /// <summary>Chance alone comes so far from the wall once in 16,000 lines.</summary>
    const double TooFar = 4;

    /// <param name="Wall">What the player reads there.</param>
    /// <param name="Draw">Begins as he finds the board, and tells the line of the wall that came.</param>
    sealed record Board(string Name, Func<IReadOnlyList<PercentData>> Wall, Func<string> Draw);

    static readonly IReadOnlyList<Board> Boards =
    [
        new("Lucky Wheel", () => Wheel(TypeLuckyPrize.Peasant).Chances, () => Turn(TypeLuckyPrize.Peasant)),
        new("Royal Wheel", () => Wheel(TypeLuckyPrize.Royal).Chances, () => Turn(TypeLuckyPrize.Royal)),
        Alike("Fourteen Eggs", () => FourteenEggs.Board.Left, FourteenEggs.Board.Draw),
        Alike("Not Those Two", () => NotThoseTwo.Board.Left, NotThoseTwo.Board.Draw),
        Alike("The Umbrella", () => Enumerable.Range(0, Umbrella.Offers.Count), Umbrella.Draw),
        Alike("The Long Night", () => Enumerable.Range(0, WinterWheel.Slots), WinterWheel.Draw),
    ];

    /// <summary>Each place is as likely as the next, says the wall.</summary>
    static Board Alike(string name, Func<IEnumerable<int>> places, Func<int> draw) =>
        new(name, () => [.. places().Select(static place => new PercentData(Numbered(place), 1))], () => Numbered(draw()));

    static string Numbered(int place) => $"place {place + 1}";

    public static IEnumerable<string> Lines()
    {
        using var game = Headless.Start(Seed, [.. GameContent.Sources]);
        game.Load("mainMenu");
        Hub.Init();
        Hub.CreateHero(0, "Tester");
        Hub.SelectPlayerStartGame(0);
        LanguageManager.Instance.InitLanguage();
        yield return $"{"board",-16}{"prize",-34}{"wall",8}{"drawn",9}{"off",7}";
        foreach (var board in Boards)
            foreach (var line in Compare(board)) yield return line;
    }

    static IEnumerable<string> Compare(Board board)
    {
        Dice.Seed(Seed);
        var wall = board.Wall();
        var sum = wall.Sum(static line => (double)line.percent);
        var drawn = Enumerable.Range(0, Draws).CountBy(_ => board.Draw()).ToDictionary();
        foreach (var (prize, weight) in wall)
        {
            var (told, came) = (weight / sum, (double)drawn.GetValueOrDefault(prize) / Draws);
            var off = (came - told) / Math.Sqrt(Math.Max(told * (1 - told), 1e-9) / Draws);
            var verdict = Math.Abs(off) > TooFar ? "  WRONG" : "";
            yield return $"{board.Name,-16}{prize,-34}{told,8:0.00%}{came,9:0.00%}{off,7:0.0}{verdict}";
        }
        foreach (var prize in drawn.Keys.Except(wall.Select(static line => line.item)))
            yield return $"{board.Name,-16}{prize,-34} isn't on the wall: WRONG";
    }

    static LuckyWheel Wheel(TypeLuckyPrize kind) => new(kind);

    /// <summary>Without the luck of the turns before.</summary>
    static string Turn(TypeLuckyPrize kind)
    {
        var device = Hub.dataCreatePlayer!;
        (device.LuckyPointNormal, device.LuckyPointVip) = (0, 0);
        return PrizeText.Of(Wheel(kind).Draw(1).Prizes[0]);
    }
}
