/*
 * Checks how the hub reckons a hero's stats and battle points. One test puts small accessory
 * tables of its own before the game's content and compares a dressed hero with a bare one, so that
 * the expected shares can be worked out by hand. The other gives six heroes random levels and
 * holds that record, snapshot and battle controller come to the same numbers.
 */
using Content;

public class HeroStrengthTests
{
    /// <summary>An accessory and its properties, in tables of the test's own.</summary>
    sealed class Items : IAssetSource
    {
        static readonly AccessoriesData Tables = new()
        {
            listAccessoriesData =
            [
                new() { id = 1, listIdsPropertype = [1, 2], battlePoint = 30, battlePointInc = 2 },
                new() { id = 2, listIdsPropertype = [1, 3] },
            ],
            listPropertiesData =
            [
                new() { id = 1, statType = StatType.PhysicalDamage, valuePerLevel = [0.1f, 0.5f] },
                new() { id = 2, statType = StatType.Health, isNormal = true, value = 1000 },
                new() { id = 3, statType = StatType.PhysicalDefense, valuePerLevel = [0.5f], betweenHeroes = 2 },
            ],
        };

        public IEnumerable<string> Paths => ["Accessories/AccessoriesData"];
        /// <summary>
        /// Goes by the type and not by the path; null for other types leaves them to the game's own
        /// content.
        /// </summary>
        public object? Load(string path, Type type) => type == typeof(AccessoriesData) ? Tables : null;
    }

    [Fact]
    public void Items_add_amounts_and_shares_of_level_and_gear()
    {
        using var game = Headless.Start(1, [new Items(), .. GameContent.Sources]);
        var (hub, log) = (Hub, game.Listen());
        var bare = hub.GetStatsByDataPlayerInGame(new());
        // The list holds pairs of id and level: accessory 1 at level 0, a -1 that adds nothing,
        // accessory 2 at level 0. Both accessories carry property 1, so damage grows by 0.1 + 0.1;
        // property 3 adds a share of 0.5 to defense, and property 2, being isNormal, a plain 1000
        // to health.
        var dressed = hub.GetStatsByDataPlayerInGame(new() { al = [1, 0, -1, 5, 2, 0] });
        Assert.Equal((int)(bare[StatType.PhysicalDamage] * 1.2f), dressed[StatType.PhysicalDamage], 1f);
        Assert.Equal((int)(bare[StatType.PhysicalDefense] * 1.5f), dressed[StatType.PhysicalDefense], 1f);
        Assert.Equal(bare[StatType.Health] + 1000, dressed[StatType.Health]);
        // Here the share of property 3 is multiplied by its betweenHeroes: 0.5 * 2 = 1, which
        // doubles the bare defense.
        var amongHeroes = hub.GetStatsByDataPlayerInGame(new() { al = [2, 0] }, betweenHeroes: true);
        Assert.Equal(bare[StatType.PhysicalDefense] * 2, amongHeroes[StatType.PhysicalDefense], 1f);
        Assert.Empty(log);

        // Property 3 has a value for level 0 only, so level 1 adds nothing to defense and is
        // logged once.
        Assert.Equal(bare[StatType.PhysicalDefense], hub.GetStatsByDataPlayerInGame(new() { al = [2, 1] })[StatType.PhysicalDefense]);
        Assert.EndsWith("Level is over: 1", Assert.Single(log));
        // A point of damage counts 40, of defense 20, of health 1; the last 30 is the battlePoint
        // of accessory 1 at level 0.
        Assert.Equal(40 * (int)(bare[StatType.PhysicalDamage] * 1.1f) + 20 * bare[StatType.PhysicalDefense] + bare[StatType.Health] + 1000 + 30,
            hub.GetBattlePoint(new() { al = [1, 0] }));
    }

    [Fact]
    public void A_hero_is_as_strong_in_its_record_as_in_its_snapshot_and_in_battle()
    {
        using var battle = new Battlefield();
        var hub = Hub;
        hub.Init();
        for (var hero = 0; hero < 6; hero++)
        {
            hub.CreateHero(hero, $"Hero {hero}");
            hub.SelectPlayerStartGame(hero);
            var record = hub.currentDataPlayer!;
            record.Level = Dice.Between(0, 500);
            record.rebirthLevel = hero % 3;
            foreach (var item in new[] { record.itemWeapon, record.itemArmor, record.itemRing, record.itemVong }) item.level = Dice.Between(0, 500);
            record.skillData = [.. Enumerable.Range(0, 20).Select(skill => new SkillDataPlayer(skill, Dice.Between(1, 11), 0, skill % 2 == 0, false))];

            var (stats, snapshot) = (hub.GetHeroStat()!, hub.GetDataPlayerInGamePlay());
            // The snapshot is written and read again first, so a stat that gets lost on that way
            // shows here.
            Assert.Equal(stats, hub.GetStatsByDataPlayerInGame(Records.Read<DataPlayerInGamePlay>(Records.Write(snapshot))));
            var fighter = new StatPlayerController(battle.Hero());
            fighter.LoadBaseStats(ObjectDataManager.Instance.GetHeroDataLevel(snapshot.h, snapshot.l), snapshot);
            Assert.Equal((stats[StatType.PhysicalDamage], stats[StatType.PhysicalDefense], stats[StatType.Health]),
                (fighter.physicalDamage.GetFinal(), fighter.physicalDefense.FinalValue, fighter.health.Hp));
            // Keeps the equalities above from passing on zeros.
            Assert.True(stats[StatType.PhysicalDamage] > 0);
        }
    }
}
