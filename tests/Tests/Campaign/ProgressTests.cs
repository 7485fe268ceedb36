/*
 * Checks how won stages move a player through the campaign: what is unlocked, which values of a
 * run are kept, how hard automatic play goes on and which stage counts as the current one. The Win
 * helper records a victory through DoneLevelStateGame directly, so no fight has to run, and the
 * tests then question MapLevelManager by way of Campaign. That manager is reached through a shared
 * Instance, so each test creates its own Player first and disposes of it at the end.
 */
using static Game.TypeLevelMap;

public class ProgressTests
{
    /// <summary>
    /// An index, not a count: a loop over a land runs up to and including it, while
    /// MAX_STAGE_IN_MAP serves as a count for Enumerable.Range.
    /// </summary>
    const int Boss = UtilityGame.MAX_STAGE_ID;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    /// <summary>
    /// Passes the same seconds for both time arguments. The result is that of DoneLevelStateGame:
    /// true for the first win of a stage, false for a repeated one, as the test of the second win
    /// shows.
    /// </summary>
    static bool Win(TypeLevelMap difficulty, int map, int stage, int stars = 3, int seconds = 80, int gold = 300) =>
        Campaign.DoneLevelStateGame(difficulty, map, stage, stars, seconds, seconds, gold, exp: 60);

    [Fact]
    public void A_new_player_may_play_the_first_stage_only()
    {
        using var player = new Player();
        // Walks through all difficulties, lands and stages, so one stage too many fails the test
        // as surely as a missing one. The query is lazy and runs inside the first assertion, which
        // therefore has to stand before isTest is set.
        var open = from difficulty in UtilityGame.listTypeMap
                   from map in Enumerable.Range(0, Campaign.NumberMap)
                   from stage in Enumerable.Range(0, UtilityGame.MAX_STAGE_IN_MAP)
                   where Campaign.IsUnlocked(difficulty, map, stage)
                   select (difficulty, map, stage);
        Assert.Equal([(Normal, 0, 0)], open);
        // GetLevelMapMaxPass answers Normal even for a stage nobody has won, so its answer alone
        // is no proof of a victory. GetLevelMapMaxUnlock does tell the closed stage apart, with
        // None.
        Assert.Equal((Normal, None, Normal), (Campaign.GetLevelMapMaxUnlock(0, 0), Campaign.GetLevelMapMaxUnlock(0, 1), Campaign.GetLevelMapMaxPass(3, 3)));
        // The test switch opens stages without marking them as won, hence the two opposite answers
        // for the same stage.
        player.Hub.isTest = true;
        Assert.True(Campaign.IsUnlocked(Hell, 5, Boss));
        Assert.False(Campaign.IsCompletedStage(Hell, 5, Boss));
    }

    [Fact]
    public void The_boss_opens_the_next_land_and_three_stars_the_next_difficulty()
    {
        using var player = new Player();
        // Two stars on the boss are enough for the next land and for a completed map, although no
        // other stage of land 0 was won. They are too few for Hard.
        Win(Normal, 0, Boss, stars: 2);
        Assert.True(Campaign.IsUnlocked(Normal, 1, 0) && Campaign.IsCompletedMap(Normal, 0));
        Assert.False(Campaign.IsUnlocked(Hard, 0, Boss));
        Win(Normal, 0, Boss, stars: 3);
        Assert.True(Campaign.IsUnlocked(Hard, 0, Boss));
        // A harder difficulty opens stage by stage: the three stars were won on the boss, so Hard
        // stays shut at stage 0.
        Assert.False(Campaign.IsUnlocked(Hard, 0, 0));
    }

