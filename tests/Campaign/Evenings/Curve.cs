using static Game.TypeResourcesValue;

/// <summary>How much somebody plays.</summary>
/// <param name="Fights">In the campaign, each time he comes.</param>
/// <param name="Every">So many days later he comes again.</param>
/// <param name="Runs">Then he also runs through survival and the raids.</param>
sealed record Pace(string Name, int Fights, int Every = 1, bool Runs = true);

/// <summary>
/// A year of a player who follows the signpost and buys all that makes him stronger: how far he comes, how often he falls,
/// and what comes, goes and lies idle of each currency. For new lamps and missing stars he really fights.
/// </summary>
sealed partial class Curve : IDisposable
{
    const int FightsBetweenLooks = 6, LongestRun = 600, Threads = 3;

    static readonly Pace[] Paces = [new("an hour a day", 26), new("20 minutes a day", 9, Runs: false), new("an hour a week", 36, Every: 7)];
    static readonly int[] Marks = [1, 7, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330, 365];
    static readonly TypeResourcesValue[] Currencies = [Gold, Soul, Stamina, Skip];

    readonly Pace pace;
    readonly Hands by;
    readonly Regular player;
    readonly DateTime begun;
    readonly Dictionary<TypeResourcesValue, (long Came, long Went)> flows = [];
    readonly List<string> told = [];
    readonly HashSet<string> reached = [];
    double strongest;

    /// <summary>Each stronger than all before.</summary>
    readonly List<StageOnOffer> lights = [];
    int day, lastTold, lit, falls, again;

    /// <summary>Days since the last line on which he won neither a lamp nor a star.</summary>
    int quiet;

    Curve(Pace pace, Hands by, TimeSpan later = default, int seed = 1)
    {
        (this.pace, this.by) = (pace, by);
        player = new(static _ => { }, later, seed);
        begun = Clock.Utc;
    }

    static MapLevelManager Campaign => MapLevelManager.Instance;
    static DataPlayer Hero => Hub.currentDataPlayer!;

    /// <param name="folder">There the first of them leaves his game, and the others stay at home.</param>
    public static IEnumerable<string> Lines(Hands by, int days, string? folder) =>
        folder != null ? Of(Paces[0], by, days, folder)
        : Paces.AsParallel().AsOrdered().WithDegreeOfParallelism(Threads).SelectMany(pace => Of(pace, by, days));

    static List<string> Of(Pace pace, Hands by, int days, string? folder = null)
    {
        using var curve = new Curve(pace, by, folder == null ? default : KeptGame.Before(days));
        curve.told.Add($"{pace.Name}: a day since the line before, came - went = idle");
        curve.told.Add($"{"day",3}  {"level",5}  {"gear",4}  {"strongest lamp",-15}  {"lit",3}  {"falls",5}  {"quiet",5}  {"again",5}  "
            + string.Concat(Currencies.Select(currency => $"{currency,-26}")) + "  bag      best jewel     goes to               saves for");
        for (curve.day = 1; curve.day <= days; curve.day++)
        {
            curve.Play();
            if (curve.day == days || Marks.Contains(curve.day)) curve.Tell();
        }
        if (folder != null)
        {
            curve.TidyUp();
            KeptGame.Write(folder);
        }
        curve.told.Add("");
        return curve.told;
    }

    /// <summary>
    /// The game asks whoever buys a companion to take it along, and says where boxes are opened. Somebody who goes on would have done both, and spent his gold.
    /// </summary>
    void TidyUp()
    {
        Grow();
        if (Hub.dataCreatePlayer!.ownedPetSupport is [.., var friend]) Hub.SetEquipPetSupport(friend);
        foreach (var box in Ledger.GetItems(TypeResources.ChestItem).ToList()) ChestItems.Open(box.idItem, box.count);
        player.Traveller.Game.Frames(2);
    }

    void Play()
    {
        player.Traveller.Game.Later(begun.AddDays(day - 1) - Clock.Utc);
        if ((day - 1) % pace.Every == 0)
        {
            player.Begin(isFirst: day == 1);
            Ledger.Tracked.Add(Note);
            player.Traveller.LoadMenu();
            player.Watch();
            SpendPocketMoney();
            player.Evening.Leave();
            // They open in the midst of his first evening; later he begins with what is free.
            if (pace.Runs && day > 1) Run();
            Grow();
            Fight();
            if (pace.Runs && day == 1) Run();
            player.Traveller.LoadMenu();
            player.Watch();
            player.Take();
            Wardrobe.Buy();
            BeginAgain();
            Walk();
        }
    }

