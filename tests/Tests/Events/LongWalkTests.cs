/*
 * Walks a hero through the EventLevelChallenges event in a simulated game: he sets out by pressing
 * buttons, his level is raised, and his steps are taken and checked. Each test has its own Player
 * with two heroes, moved to week 3 by the constructor and disposed of at the end. SetOut starts
 * the walk and TakeAll collects what is ready. Row then tells how the event sees the hero,
 * Progress what the account has stored and Page what the screen shows. These three look up their
 * object at each use, so they follow along after a restart or a change of scene.
 */
using static Game.LimitedEventType;

/// <summary>A fresh hero sets out and is paid at his milestones; each kind walks once.</summary>
public sealed class LongWalkTests : IDisposable
{
    readonly Player player = new(heroes: 2);

    public LongWalkTests()
    {
        LanguageManager.Instance.InitLanguage();
        player.GoTo(3);
    }

    public void Dispose() => player.Dispose();

    static ControlTabLimitedEventLevel Page => Scenes.Find<ControlTabLimitedEventLevel>()!;
    static UserDataEventLevelChallenges Progress => Hub.dataAccount!.dataEventLevelChallenges;
    /// <summary>
    /// Single throws unless exactly one row has this kind.
    /// </summary>
    static LiveEvent Row => LimitedEvents.Now.All.Single(row => row.Kind == EventLevelChallenges);

    /// <summary>
    /// The last run gives the game 1.1 seconds after the confirmation, so that the walk is recorded
    /// before a test reads Progress.
    /// </summary>
    void SetOut()
    {
        player.Visit(EventLevelChallenges);
        player.Game.Press("Set out");
        player.Game.Press("Yes");
        player.Game.Run(1.1);
    }

    /// <summary>Takes all that is ready, each of it twice.</summary>
    int[] TakeAll()
    {
        // The copy is needed because taking a step changes which ones are ready while the loop is
        // still running.
        foreach (var step in Row.Steps!.Now.Where(static step => step.IsReady).ToArray())
        {
            // The same step is taken twice in a row: the first call must give something, the
            // second null, or it would be paid double.
            Assert.NotNull(Row.Steps.Take(step, step.Rewards.allItem));
            Assert.Null(Row.Steps.Take(step, step.Rewards.allItem));
        }
        player.Game.Frames(1);
        // This is all that the first record has ever been rewarded, not just what this call took.
        // A second call with nothing new therefore still returns 0, 1, 2. Without a record the
        // index throws.
        return [.. Progress.historyChallenges[0].rewarded];
    }

    [Fact]
    public void Milestones_pay_once_and_the_next_walk_needs_another_hero()
    {
        SetOut();
        Assert.Equal((0, false), (Progress.GetCurrentData()!.heroId, Row.HasGift(player.Hub.dataAccount!)));
        player.SetLevel(20);
        Assert.True(Row.HasGift(player.Hub.dataAccount!));
        Assert.Equal([0, 1, 2], TakeAll());
        // The restart proves that the three rewards were stored: nothing is paid again and nothing
        // is forgotten.
        player.GoTo(4, killed: true);
        Assert.Equal([0, 1, 2], TakeAll());
        player.SetLevel(60);
        Assert.Equal([0, 1, 2, 3, 4, 5, 6], TakeAll());
        Assert.True(player.Hub.IsOwnedSkin(0, 5));
        player.Visit(EventLevelChallenges);
        player.GoTo(11, killed: true);
        player.Visit(EventLevelChallenges);
        Assert.True(Page.allButtonSelectHero[0].failed.On);
        // Hero 0 has used up his walk, so no step is ready or offers a Way. Hero 1 has not walked
        // yet, and choosing him brings a Way back to each step.
        Assert.DoesNotContain(Row.Steps!.Now, static step => step.IsReady || step.Way != null);
        Page.SelectHero(1);
        Assert.All(Row.Steps.Now, static step => Assert.NotNull(step.Way));
    }

    /// <summary>The horse speaks of what it has brought, not of what lies further along.</summary>
    [Fact]
    public void A_walk_that_has_ended_promises_nothing()
    {
        SetOut();
        player.SetLevel(20);
        TakeAll();
        player.GoTo(11, killed: true);
        player.Visit(EventLevelChallenges);
        const string brought = "Stamina: I carried it, you have it.";
        var words = Scenes.Find<HostWords>()!.label;
        Assert.StartsWith(brought, words.Text);
        // Step 7 was not reached at level 20. Its task says so, while the host goes on speaking of
        // what was brought.
        Page.Choose(7);
        Assert.Equal("Too late for this one.", Page.task.Text);
        Assert.StartsWith(brought, words.Text);
        // A record that has ended without any reward leaves the host nothing to tell of, so he
        // falls back on his other line.
        Progress.historyChallenges.Add(new() { heroId = 1, isEnd = true });
        Page.SelectHero(1);
        Assert.StartsWith("The end of the road.", words.Text);
    }

