/*
 * Keeps one ordered list of treasures and turns it into the accessory, property, recipe, upgrade
 * and fragment tables. A treasure's place in the list gives its land and the materials of its
 * recipe, while its rarity, cast to int, picks prices, levels and amounts from the arrays by
 * rarity. The accessory table names properties by id and the property table defines them, so both
 * take the ids from PropertyOf. Write hands all rows to Table.Write as finished text.
 */
using static Game.RarityType;

namespace Balance;

/// <summary>What heroes wear, what it does and what it costs.</summary>
/// <param name="Does">A property each, as `PropertyText` reads it.</param>
sealed record Treasure(int Id, string Name, RarityType Rarity, params string[] Does);

static class Treasures
{
    /// <summary>
    /// EachLand is the stride through the list: one treasure more or less in a land would move all
    /// later ones to other lands. Levels is the number of upgrade rows for a rarity, so Combining
    /// needs at least as many entries.
    /// </summary>
    public const int EachLand = 6, Levels = 10;

    /// <summary>By land, in the order in which the difficulties open them.</summary>
    static readonly IReadOnlyList<Treasure> All =
    [
        new(0, "Hasty Bootlace", BASIC, "AttackSpeed 4>12%"),
        new(3, "Purse with a Hole", BASIC, "AddGoldDrop 20>100%"),
        new(7, "Leftover Soup", COMMON, "AddHealthLoopTime .3>.8% [5]", "AddHealthBeAttacked .3>.8% heroes:60%"),
        new(4, "Paring Knife", BASIC, "PhysicalDamage 4>12% heroes:300%"),
        new(61, "Hedgehog Brooch", ELITE, "SpikeArmor 100>300% [50%] heroes:5%", "AddDamageSpikeArmor 50>150% heroes:5%"),
        new(21, "Wind-up Woodpecker", UNIQUE, "ComboHit .2>.5% heroes:35%", "MaskOfGreed .2>.4% [30] heroes:35%", "AddHealthAttack .05>.1%"),

        new(2, "Owl's Spectacles", BASIC, "CritRate 5>15%"),
        new(5, "Candle Stub", BASIC, "AddExpReceive 5>20%"),
        new(8, "Echo Shell", ELITE, "AddDamageMagic 60>200%", "RateMultiMagicDamage 5>15%", "MultiMagicDamage 1.5>2.5"),
        new(6, "Giddy Weathercock", COMMON, "MoveSpeed 5>15%", "NotInfluentedWeather 0", "DoubleDash 1>2"),
        new(71, "Borrowed Shadow", UNIQUE, "Summoner 6>11 [20]"),
        new(67, "Hiccuping Crossbow", LENGENDARY, "Crossbow 3>12% [15%] heroes:10%", "GriffinFeather 20>50% [10%] heroes:10%", "TheLastBullet 1.5>2.5 [5]"),

        new(1, "Pot Lid", BASIC, "PhysicalDefense 15>45% heroes:300%"),
        new(64, "Unlabelled Flask", COMMON, "BlackAcid 10>>100 [3]", "Katana 15>>150 [3]", "LifeSteal 2>6%"),
        new(57, "Slippery Soap", ELITE, "DodgeAttackLoopTime 30>15", "DodgeAttack 30>60% [15%]"),
        new(9, "Hungry Piggy Bank", COMMON, "DropGold 2>12 [1]", "AddHealthGold 100>400%"),
        new(10, "Leech in a Jar", UNIQUE,
            "PlayerReduceTimeHealthLoop 1.5>.5% [5]",
            "MaskOfSevenSins 5>12% [5]",
            "AddHealthKilledEnemy .7>1.5%"),
        new(53, "Grumpy Rag Doll", LENGENDARY, "CursedDoll 5>12% [3] heroes:70%", "HealthToDamageLoop 1>2% [4] heroes:70%"),

        new(11, "Frying Pan", COMMON, "RateStun 4>10% heroes:80%", "DurationStun .8>1.2", "OneTimeReduceAttackPlayerEnemy 5>15%"),
        new(12, "Rolling Pebble", COMMON,
            "PhysicalDamageStackPlayerEnemy .2>.6% [20]",
            "PhysicalDefenseStackPlayerEnemy .5>1.5% [20]",
            "HealthStackPlayerEnemy .2>.6% [20]"),
        new(26, "Impatient Drum", UNIQUE, "DongSonDrum 100>300% [8] heroes:50%"),
        new(13, "Tin Opener", ELITE, "OneTimeReduceDefensePlayerEnemy 30>60% heroes:120%", "ChaosGloves 5>15 [3%]", "Desolator 10>30% heroes:120%"),
        new(69, "Butter Knife", LENGENDARY, "ExcaliburRate 3>8% heroes:35%", "ExcaliburHealthToDamage 40>50%"),
        new(70, "Stubborn Ember", RELIC, "PhilosopherStone 6>15% [10%] heroes:15%", "RebornPhilosopherStone 30>60%"),

        new(14, "Aunt's Scarf", COMMON, "PhysicalResistance 3>9%", "RangerResistance 5>15%", "CritResistance 5>15%"),
        new(15, "Inside-Out Umbrella", ELITE, "MagicArmorRate 15>25% heroes:30%", "MagicArmorDamageToHp 50>70%", "MagicResistance 5>15%"),
        new(51, "Stubborn Door", UNIQUE, "BlockDamage 100>>1000% [30%]"),
        new(77, "Icicle Crown", ELITE,
            "AncientCrown 2>5% [5] heroes:20%",
            "ReduceAttackSpeedEnemyTime 10>25% [3] heroes:25%",
            "ReduceMoveSpeedEnemyTime 15>35% [3]"),
        new(16, "Frozen Mirror", LENGENDARY,
            "EnvyTimeReduceAttackEnemy 10>25% [5] heroes:45%",
            "EnvyTimeReduceDefenseEnemy 10>40% [5]",
            "EnvyTimeReduceHealthEnemy 10>25% [5] heroes:45%"),
        new(17, "Jar of Morning", RELIC,
            "EnvyTimeAddAttackPlayer 10>25% [5] heroes:25%",
            "EnvyTimeAddDefensePlayer 20>60% [5] heroes:25%",
            "EnvyTimeAddHealthPlayer 1>3% [5] heroes:20%"),

        new(73, "Thunder Locket", ELITE, "Health 8>24%", "HealthInvincialTime 2>4", "AddDamageInvincialTime 30>90% [5]"),
        // The share of lights counts a tenth.
        new(18, "Butler's Tray", ELITE, "DropBonusItem 40>20", "ChaosStaff 30>80%", "DropRateNoel 500% [50%]"),
        new(20, "Royal Cake Fork", LENGENDARY, "Trishul .5>1.5% [4] heroes:15%", "CritDamage 20>60% heroes:15%", "CriticalRateStackCount 1>3% heroes:15%"),
        new(19, "Bad Reputation", UNIQUE, "ReduceAttackEnemyInit 8>25% heroes:30%", "ReduceDefenseEnemyInit 10>40% heroes:70%", "ReduceHealthEnemyInit 5>15%"),
        new(80, "Splinter of Night", RELIC,
            "Gungnir 100>>600 heroes:4%",
            "LustTimeReduceDefenseEnemy -10>-30% [5] heroes:25%",
            "LustTimeAddAttackPlayer 8>20% [5] heroes:25%"),
        new(22, "The Seventh Hour", ANCIENT, "HolyGrail 6>12% [6] heroes:9%", "PandoraBox .6>1.2% [50] heroes:9%"),
    ];

