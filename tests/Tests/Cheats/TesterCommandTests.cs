/// <summary>What testers order in the console.</summary>
public class TesterCommandTests
{
    /// <summary>Those who come next do the same.</summary>
    [Fact]
    public void Heroes_of_a_team_battle_stand_still_until_told_to_fight_on()
    {
        using var fight = new HeroFight();
        DataPlayerInGamePlay Hero(int id) => HeroFight.Hero(id, 30, $"Hero {id}");
        // One hero against two, so that a second opponent is there to come after the first has
        // fallen.
        fight.BeginTeams([Hero(0)], [Hero(1), Hero(2)]);
        Hub.isTest = true;
        Assert.Equal("They stand still.", fight.Game.Order("SetAutoPlayer"));
        fight.Game.Run(1);
        // Measured one second after the order, and compared three seconds later.
        var places = (HeroFight.Own.positionX, HeroFight.Other.positionX);
        fight.Game.Run(3);
        Assert.Equal(places, (HeroFight.Own.positionX, HeroFight.Other.positionX));
        // Far more than a hero's health: the first opponent falls, and the wait and Arrive bring
        // the next one.
        HeroFight.Other.stat.health.Minus(1e9f);
        fight.Game.Run(4.1);
        fight.Arrive();
        // The newcomer arrives after the order was given and must stand still as well. The same
        // order once more sets both sides going.
        Assert.False(HeroFight.Other.autoController.IsAuto);
        Assert.Equal("They fight on.", fight.Game.Order("SetAutoPlayer"));
        Assert.True(HeroFight.Own.autoController.IsAuto && HeroFight.Other.autoController.IsAuto);
    }

    /// <summary>
    /// Groups are parted by spaces, their seven values by commas. The first two values are zone and
    /// turn, the third the monster. In the first case zone 0 gets two of monster 5, then 7 in its
    /// next turn, and zone 1 gets one more 5: read zone by zone, that is 5 5 7 5. False may also be
    /// written with a capital.
    /// </summary>
    [Theory]
    [InlineData("0,0,5,false,3~5,2,0 0,1,7,true,9,1,0 1,0,5,False,3,1,0", "4 come", "5 5 7 5")]
    [InlineData("0,0,5,maybe,3,2,0", "Seven values each, please: numbers, and true or false for the fourth.", "")]
    [InlineData("0,0,999,false,3,2,0", "Monsters have numbers from 0 to", "")]
    [InlineData("nobody", "Monsters have numbers from 0 to", "")]
    public void A_trial_brings_whom_a_tester_names(string text, string answer, string come)
    {
        using var player = Player.InMenu(level: 9);
        player.Hub.isTest = true;
        var gold = player.Has(TypeResourcesValue.Gold);
        // Only the beginning is compared, as the highest number follows in the text.
        Assert.StartsWith(answer, player.Game.Order("AddData " + text));
        player.Game.Run(2);
        // A refused text must leave the player in the menu.
        if (come == "")
        {
            Assert.Equal("mainMenu", Scenes.Current);
            return;
        }
        var battle = (ManagerHeroTryingMode)ManagerModeBase.Instance;
        var ids = battle.DataEnemyState.spawnPoinEnemy.SelectMany(static zone => zone.turnEnemy).SelectMany(static turn => turn.dataEnemy).Select(static foe => foe.id);
        Assert.Equal((come, 4), (string.Join(' ', ids), battle.TotalEnemyRemaining));
        battle.BackMenu();
        player.Game.RunUntil(static () => Scenes.Current == "mainMenu", 5);
        // The trial neither pays nor teaches. HeroLv counts from 0, so 8 is still the level 9 of
        // the start.
        Assert.Equal((gold, 8), (player.Has(TypeResourcesValue.Gold), player.Hub.HeroLv.Lv));
        // The next trial is a usual one.
        ManagerHeroTryingMode.Try(0, SourceTryHero.LimitedOffer);
        player.Game.RunUntil(static () => ManagerModeBase.Instance is ManagerHeroTryingMode { TotalEnemyRemaining: > 4 }, 5);
    }