    /// <summary>The hardest that its stars allow, never harder than chosen.</summary>
    [Theory]
    [InlineData(Normal, 3, 0, Normal)]
    [InlineData(Hell, 0, 3, Extreme)]
    [InlineData(Hell, 3, 0, Hard)]
    [InlineData(Hard, 3, 3, Hard)]
    [InlineData(Nightmare, 2, 1, Normal)]
    public void Automatic_play_goes_on_as_hard_as_it_may(TypeLevelMap chosen, int starsOnNormal, int starsOnHard, TypeLevelMap played)
    {
        using var player = new Player();
        // Zero stands for a stage that was not won at all, so no victory is recorded for it.
        if (starsOnNormal > 0) Win(Normal, 0, 4, starsOnNormal);
        if (starsOnHard > 0) Win(Hard, 0, 4, starsOnHard);
        // Three stars on one difficulty open the next: with Hell chosen, three on Normal lead to
        // Hard, and three on Hard lead to Extreme even without a win on Normal. Two on Normal and
        // one on Hard open nothing further, so Nightmare falls back to Normal.
        Assert.Equal(played, Campaign.GetTypeMapAutoNext(chosen, 0, 4));
    }

    [Fact]
    public void A_second_win_keeps_the_best_stars_and_the_last_run()
    {
        using var player = new Player();
        Assert.True(Win(Hard, 2, 5, stars: 3, seconds: 70, gold: 100));
        Assert.False(Win(Hard, 2, 5, stars: 1, seconds: 125, gold: 250));
        // Leaving and choosing the hero again before reading shows that the result outlasts the
        // session, not just the object that Win changed.
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        var kept = Campaign.GetmapDataState(Hard, 2, 5)!;
        // The time prints as minutes and seconds: 125 seconds of the second run become <2, 5>.
        // Gold comes from that run too, while the stars stay at the 3 of the first.
        Assert.Equal("3 stars in <2, 5>, 250 gold more", $"{kept.star} stars in {kept.clearTime}, {kept.goOb} gold more");
        Assert.True(kept.IsComplete);
        Assert.Equal((3, 3, 0), (Campaign.GetMapStar(), Campaign.GetMapStar(2, 5, Hard), Campaign.GetMapStar(2, Easy)));
        Assert.Equal(UtilityGame.GetStageId(Hard, 2, 5), player.Hub.dataAccount!.userTrackingData.StageMax);
    }

    [Fact]
    public void The_campaign_knows_where_the_player_has_come_to()
    {
        using var player = new Player();
        Campaign.SetMapProcess();
        Assert.Equal((0, 0), (Campaign.mapProcessing, Campaign.stageProcessing));
        for (var stage = 0; stage <= Boss; stage++) Win(Normal, 0, stage);
        Win(Normal, 1, 0);
        // Leaves a gap at stage 1 of land 1. The position must be that gap, not the stage behind
        // the furthest win.
        Win(Normal, 1, 2);
        Campaign.SetMapProcess();
        Assert.Equal((1, 1), (Campaign.mapProcessing, Campaign.stageProcessing));
        // The gap in land 1 is still there, but a won boss carries the position past its land.
        // With the last boss beaten it rests on that boss instead of running out of range.
        for (var map = 1; map < Campaign.NumberMap; map++) Win(Normal, map, Boss);
        Campaign.SetMapProcess();
        Assert.Equal((Campaign.NumberMap - 1, Boss), (Campaign.mapProcessing, Campaign.stageProcessing));
    }

    [Fact]
    public void Only_power_ups_that_are_there_are_used()
    {
        using var player = new Player();
        ModeManager.Instance.CurrentModePlay = TypeMode.SurvivalMode;
        Assert.Equal(1, Campaign.MaxItemsPowerUp);
        player.Ledger.AddResource(TypeResources.PowerUp, 0, 2);
        // Kinds 0 and 2 are asked for, but only kind 0 is in stock: it goes from 2 to 1, and kind
        // 2 stays at 0 instead of falling below.
        Campaign.UsePowerUp([true, false, true, false], TypeMode.SurvivalMode, -1, -1);
        Assert.Equal((1, 0), (Campaign.GetTotalPowerUp(0), Campaign.GetTotalPowerUp(2)));
        // Index 4 lies just past the four flags passed above, and must give false instead of an
        // exception.
        Assert.False(Campaign.UsedPower(4, TypeMode.SurvivalMode));
    }
}
