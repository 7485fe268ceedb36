/// <summary>What the menus know of battles, and hand to them.</summary>
public class HandOverTests
{
    static ModeManager Modes => ModeManager.Instance;

    [Theory]
    [InlineData(19, true, false)]
    [InlineData(20, true, true)]
    [InlineData(20, false, false)]
    public void The_arena_wants_a_won_stage_and_a_hero_of_level_21(int level, bool isWon, bool opens)
    {
        using var player = new Player();
        // Levels are stored from 0, so 20 is the hero's level 21 and just enough, while 19 is one
        // short.
        player.Hub.HeroLv.SetLevel(level);
        var row = Modes.dataUnlockPVP;
        if (isWon) MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, row.mapId, row.stageRequired, 1, 60, 60, 0, 0);
        Assert.Equal((21, isWon, opens), (Modes.RequireLevelToUnlockPVP, Modes.CanUnlockPVPMode, Modes.CanPlayPVPMode));
    }

    [Fact]
    public void A_battle_takes_only_what_was_chosen_for_it()
    {
        using var player = new Player();
        // Two minutes and 30 seconds are handed over as 150 seconds.
        player.Hero.timeBestSurvival = new(2, 30);
        var battle = DataSceneManager.Instance;
        // The flags turn into the positions of those that are set: true at 0 and 2 gives "0 2".
        battle.SaveDataPVE(TypeLevelMap.Hard, 0, 2, [true, false, true, false]);
        Assert.Equal(
            "Hard, land 0, stage 2, with 0 2",
            $"{battle.typeLevelMap}, land {battle.mapId}, stage {battle.stageId}, with {string.Join(' ', battle.dataPowerUp)}");
        Assert.NotNull(battle.map);
        // A raid takes no power-ups, so those of the stage before must be gone and not carried
        // along.
        battle.SaveDataRaid(TypeLevelMap.Normal, 1, 3);
        Assert.Equal((1, 3, 0), (battle.mapId, battle.stageId, battle.dataPowerUp.Count));
        battle.SaveDataSurvival([false, true]);
        Assert.Equal((150, "1"), (battle.bestTimeSurvival, string.Join(' ', battle.dataPowerUp)));
    }
}
