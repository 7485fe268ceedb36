using static Balance.Table;

namespace Balance;

/// <summary>One monster at its first level, compared with an ordinary walker.</summary>
/// <param name="Gold">Its gold, as a multiple of the usual amount.</param>
/// <param name="Later">Its values after it has changed.</param>
sealed record MonsterKind(
    double Health,
    double Attack,
    double Defence,
    double Speed,
    double Reward,
    double ClipSpeed = 1,
    double AgainstMagic = 0,
    double Gold = 1,
    params MonsterKind[] Later);

sealed record Monster(string Name, MonsterKind Kind);

public static class Monsters
{
    const int Levels = 101;
    /// <summary>Each plain hit that doesn't fell a monster makes the next one likelier to, by its `CritRate`.</summary>
    const double Health = 300, Attack = 50, Critical = 1.5, CritRate = 0.02;
    const double Experience = 10, LeastGold = 3, MostGold = 6;
    /// <summary>Defence grows by this share of its first value each level.</summary>
    const double DefenceEachLevel = 0.05;

    /// <summary>
    /// From the second land on players come with trinkets, a companion and skills that no level tells of. So monsters strike harder and harder from this level on,
    /// soon so many times as hard. Blows, not health: whoever answers them hardly feels it, and no fight takes longer.
    /// </summary>
    const double Gentle = 11, Soon = 16, Fiercest = 3.2;

    /// <summary>How much stronger monsters get with each round of the trick mode.</summary>
    const double EachRound = 0.08;

    static readonly MonsterKind
        Walker = new(Health: 1.00, Attack: 1.10, Defence: 10, Speed: 2.0, Reward: 1.0),
        // Of later lands: stands long enough for its own blow to fall.
        Brawler = Walker with { Health = 1.25 },
        // Faster than any hero.
        Runner = new(Health: 0.70, Attack: 0.70, Defence: 6, Speed: 5.5, Reward: 1.0),
        Shooter = new(Health: 0.65, Attack: 0.80, Defence: 6, Speed: 2.0, Reward: 1.2),
        Flyer = new(Health: 0.60, Attack: 0.80, Defence: 4, Speed: 2.6, Reward: 1.2),
        Armoured = new(Health: 1.60, Attack: 1.10, Defence: 120, Speed: 1.8, Reward: 1.5),
        Caster = new(Health: 0.75, Attack: 1.20, Defence: 8, Speed: 2.0, Reward: 1.5, AgainstMagic: 0.2),
        Bomber = new(Health: 0.50, Attack: 1.50, Defence: 4, Speed: 3.0, Reward: 1.0),
        Swarm = new(Health: 0.25, Attack: 0.50, Defence: 2, Speed: 5.5, Reward: 0.3),
        // It comes strengthened, which gives it two and a half times the health.
        Elite = new(Health: 2.50, Attack: 1.40, Defence: 30, Speed: 2.2, Reward: 2.0, AgainstMagic: 0.1),
        Stationary = new(Health: 6.00, Attack: 1.15, Defence: 30, Speed: 2.2, Reward: 6.0, AgainstMagic: 0.1);

    /// <summary>The monsters of the raids.</summary>
    static readonly MonsterKind
        PackRat = Walker with { Health = 1, Attack = 0.66, Speed = 4.2, Reward = 0.3, Gold = 8 },
        UncleParry = Elite with { Health = 3.4, Attack = 0.6, Speed = 3.2, Reward = 4, Gold = 1 },
        // It hardly moves.
        SulkingChest = Armoured with { Health = 2.2, Attack = 1, Speed = 0.3, Reward = 2 };

    static MonsterKind Boss(double health, double speed, double reward = 20, double attack = 3.2) =>
        new(health, attack, Defence: 40, speed, reward, AgainstMagic: 0.1);

    /// <summary>The horse that throws its rider off, and then the rider. He is weaker than other bosses, as players are still learning.</summary>
    static readonly MonsterKind HornedRider = Boss(2.5, 7, reward: 2, attack: 1) with { Later = [Boss(12, 2.8, attack: 3.4)] };

    static MonsterKind Quarrel(double health) => Boss(health, 2, attack: 1.15);

    /// <summary>Monsters of later lands, made stronger, as players have more skill there than their level tells.</summary>
    static IEnumerable<Monster> Fiercer(double attack, double health, params Monster[] monsters) =>
        monsters.Select(monster => monster with { Kind = monster.Kind with { Attack = monster.Kind.Attack * attack, Health = monster.Kind.Health * health } });

