/*
 * Checks the table of achievements: its texts and rewards, the deeds that fulfil it, the paying of
 * gems and the list the player sees. Rows and Row read the loaded table, so a player must exist
 * before they are used. Deeds maps an id to the smallest thing that reaches it, and its keys are
 * also the cases of It_is_reached_by_its_deed. The other tests either bring about progress through
 * the counters and the hub or write ids straight into the claimed list, and then look at the quest
 * window, the managers or the gems.
 */
using System.Text.RegularExpressions;
using static Game.TypeResourcesValue;
using static Quester;

/// <summary>What the player has achieved pays gems, once for each step.</summary>
public class AchievementTests
{
    static List<AchievementCsv> Rows => ObjectDataManager.Instance.dataAchievement.listAchievement;
    /// <summary>
    /// Find gives null for an unknown id, so a misspelt one fails at the first use of the result.
    /// </summary>
    static AchievementCsv Row(string id) => Rows.Find(row => row.idString == id)!;

    [Fact]
    public void Each_says_what_it_asks_for_and_what_it_pays()
    {
        using var player = New();
        for (var i = 0; i < Rows.Count; i++)
        {
            var (row, text) = (Rows[i], Rows[i].Task);
            // The id of a row must equal its place in the list, and the reward must read as one
            // resource with the row's value.
            Assert.Equal((i, $"Resources_1_{row.rewardValue}"), (row.id, $"{row.reward}"));
            // A task for a single step names no number, except for RoadToGlory, where the number
            // is always told. Regex takes the first run of digits and gives an empty string if
            // there is none, so 150 steps need "150" and one step needs "".
            var tellsNumber = row.totalSteps > 1 || row.type == AchievementType.RoadToGlory;
            Assert.Equal(tellsNumber ? $"{row.totalSteps}" : "", Regex.Match(text, @"\d+").Value);
            // The text shown must not be the raw description from the table.
            Assert.NotEqual(row.description, text);
        }
    }

    /// <summary>
    /// Gear levels are stored from zero, so 9 stands for step 10. A new entry becomes a test case
    /// by itself, as Ids is made from the keys.
    /// </summary>
    static readonly Dictionary<string, Action<Player>> Deeds = new()
    {
        ["achievement_knight_i"] = player => player.Device.bonusLevelUp = 10,
        ["achievement_perfectionism_i"] = player => Win(TypeLevelMap.Normal, map: 0, stages: 7),
        ["achievement_monster_hunter_i"] = player =>
        {
            // Eight different kinds, one of each: here the variety counts, whereas
            // achievement_combative_i is reached with 150 of one kind.
            for (var kind = 0; kind < 8; kind++) player.Beat(kind, 1);
        },
        ["achievement_combative_i"] = player => player.Beat(monster: 1, 150),
        ["achievement_generous_man_i"] = player => player.Spend(Soul, 100),
        ["achievement_bloodthirsty_i"] = player => player.Hub.GetDataCreatePlayerInfo().LvWeapon = 9,
        ["achievement_fear_of_death_i"] = player => player.Hub.GetDataCreatePlayerInfo().LvArmor = 9,
        ["achievement_immortal_i"] = player => player.Hub.GetDataCreatePlayerInfo().LvRing = 9,
        ["achievement_artificer_i"] = player => player.Hub.GetDataCreatePlayerInfo().LvVong = 9,
        ["achievement_combat_expert_i"] = player => GameCounter.Instance.AddPassBattle(10, TypeMode.PVEMode, 0, 0),
        ["achievement_cavalryman_is_nothing_i"] = player => Win(TypeLevelMap.Normal, map: 0, stages: 15),
        ["achievement_insect_again_iv"] = player => Win(TypeLevelMap.Nightmare, map: 5, stages: 15),
        ["achievement_battle_time_i"] = player => GameCounter.Instance.AddPassBattle(5, TypeMode.Ladder, 0, 0),
        ["achievement_road_to_glory_ii"] = player => GameCounter.Instance.TrySaveBestPVPRank(100),
        ["achievement_rebirth_i"] = player => player.Hero.rebirthLevel = 1,
        ["achievement_become_a_god"] = player =>
        {
            // Fifteen stages of land 5 have to be won in each difficulty of the list, not only in
            // one.
            foreach (var difficulty in UtilityGame.listTypeMap) Win(difficulty, map: 5, stages: 15);
        },
    };

    /// <summary>
    /// Wins the stages from 0 up to stages - 1, each with three stars. With 7 the last one is stage
    /// 6.
    /// </summary>
    static void Win(TypeLevelMap difficulty, int map, int stages)
    {
        for (var stage = 0; stage < stages; stage++) MapLevelManager.Instance.DoneLevelStateGame(difficulty, map, stage, 3, 60, 60, 0, 0);
    }

    public static TheoryData<string> Ids => [.. Deeds.Keys];

    /// <summary>
    /// The row is checked before and after the deed, so one that could be claimed from the start
    /// would fail too.
    /// </summary>
    [Theory, MemberData(nameof(Ids))]
    public void It_is_reached_by_its_deed(string id)
    {
        using var player = New();
        player.ComeBack(days: 0);
        Assert.False(Row(id).IsCanReward);
        Deeds[id](player);
        Assert.True(Row(id).IsCanReward);
    }

