/*
 * Checks the offers of WhereHeGoesOn for a hero who is at the top in levels, gear and stars.
 * WithAllStars brings the campaign singleton to that state, then each test records more wins
 * through DoneLevelStateGame and asks again. The campaign is reached through a static instance, so
 * a test makes its player before its first question.
 */
using static Game.TypeLevelMap;
using static Game.TypeResources;

/// <summary>Where the signpost leads whoever has all stars.</summary>
public class LateGoalTests
{
    const int Recipe = 21;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    static Player WithAllStars()
    {
        var player = new Player();
        player.Hub.HeroLv.UnlockAll = true;
        player.Hub.HeroLv.SetLevel(UtilityGame.MAX_HERO_LEVEL);
        foreach (var piece in (DataItemEUEquip[])[player.Hero.itemWeapon, player.Hero.itemArmor, player.Hero.itemRing, player.Hero.itemVong]) piece.level = UtilityGame.MAX_HERO_LEVEL;
        // Three stars and 30 seconds on 90 stages of each difficulty leave neither a star nor an
        // unwon stage to offer.
        foreach (var difficulty in UtilityGame.listTypeMap)
            for (var stage = 0; stage < 90; stage++)
                Campaign.DoneLevelStateGame(difficulty, stage / 15, stage % 15, 3, 30, 30, 0, 0);
        Campaign.SetMapProcess();
        LanguageManager.Instance.InitLanguage();
        return player;
    }

    static void Give(Player player, TypeResources kind, int id, int count) =>
        player.Ledger.AddResource(kind, id, count, "test", "", isBuy: false);

    [Fact]
    public void He_finds_what_his_next_jewel_needs_then_beats_his_weakest_time()
    {
        using var player = WithAllStars();
        Give(player, Recipes, Recipe, 1);
        // With 20 of a material in hand the next offer has to name the next one, so the loop also
        // checks the order of the recipe.
        foreach (var material in AccessoriesHelper.GetRecipesData(Recipe).materialsRequired.Select(needed => needed.idMat))
        {
            var next = Campaign.WhereHeGoesOn();
            Assert.Equal(AccessoriesHelper.GetMaterialsData(material).NameLocalize, next.Why);
            Assert.Contains(DropGroups.Open(next.Difficulty, next.Map, next.Stage), group => group.Average(Materials, material) > 0);
            Give(player, Materials, material, 20);
        }
        // 300 seconds read as 05:00, the weakest time beside the 30 of the other wins.
        var stage = new StageOnOffer(Hell, 2, 7) { Why = "beat 05:00" };
        Campaign.DoneLevelStateGame(Hell, 2, 7, 3, 300, 300, 0, 0);
        Assert.Equal(stage, Campaign.WhereHeGoesOn());
        // In vain.
        Campaign.DoneLevelStateGame(Hell, 2, 7, 3, 301, 300, 0, 0);
        Assert.NotEqual(stage, Campaign.WhereHeGoesOn());
    }

    /// <summary>He can't be faster anywhere: for evenings the same stage was all that he was offered.</summary>
    [Fact]
    public void Who_has_tried_in_vain_everywhere_is_led_on()
    {
        using var player = WithAllStars();
        // One second slower than the best of 30, on each Hell stage.
        for (var stage = 0; stage < 90; stage++) Campaign.DoneLevelStateGame(Hell, stage / 15, stage % 15, 3, 31, 30, 0, 0);
        HashSet<int> offered = [];
        for (var fight = 0; fight < 10; fight++)
        {
            offered.Add(Campaign.WhereHeGoesOn().Id);
            // Nothing else is recorded between two questions, so the won fight has to move the
            // offer on.
            GameCounter.Instance.AddWinBattle(1, TypeMode.PVEMode, 0, 0, 1);
        }
        Assert.Equal(10, offered.Count);
    }
}