    void Fight()
    {
        var stars = Campaign.GetMapStar();
        for (var fight = 1; fight <= pace.Fights; fight++)
        {
            var sign = Campaign.WhereHeGoesOn();
            Read(sign);
            var (difficulty, map, stage) = sign;
            var design = Campaign.GetDataStageRaw(map, stage);
            if (!Ledger.Has(Stamina, design.stamina)) break;
            var isAgain = Campaign.GetMapStar(map, stage, difficulty) == MapLevelManager.MostStars;
            if (isAgain) again++;
            if (!isAgain || fightsAgain) Light(difficulty, map, stage, isAgain);
            else
            {
                Traveller.Fight(difficulty, map, stage);
                Workbench.Find(difficulty, map, stage);
            }
            if (fight % FightsBetweenLooks == 0) Grow();
        }
        Grow();
        if (Campaign.GetMapStar() == stars) quiet++;
    }

    void Light(TypeLevelMap difficulty, int map, int stage, bool isAgain)
    {
        var isNew = !Campaign.IsCompletedStage(difficulty, map, stage);
        Ledger.SubResource(new Item(Stamina, Campaign.GetDataStageRaw(map, stage).stamina), ItemSources.PlayPVE, "");
        var run = StageRun.Fight(player.Traveller.Game, campaign => campaign.StartMapLevel(difficulty, map, stage, []), by);
        player.Traveller.LoadMenu();
        Campaign.SetMapProcess();
        fights.Add((run, isAgain));
        if (!run.IsWon)
        {
            falls++;
            return;
        }
        Keep(difficulty, map, stage);
        if (isNew && ++lit == UtilityGame.listTypeMap.Length * Campaign.listAllMap.Sum(land => land.listMapState.Count)) Reach("all lamps lit");
    }

    void Keep(TypeLevelMap difficulty, int map, int stage)
    {
        var strength = Journey.Factors(difficulty).hp * Journey.HealthIn(Campaign.GetDataStageRaw(map, stage));
        if (strength <= strongest) return;
        strongest = strength;
        lights.Add(new(difficulty, map, stage));
    }

    void Grow()
    {
        player.Traveller.LoadMenu();
        player.Watch();
        // Skills first: gear would take all his gold.
        player.Evening.Grow();
        Workbench.Work();
        if (Hero.Level == UtilityGame.MAX_HERO_LEVEL) Reach("the last level");
    }

    void Reach(string what)
    {
        if (reached.Add(what)) told.Add($"{day,3}  {what}");
    }

    void Note(ResourceRecord record)
    {
        if (record.Type != TypeResources.Resources) return;
        var (came, went) = flows.GetValueOrDefault((TypeResourcesValue)record.Id);
        flows[(TypeResourcesValue)record.Id] = record.Deed == ResourceDeed.Spend ? (came, went + record.Amount) : (came + record.Amount, went);
    }

    void Tell()
    {
        var days = day - lastTold;
        var money = Currencies.Select(currency =>
        {
            var (came, went) = flows.GetValueOrDefault(currency);
            return $"{Short(came / days)} - {Short(went / days)} = {Short(Ledger.GetResource(TypeResources.Resources)!.GetValue((int)currency))}";
        });
        var next = Campaign.WhereHeGoesOn();
        var isNew = !Campaign.IsCompletedStage(next.Difficulty, next.Map, next.Stage);
        var goes = Name(next) + (isNew ? "" : " again");
        told.Add($"{day,3}  {Hero.Level + 1,5}  {Hero.itemWeapon.level + 1,4}  {Name(lights[^1]),-15}  {lit,3}  {falls,5}  {quiet,5}  {again,5}  "
            + string.Concat(money.Select(cell => $"{cell,-26}")) + $"  {Workbench.Places,-7}  {Workbench.Best,-13}  {goes,-20}  {Wardrobe.Next}");
        flows.Clear();
        quiet = 0;
        lastTold = day;
    }

    static string Name(StageOnOffer lamp) => $"{lamp.Difficulty} {lamp.Map + 1}-{lamp.Stage + 1}";

    static string Short(long amount) => UtilityGame.ConvertKMT(amount);

    public void Dispose() => player.Dispose();
}