    /// <summary>By id, as in the table of names.</summary>
    static readonly IReadOnlyList<Monster> All =
    [
        new("Tuskling", Walker),
        new("Dusk Runner", Runner),
        new("Thorn Spitter", Shooter),
        new("Gloomwing", Flyer),
        new("Shieldhorn", Armoured),
        new("Road Witch", Caster),
        new("Old Tusk", Elite with { Attack = 0.8 }),
        new("Horned Rider", HornedRider),
        .. Fiercer(attack: 1.85, health: 1.15,
            new("Barkling", Brawler),
            new("Thistle Fox", Runner),
            new("Nutshot", Shooter),
            new("Silvermoth", Flyer with { Attack = 0.65 }),
            new("Puffling", Bomber),
            new("Moon Fiddler", Caster)),
        new("Walking Orchard", Elite with { Attack = 1.3 }),
        new("Moon Thief", Boss(27, 3, attack: 1)),
        .. Fiercer(attack: 1.45, health: 1.2,
            new("Mudlad", Brawler with { Attack = 1 }),
            new("Bog Hopper", Runner with { Attack = 0.6 }),
            new("Sourtongue", Brawler with { Attack = 0.95 }),
            new("Toad Tower", Shooter with { Attack = 0.7 }),
            new("Grumblecap", Armoured with { Attack = 0.85 }),
            new("Reed Drummer", Caster)),
        new("Old Gulp", Stationary),
        new("Mother Murk", Boss(30, 2.4, attack: 1.05)),
        .. Fiercer(attack: 1.35, health: 1.15,
            new("Stoker", Brawler),
            new("Slag Ram", Runner),
            new("Kiln Tortoise", Armoured),
            new("Ash Dancer", Caster),
            new("Short Fuse", Bomber),
            new("Forge Eye", Flyer)),
        new("Old Furnace", Stationary with { Attack = 0.6 }),
        new("The Quarrel", Quarrel(5) with { Later = [Quarrel(5), Quarrel(6), Quarrel(7), Quarrel(9)] }),
        .. Fiercer(attack: 1.45, health: 1.3,
            new("Woolfist", Brawler),
            new("Skate Crab", Runner with { Attack = 0.5 }),
            new("Headthrower", Shooter),
            new("Drift Pike", Brawler with { Attack = 0.7 }),
            new("Hail Aunt", Caster),
            new("Bell Goat", Caster)),
        new("Winter Stag", Boss(35, 5, attack: 1.2)),
        new("Snow Goose", Flyer),
        .. Fiercer(attack: 3, health: 1.2,
            new("Hollow Guard", Brawler with { Attack = 0.8 }),
            new("Rug Hound", Runner with { Attack = 0.48 }),
            new("Gutter Gargoyle", Shooter),
            new("Bookwing", Flyer),
            new("Silk Sack", Brawler),
            new("Court Fool", Caster)),
        new("Sunspinner", Boss(32, 5, attack: 1.5)),
        new("Webling", Swarm),
        new("Pack Rat", PackRat),
        new("Uncle Parry", UncleParry),
        new("Sulking Chest", SulkingChest),
    ];

    /// <summary>Used to check the table of names.</summary>
    public static IEnumerable<string> Names => All.Select(monster => monster.Name);

    /// <summary>The Horned Rider of the very first battle, who falls from his horse soon.</summary>
    static readonly MonsterKind TrialBoss = Boss(2, 7, attack: 0.8) with { Later = [Boss(8, 2.8, attack: 1)] };

    /// <summary>The experience for an ordinary walker of this level.</summary>
    public static double ExperienceAt(int level) => Experience * Growth.At(level);

    static double AttackAt(int level) =>
        Attack * Growth.At(level) * (1 + (Fiercest - 1) * (1 - Math.Exp(-Math.Max(level - Gentle, 0) / Soon)));

    public static void Write(string folder)
    {
        for (var id = 0; id < All.Count; id++) Write($"{folder}/Data/EnemyPVEData/{id}.csv", All[id].Kind, id);
        Write($"{folder}/Data/BossTutorialsData/0.csv", TrialBoss);
        WriteRounds(folder);
    }

    static void Write(string file, MonsterKind kind, int id = 0) => Table.Write(
        file,
        "state,exp,dame,def,hp,critDame,critChance,attackSpeed,moveSpeed,gold,magicResistance",
        from state in new[] { kind }.Concat(kind.Later).Index()
        from level in Enumerable.Range(0, Levels)
        select Row(state.Item, state.Index + 1, level, Survival.GoldOf(id, level)));

    static void WriteRounds(string folder) =>
        Table.Write($"{folder}/TrickMode/StatEnemyRoundData.csv", All.Select((monster, id) => Round(id, monster.Kind)), "id,atk,def,hp");

    static Cells Round(int id, MonsterKind kind) =>
    [
        id,
        Math.Ceiling(Attack * kind.Attack * EachRound),
        Math.Ceiling(kind.Defence * EachRound),
        Math.Ceiling(Health * kind.Health * EachRound),
    ];

    static string Row(MonsterKind kind, int state, int level, double savings)
    {
        var reward = kind.Reward * Growth.At(level);
        var gold = kind.Gold * savings * reward;
        return string.Join(',', state, Text(Table.Round(Experience * reward)), Text(Table.Round(AttackAt(level) * kind.Attack)),
            Text(Table.Round(kind.Defence * (1 + DefenceEachLevel * level))), Text(Table.Round(Health * kind.Health * Growth.At(level))),
            Text(Critical), Text(CritRate), Text(kind.ClipSpeed), Text(kind.Speed),
            $"{Text(Math.Round(LeastGold * gold))}~{Text(Math.Round(MostGold * gold))}", Text(kind.AgainstMagic));
    }
}