    /// <summary>What companions do for their hero: a property each, from this id on.</summary>
    const int FirstOfCompanions = 1001;

    /// <summary>
    /// The place decides the id: the first is 1001, the tenth 1010. A new one put in between would
    /// renumber those behind it.
    /// </summary>
    static readonly string[] Companions =
    [
        "AddExpReceive 5%", "CritRate 4%", "PhysicalResistance 3%", "PhysicalDamage 5%", "MoveSpeed 8%", "AddDamageMagic 30%", "Health 10%",
        "PhysicalDamage 10%", "PhysicalDefense 10%", "GriffinFeather 20% [10%]",
    ];

    // By rarity.
    static readonly int[] WornFrom = [1, 5, 15, 30, 50, 120, 200], CraftGold = [400, 1200, 3000, 10000, 35000, 500000, 3000000];
    /// <summary>
    /// In gold: the full price of an accessory, halved when sold through its recipe, and shared out
    /// among its fragments or shards. Multiples of 20 keep these whole-number divisions exact.
    /// </summary>
    static readonly int[] Worth = [100, 300, 800, 2500, 8000, 30000, 100000];
    /// <summary>
    /// Zero in OtherMaterial means that the recipe asks for no second material.
    /// </summary>
    static readonly int[] OwnMaterial = [6, 9, 12, 16, 20, 25, 30], OtherMaterial = [0, 4, 7, 10, 14, 18, 24];
    /// <summary>
    /// The id of a light and how many are needed. A count of 0 leaves the light out of the recipe.
    /// </summary>
    static readonly (int Light, int Count)[] Lights = [(0, 0), (0, 0), (10, 2), (11, 3), (11, 5), (12, 4), (12, 8)];
    /// <summary>
    /// Both are for rarity 0 and double with each rarity by a shift: gems run from 5 to 320, points
    /// from 300 to 19200.
    /// </summary>
    const int CraftGems = 5, BattlePoint = 300;