    /// <summary>
    /// Parts are joined by ~, values by colons. For skins only the part that begins with 0 shows
    /// up, with 5 and 7; with 1:6 alone the answer is empty. A booster that lacks its third value
    /// gets a 0, so 1:2 becomes 1 2 0.
    /// </summary>
    [Theory]
    [InlineData("GetSkin 1:6~0:5:7", "5 7")]
    [InlineData("GetSkin 1:6", "")]
    [InlineData("GetBooster 1:2~4:5:6", "1 2 0, 4 5 6")]
    [InlineData("GetNumberUsedSkill 12", "3")]
    [InlineData("GetNumberUsedSkill 13", "0")]
    [InlineData("GetAmountResoureUsed Gold", "7")]
    [InlineData("GetKilledEnemy 3", "5")]
    [InlineData("GetKilledEnemy 4", "0")]
    public void Lists_and_counts_can_be_looked_up(string question, string answer)
    {
        using var player = new Player();
        // Nobody has used skill 13: the game reports that in its log and still answers 0.
        player.Game.Expect("Skill id not found, skill id = 13");
        // The three counts differ, so an answer from the wrong counter is noticed.
        GameCounter.Instance.AddUsedSkillTime("12", 3);
        GameCounter.Instance.AddUsedResourceAmount(TypeResourcesValue.Gold, 7);
        GameCounter.Instance.allTimeCounterData.AddKilledEnemy("3", 5);
        Assert.Equal(answer, player.Game.Order(question));
    }

    /// <summary>The last day counts among those that are left.</summary>
    [Theory]
    [InlineData(0, "EventWheel 7 of 7 days more, EventStage always, EventDynamic 7 of 7 days more")]
    [InlineData(6, "EventWheel 1 of 7 days more, EventStage always, EventDynamic 1 of 7 days more")]
    public void The_guests_of_today_are_told_with_their_days(int later, string answer)
    {
        using var player = Player.InMenu(level: 20);
        // Six days later, 7 minus 6 leaves 1: the last day is told as 1, not as 0. EventStage has
        // no end to count towards.
        player.Game.Later(TimeSpan.FromDays(later));
        player.Game.Run(1);
        var log = player.Game.Listen();
        Commands.Run("GetEvent");
        player.Game.Run(1);
        Assert.Equal($"Info: Events: {answer}", log[^1]);
    }

    [Fact]
    public void Coins_of_an_event_fall_where_a_monster_stands()
    {
        using var fight = new StageFight();
        Hub.isTest = true;
        // The hero walks to the right until a monster has come, because the coin falls where one
        // stands.
        Controls.Hold("Horizontal+");
        fight.Game.RunUntil(static () => ManagerModeBase.Instance.listEnemies.Count > 0, 30);
        Assert.Equal("1", fight.Game.Order("ThrowEventCoin"));
        Assert.Single(Scenes.FindAll<EventCoinInGame>());
    }

    /// <summary>The two change places, in windows that open later, too; the next scene shows all as it is drawn.</summary>
    [Fact]
    public void Pieces_stand_for_others_until_the_scene_is_left()
    {
        using var player = Player.InMenu();
        // Made before the exchange. It keeps the name it was given, soul; only the drawing behind
        // the name changes.
        var icon = new Picture { Sprite = "soul" };
        Assert.Equal("Nobody has drawn sould.", player.Game.Order("ChangeNameSprite coin sould"));
        // Both pairs hold at once and aren't applied one after the other: coin shows soul and
        // doesn't turn back into coin through the second pair.
        Assert.Equal("coin > soul\nsoul > coin", player.Game.Order("ChangeAtlasFind coin>soul soul>coin"));
        Assert.Equal(("soul", "coin", "soul"), (Shown("coin"), Shown("soul"), icon.Sprite));
        // Pictures that are already on the screen must have changed as well, not only new ones.
        Assert.Contains("coin", Scenes.FindAll<Picture>().Where(static picture => picture.Sprite == "soul").Select(static picture => picture.Region!.Name));
        player.EnterMenu();
        Assert.Equal(("coin", "soul"), (Shown("coin"), Shown("soul")));

        static string Shown(string piece) => new Picture { Sprite = piece }.Region!.Name;
    }

    /// <summary>
    /// The 28th is a Sunday: at 23:59 its week has one minute left. The 29th is itself a Monday and
    /// counts towards the week that ends seven days after it began.
    /// </summary>
    [Theory]
    [InlineData(27, "2025-12-29 00:00")]
    [InlineData(28, "2025-12-29 00:00")]
    [InlineData(29, "2026-01-05 00:00")]
    public void The_week_ends_before_the_next_Monday(int day, string end)
    {
        using var player = Player.InMenu();
        Today.Set(new(2025, 12, day, 23, 59, 0));
        Assert.Equal(end, player.Game.Order("TimeEndOfWeekZoneZero"));
    }

    [Fact]
    public void The_pace_of_pictures_is_tried_without_a_change_to_the_settings()
    {
        using var player = Player.InMenu();
        var quality = player.Hub.Quality;
        // Each order moves one step on in a round of three: after 30 comes 40 again.
        Assert.Equal("40 50 30 40", string.Join(' ', Enumerable.Range(0, 4).Select(_ => player.Game.Order("SetFrameRate"))));
        Assert.Equal(quality, player.Hub.Quality);
    }
}