    /// <summary>Else he would raise one who isn't paid for it.</summary>
    [Fact]
    public void Who_looks_at_another_kind_reads_that_one_is_on_the_way()
    {
        SetOut();
        Page.SelectHero(1);
        Assert.Contains("on the way", Page.task.Text);
    }

    /// <summary>He has it from the tailor.</summary>
    [Fact]
    public void A_costume_that_is_owned_becomes_a_recipe()
    {
        player.Hub.SetSkinOwned(0, 5);
        SetOut();
        player.SetLevel(60);
        Assert.Equal(TypeResources.Recipes, Row.Steps!.Now.ElementAt(6).Rewards.allItem.Single().type);
        TakeAll();
        Assert.Empty(Progress.GetCurrentData()!.rewardedSkinIds);
        // The skin must be in the list exactly once: taking step 6 may not add it a second time.
        Assert.Single(player.Device.dataSkinHeroes.GetDataSkinHero(0).ownedSkinsId, 5);
    }

    /// <summary>An old hero, or one of another kind, is led to the camp instead.</summary>
    [Theory]
    [InlineData(10, 0)]
    [InlineData(1, 1)]
    public void Only_a_fresh_hero_of_that_kind_sets_out(int level, int kind)
    {
        player.SetLevel(level);
        player.Visit(EventLevelChallenges);
        Page.SelectHero(kind);
        player.Game.Press("Set out");
        player.Game.Press("Yes");
        // Both cases press the same buttons, one with level 10, one with the other kind. They must
        // reach the camp within ten seconds and leave no record.
        player.Game.RunUntil(static () => Scenes.Current == nameof(NameScene.SelectCharacter), 10);
        Assert.Empty(Progress.historyChallenges);
    }

    /// <summary>What the first one reached stays reached.</summary>
    [Fact]
    public void Another_hero_goes_on_for_one_who_is_gone()
    {
        SetOut();
        player.SetLevel(15);
        Page.ShowItem();
        player.Hub.RemovePlayer(player.Device.listPlayerCreated[0].indexCreate);
        // At level 15 steps are waiting, but with their hero gone there is nobody to take them.
        Assert.False(Row.HasGift(player.Hub.dataAccount!));
        player.Hub.CreateHero(0, "Another");
        player.Hub.SelectPlayerStartGame(1);
        player.EnterMenu();
        player.Game.Frames(5);
        // The new hero has not set out yet, but he is of the same kind, so steps 0 and 1 are still
        // ready from the level that the first one reached.
        Assert.Equal([0, 1], TakeAll());
        SetOut();
        // Setting out again must take over the old record, not add a second. It now points to the
        // new hero, who stands at place 1 since the removal moved the others up.
        Assert.Equal(player.Device.listPlayerCreated[1].indexCreate, Assert.Single(Progress.historyChallenges).createIndexSlot);
        player.SetLevel(20);
        Assert.Equal([0, 1, 2], TakeAll());
        player.Game.Load(nameof(NameScene.SelectCharacter));
        player.Game.Run(1);
        Assert.Equal([false, true], Scenes.Find<ControlSlotPlayer>()!.itemSlots.Select(static slot => slot.eventlabel.On));
    }

    /// <summary>The last place in the camp goes to the next hero, whoever he is.</summary>
    [Fact]
    public void Who_gets_the_place_of_a_walker_does_not_walk()
    {
        var place = player.Device.listPlayerCreated[1].indexCreate;
        Progress.ChallengesLevel(0, place);
        player.Hub.RemovePlayer(place);
        player.Hub.CreateHero(1, "Another");
        player.Device.listPlayerCreated[1].LvPlayer = 20;
        // Level 20 is enough for three steps elsewhere, but the record is for kind 0 and the
        // newcomer in its slot is of kind 1, so nothing counts as done.
        Assert.Equal(0, Row.Steps!.Now.First().Done);
        Assert.NotNull(Row.Steps.Now.First().Way);
    }

    [Fact]
    public void Nobody_sets_out_when_the_horse_has_left()
    {
        // 23.999 is 3.6 seconds before midnight on Sunday. The question is still open when the six
        // seconds below carry the clock past it.
        player.GoTo(4, 7, 23.999);
        player.Visit(EventLevelChallenges);
        player.Game.Press("Set out");
        player.Game.Run(6);
        player.Game.Press("Yes");
        Assert.Empty(Progress.historyChallenges);
    }
}