    /// <summary>The prize of the first purchase is worn at once.</summary>
    const int FirstPurchase = 21, FirstPurchaseFrom = 5;

    /// <summary>
    /// By upgrade level, from 0 on: the first upgrade has rate 1, the tenth 0.5.
    /// </summary>
    static readonly double[] Combining = [1, 0.95, 0.9, 0.85, 0.8, 0.75, 0.7, 0.65, 0.6, 0.5];
    const int FragmentsEach = 20, ShardsEach = 10;

    /// <summary>
    /// Places count from 1, and those beyond the sixth get the land's last treasure: land 1, place
    /// 9 reads index 1 * 6 + 6 - 1 = 11. Place 0 would slip into the land before, or below the list
    /// in land 0.
    /// </summary>
    public static Treasure At(int land, int place) => All[land * EachLand + Math.Min(place, EachLand) - 1];

    /// <summary>
    /// Filters anew at each enumeration and keeps the order of the lands. It is empty if no
    /// treasure has that rarity.
    /// </summary>
    public static IEnumerable<Treasure> Of(RarityType rarity) => All.Where(treasure => treasure.Rarity == rarity);

    /// <summary>
    /// The tables are written one after another. If a row throws, its own file stays as it was, but
    /// those before it are already replaced.
    /// </summary>
    public static void Write(string folder)
    {
        // The arrays by rarity have seven entries, so the values must be numbered from 0 to 6
        // without gaps: some tables index by the cast value, the shards by counting up.
        var rarities = Enum.GetValues<RarityType>();
        Table.Write($"{folder}/Accessories.csv",
            "id,name,localizeName,localize,spriteName,rarity,listIdsProperty,heroIdRequired,levelRequired,price," +
            "battlePoint,battlePointInc,fragmentRate",
            All.Select(Row));
        // Treasures pass their ten levels, companions 0, as theirs have a single value and no
        // range.
        Table.Write($"{folder}/Properties.csv", PropertyText.Title,
        [
            .. from treasure in All
               from power in treasure.Does.Select((text, place) => PropertyText.Row(PropertyOf(treasure, place), text, Levels))
               select power,
            .. Companions.Select((text, place) => PropertyText.Row(FirstOfCompanions + place, text, 0)),
        ]);
        // The place in the list is split into a land from 0 and a place from 1: index 8 becomes
        // land 1, place 3.
        Table.Write($"{folder}/Recipes/Recipes.csv",
            "id,idAccessory,sprite_name,name,localize,craftPriceGold,craftPriceSoul,materialsRequired,sellGold",
            All.Select((treasure, place) => Recipe(treasure, place / EachLand, place % EachLand + 1)));
        Table.Write($"{folder}/UpgradeAccessory.csv", "idRarity,price_1,price_2,combineRate", rarities.SelectMany(Upgrades));
        // A fragment bears the id of its treasure. Rarity 0 sells at 100 / 20 = 5 gold.
        Table.Write($"{folder}/Fragment.csv", "id,name,idAccessory,fragmentNeed,fragmentSellPrice,sprite_name",
            All.Select(it => $"{it.Id},{it.Name},{it.Id},{FragmentsEach},{Worth[(int)it.Rarity] / FragmentsEach},shard_{(int)it.Rarity}"));
        Table.Write($"{folder}/RandomFragment.csv", "idRarity,fragmentName,fragmentNeed,fragmentSellPrice,spriteName",
            from rarity in Enumerable.Range(0, rarities.Length)
            select $"{rarity},Shard,{ShardsEach},{Worth[rarity] / ShardsEach},shard_{rarity}");
    }

