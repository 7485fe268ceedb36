using static Game.TypeResourcesValue;

/// <summary>Patch by patch, through a fortnight with kills of the program.</summary>
public sealed class QuiltTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    static UserDataEventPuzzle Progress => Hub.dataAccount!.dataEventPuzzle;
    static EventSteps Quilt => LimitedEvents.Now.All.Single(row => row.Kind == LimitedEventType.EventPuzzle).Steps!;
    static ControlTabLimitedEventSteps Page => Scenes.Find<ControlTabLimitedEventSteps>()!;

    static void Play(TypeMode mode, int times) => Hub.managerFeatureMain.PlayGame(mode, times);

    /// <summary>All that the six patches ask for, done for the one that is due.</summary>
    void DoAll()
    {
        foreach (var mode in (TypeMode[])[TypeMode.PVEMode, TypeMode.SurvivalMode, TypeMode.RaidMode]) Play(mode, 40);
        foreach (var deed in (QuestType[])[QuestType.OpenChest, QuestType.WatchAds, QuestType.Craft, QuestType.Combine])
            QuestManager.AddValueToQuest(deed, 40, 0);
        player.Put(Stamina, 40);
        player.Hub.SubStatmina(40, "test", "");
    }

    /// <summary>Each deed is done where players do it; skipped battles count one by one.</summary>
    [Fact]
    public void Errands_count_for_the_patch_that_is_due()
    {
        player.GoTo(7, 1);
        player.Win(stages: 3);
        player.Put(Skip, 3);
        Menu.controlUISkipBattle!.SetInfoBasePVE(TypeLevelMap.Normal, 0, 2);
        Menu.controlUISkipBattle.SetValueDialogPVE();
        Menu.controlUISkipBattle.stage.maxSkip = 3;
        Menu.controlUISkipBattle.SkipExecute(3);
        Play(TypeMode.SurvivalMode, 1);
        GameCounter.Instance.AddWatchAdsCount(1);
        Assert.Equal([3, 0, 1], Progress.listReached);
        player.GoTo(7, 2, killed: true);
        Assert.Equal([3, 0, 1], Progress.listReached);
        Assert.False(Quilt.HasGift);
        DoAll();
        Assert.Equal(0, Quilt.Now.Single(step => step.IsReady).Id);
        Assert.Equal(0, Quilt.Now.ElementAt(1).Done);
    }

    /// <summary>The third patch asks for two. A ticket does one, as it does battles on the road.</summary>
    [Fact]
    public void A_skipped_raid_counts()
    {
        player.GoTo(7, 1);
        Progress.curPuzzle = 2;
        player.Put(Skip, 1);
        new RaidTurns(0).Skip(0);
        Assert.Equal([0, 0, 1], Progress.listReached);
    }

    /// <summary>Three quilts in turn, and each patch that is done shows its sixth of the picture.</summary>
    [Theory]
    [InlineData(7, "0_0 0_1")]
    [InlineData(17, "1_0 1_1")]
    [InlineData(31, "2_0 2_1")]
    [InlineData(46, "0_0 0_1")]
    public void The_picture_of_this_visit_grows_patch_by_patch(int week, string seen)
    {
        player.GoTo(week, 1);
        Progress.curPuzzle = 2;
        player.Visit(LimitedEventType.EventPuzzle);
        Assert.Equal(seen, string.Join(' ', Page.views[..6].Where(static patch => patch.art!.Object.On).Select(static patch => patch.art!.Sprite)));
    }

    /// <summary>The prize for his place comes over the board, and he sees himself there afterwards. The next time he sees his quilt.</summary>
    [Fact]
    public void Whoever_has_a_place_finds_himself_on_the_board()
    {
        player.GoTo(7, 1);
        (player.Device.idGoogle, Progress.curPuzzle, Progress.isClaimRewardDone) = ("G1", 6, true);
        player.Visit(LimitedEventType.EventPuzzle);
        var page = Scenes.Find<ControlUITabLimitedEventPuzzle>(hidden: true)!;
        player.Game.Run(2);
        Assert.True(Progress.isClaimRewardRank);
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.Equal((true, false, true), (page.rankPanel.Shown, page.quilt.On, page.places[0].own.Shown));
        player.Game.Keys("!");
        Assert.Equal((false, true), (page.rankPanel.On, page.quilt.Shown));
        page.btnRankClick();
        Scenes.Find<ControlUILimitedEvent>()!.Close();
        player.Visit(LimitedEventType.EventPuzzle);
        Assert.Equal((false, true), (page.rankPanel.On, page.quilt.Shown));
    }

    /// <summary>After a mistake in the last reward some players may take it again, once.</summary>
    [Theory]
    [InlineData("G7 G1", 1)]
    [InlineData("G11", 0)]
    public void Whoever_is_on_the_list_is_paid_once_more(string list, int times)
    {
        var paid = 0;
        foreach (var week in (int[])[7, 17])
        {
            player.GoTo(week, 1);
            Config.Instance!.QuiltsAgain = list.Split(' ');
            (player.Device.idGoogle, Progress.curPuzzle, Progress.isClaimRewardDone) = ("G1", 6, true);
            for (var look = 0; look < 3; look++)
            {
                Quilt.Visit();
                if (Quilt.Now.Last() is { IsReady: true } whole && Quilt.Take(whole, whole.Rewards.allItem[0]) != null) paid++;
            }
        }
        Assert.Equal(times, paid);
    }

    /// <summary>Each patch and the quilt are paid once. Whoever finishes is told his place, and has a prize for that, also once.</summary>
    [Fact]
    public void Six_patches_make_a_quilt()
    {
        player.GoTo(7, 1);
        (player.Device.idGoogle, player.Hero.Name) = ("G1", "Кира");
        for (var patch = 0; patch < 6; patch++)
        {
            DoAll();
            var step = Quilt.Now.Single(step => step.IsReady);
            Assert.NotNull(Quilt.Take(step, step.Rewards.allItem));
            Assert.Null(Quilt.Take(step, step.Rewards.allItem));
            player.GoTo(7, 2 + patch, killed: true);
            Assert.Equal(patch + 1, Progress.curPuzzle);
        }
        var coins = player.Has(CoinRed);
        player.Visit(LimitedEventType.EventPuzzle);
        Page.Claim();
        player.Game.Run(1);
        var box = Scenes.Find<ChooseItemRandomBox>()!;
        box.listChoose[2].OnClick();
        box.Confirm();
        box.Confirm();
        player.Game.Run(2);
        Assert.Equal((coins + 2, true, false), (player.Has(CoinRed), Progress.isClaimRewardDone, Progress.isClaimRewardRank));
        player.GoTo(8, 7, killed: true);
        var gems = player.Has(Soul);
        player.Visit(LimitedEventType.EventPuzzle);
        player.Game.Run(2);
        Assert.Equal((gems + 10, false), (player.Has(Soul), Quilt.HasGift));
        player.GoTo(8, 7, killed: true);
        player.Visit(LimitedEventType.EventPuzzle);
        player.Game.Run(2);
        Assert.Equal(gems + 10, player.Has(Soul));
        ((ControlUITabLimitedEventPuzzle)Page).btnRankClick();
        Assert.Equal("Кира", Scenes.Find<QuiltPlace>()!.player.Text);
        player.GoTo(17, 1, killed: true);
        Assert.Equal((0, false, false), (Progress.curPuzzle, Progress.isClaimRewardDone, Progress.isClaimRewardRank));
    }
}