    /// <summary>The weakest piece counts, of whichever hero has the best.</summary>
    [Fact]
    public void All_gear_is_as_good_as_its_weakest_piece()
    {
        using var player = new Player(heroes: 2);
        // Best of both heroes by slot: weapon 9, armour 2, ring 5, vong 7. The best weapon gives
        // step 10, and the lowest of the four, the armour at 2, gives step 3. Levels are stored
        // from zero, hence one more each time.
        var (first, second) = (player.Device.listPlayerCreated[0], player.Device.listPlayerCreated[1]);
        (first.LvWeapon, second.LvWeapon, first.LvArmor, first.LvRing, second.LvVong) = (4, 9, 2, 5, 7);
        Assert.Equal((10, 3), (Row("achievement_bloodthirsty_i").CurrentStep, Row("achievement_perfect_armed_i").CurrentStep));
    }

    /// <summary>The next step of its kind takes its place; Enter goes on until nothing is left.</summary>
    [Fact]
    public void Gems_are_paid_once()
    {
        using var player = New();
        player.ComeBack(days: 0);
        // A hundred battles fulfil several steps of one kind at once, so more than one reward is
        // waiting.
        GameCounter.Instance.AddPassBattle(100, TypeMode.PVEMode, 0, 0);
        var gems = player.Has(Soul);
        player.Game.Press("Quests");
        var dot = SceneMainMenu.Instance.controlsUI.controlUIQuestAchievement!.achievementWaits;
        Assert.True(dot.On);
        player.Game.Press("Take it");
        Assert.Equal(gems + 5, player.Has(Soul));
        // The first press paid 5 gems; these four collect the other 10, and the dot goes out when
        // nothing is left.
        player.Game.Keys("! ! ! !");
        Assert.False(dot.On);
        // The game ends abruptly and is started again, so the claims must have been saved by then.
        // Claiming each row once more may not add to the 15 gems.
        player.ReturnKilled();
        player.ComeBack(days: 0);
        foreach (var row in Rows) AchievementManager.Instance.ClaimAchievement(row.id);
        Assert.Equal((gems + 15, false), (player.Has(Soul), SceneMainMenu.Instance.isCanRewardDaAchievement));
    }

    /// <summary>
    /// A taken row shows its tick and keeps silent; one that isn't reached yet has no tick and
    /// answers with the sound of a refusal.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void One_that_was_taken_is_silent(bool wasTaken)
    {
        using var player = New();
        player.ComeBack(days: 0);
        // All ids are marked as taken, so the first row shown is a taken one, whichever it is.
        if (wasTaken) player.Hub.dataAccount!.achievementData.claimed.AddRange(Rows.Select(static row => row.idString));
        player.Game.Press("Quests");
        player.Game.Press("Fame");
        player.Game.Run(1);
        var row = Scenes.FindAll<UIItemAchievement>().Find(static row => row.Shown)!;
        var ears = new Ears("Sounds/Deined");
        player.Game.Tap(row.Get<Widget>()!);
        Assert.Equal((wasTaken, !wasTaken), (row.tickImage.On, ears.Hear()));
    }

    /// <summary>Rows that can't be pressed yet are read, too, before the keys leave for the shop below. The way back leads to what can be claimed.</summary>
    [Fact]
    public void Keys_read_the_list_to_its_end()
    {
        using var player = Player.InMenu();
        player.Win(20);
        player.EnterMenu();
        player.Game.Press("Quests");
        player.Game.Press("Fame");
        player.Game.Run(1);
        var window = Focus.Leading!;
        // Four steps down must leave the focus inside this window although the list has scrolled,
        // which shows that the rows were walked through and not jumped over.
        player.Game.Keys("v v v v");
        player.Game.Run(1);
        Assert.True(window.Target!.Object.IsBelow(window.Object));
        Assert.True(window.Object.AllBelow<ScrollArea>().Find(static list => list.Shown)!.Position > 90);
        // No key is said to take anything there.
        Assert.Null(window.Pressed);
        // Three more down and seven up, so the way up is as long as the whole way down. It has to
        // end on a row whose button is on, which means one that can be claimed.
        player.Game.Keys("v v v ^ ^ ^ ^ ^ ^ ^");
        Assert.True(window.Target!.Get<UIItemAchievement>() is { button.On: true });
    }

    /// <summary>One of each kind, the last one also when it is done.</summary>
    [Fact]
    public void The_list_shows_the_next_of_each_kind()
    {
        using var player = New();
        player.ComeBack(days: 0);
        var claimed = player.Hub.dataAccount!.achievementData.claimed;
        // With all steps of these two kinds claimed, no next one is left, and the last must still
        // be shown. Of Combative only the first is claimed, so the second takes its place.
        claimed.AddRange(Rows.Where(row => row.type is AchievementType.Level or AchievementType.BecomeAGod).Select(row => row.idString));
        claimed.Add("achievement_combative_i");
        // ToDictionary throws if a kind comes twice, so this line already checks that there is one
        // row for each. The comparison of the keys below checks that no kind is missing.
        var shown = AchievementManager.GetListAchievementCurrent()
            .ToDictionary(row => row.type, row => row.idString);
        Assert.Equal((Last(AchievementType.Level), Last(AchievementType.BecomeAGod), "achievement_combative_ii"),
            (shown[AchievementType.Level], shown[AchievementType.BecomeAGod], shown[AchievementType.Combative]));
        Assert.Equal(Rows.Select(row => row.type).Distinct().Order(), shown.Keys.Order());

        // Takes the last row of the kind in table order, so it relies on the steps standing in the
        // table from first to last.
        static string Last(AchievementType type) => Rows.FindLast(row => row.type == type)!.idString;
    }
}