    /// <summary>
    /// Leaves room for ten properties each: the third of treasure 21 gets 212. Ids of treasures
    /// must stay below 100, or they would run into those of the companions.
    /// </summary>
    static int PropertyOf(Treasure treasure, int place) => treasure.Id * 10 + place;

    /// <summary>
    /// Names go in unquoted, so a comma in one would shift all columns behind it.
    /// </summary>
    static string Row(Treasure it)
    {
        var rarity = (int)it.Rarity;
        var (points, from) = (BattlePoint << rarity, it.Id == FirstPurchase ? FirstPurchaseFrom : WornFrom[rarity]);
        // Joined by "~", since a comma would begin a new column.
        var does = string.Join('~', it.Does.Select((_, place) => PropertyOf(it, place)));
        var looks = $"treasure_{it.Id},treasure_{it.Id}_says,treasure_{it.Id}";
        return $"{it.Id},{it.Name},{looks},{rarity},{does},-1,{from},Resources:Gold:{Worth[rarity]},{points},{points / 10},1";
    }

    /// <summary>
    /// Takes land from 0 and place from 1, unlike the index in the list.
    /// </summary>
    static string Recipe(Treasure it, int land, int place)
    {
        var rarity = (int)it.Rarity;
        var materials = $"{land}:{OwnMaterial[rarity]}";
        // The second material cycles through ids 6 to 9, so neighbours in a land ask for different
        // ones. Rarity 2 at land 1, place 3 gets 6 + 3 % 4 = 9, and with its light the whole reads
        // "1:12~9:7~10:2".
        if (OtherMaterial[rarity] > 0) materials += $"~{6 + (land + place - 1) % 4}:{OtherMaterial[rarity]}";
        if (Lights[rarity] is (var light, > 0 and var count)) materials += $"~{light}:{count}";
        // Fills two columns, gold and gems.
        var price = $"{CraftGold[rarity]},{CraftGems << rarity}";
        return $"{it.Id},{it.Id},recipe_{rarity},{it.Name},treasure_{it.Id}_says,{price},{materials},{Worth[rarity] / 2}";
    }

    /// <summary>
    /// The cost grows evenly with the level: rarity 0 pays 200 gold at first and 2000 at the last.
    /// Gems are halved rounding up, so 2.5 becomes 3; this matters only for rarity 0, as the others
    /// start from an even number.
    /// </summary>
    static IEnumerable<string> Upgrades(RarityType rarity) =>
        from level in Enumerable.Range(0, Levels)
        let gold = CraftGold[(int)rarity] * (level + 1) / 2
        let gems = ((CraftGems << (int)rarity) * (level + 1) + 1) / 2
        select $"{(int)rarity},Resources:Gold:{gold},Resources:Soul:{gems},{Table.Text(Combining[level])}";
}
