/// <summary>What players see when a battle is over: the offer to revive, and the result.</summary>
public class BattleEndTests : OverBattle
{
    /// <summary>
    /// The words name the parts that must be shown, and parts that are not named must be hidden. In
    /// these rows "cancel" goes with an offer without a video and "x" with one that has a video;
    /// the time and the count "2/3" come with isTimeOut.
    /// </summary>
    [Theory]
    [InlineData(true, false, 0, 0, false, "gem cancel", "")]
    [InlineData(true, true, 2, 3, true, "gem video x time left", "2/3")]
    [InlineData(false, true, 0, 0, false, "video x", "")]
    public void The_fallen_can_always_give_up(bool byGem, bool byVideo, int left, int total, bool isTimeOut, string expected, string count)
    {
        var revive = Over.controlUIContinue;
        revive.Open();
        revive.Init("", byGem, byVideo, 100, left, total, isTimeOut);
        game.Run(0.5);
        (string, SceneObject)[] parts = [("gem", revive.btnGem), ("video", revive.btnWatchVideo), ("x", revive.btnX), ("cancel", revive.btnCancel), ("time", revive.groupTimeOut), ("left", revive.txtNumReviveVip.Object)];
        // Both sides are sorted, so the order of the words in a row does not matter.
        Assert.Equal(expected.Split(' ').Order(), parts.Where(part => part.Item2.Shown).Select(part => part.Item1).Order());
        if (count != "") Assert.Equal(count, revive.txtNumReviveVip.Text);
        revive.OnClickCancel();
        // A second click while the window goes away must not answer twice: a single "none " is all
        // that was asked of the battle.
        revive.OnClickCancel();
        Assert.Equal("none ", Battle.Asked);
    }

    [Theory]
    [InlineData(true, "video ")]
    [InlineData(false, "")]
    public void Only_a_video_seen_to_its_end_revives(bool seen, string expected)
    {
        AdvertisementManager.Instance.Videos = new Videos(seen: seen);
        Over.controlUIContinue.Open();
        Over.controlUIContinue.Init("", true, true, 100, 0, 0, false);
        game.Keys("!");
        game.Frames(Videos.Frames);
        Assert.Equal(expected, Battle.Asked);
        // After a film that was broken off the window stays open, so the fallen can still choose
        // something else.
        Assert.Equal(!seen, Over.controlUIContinue.IsOpened);
    }

    /// <summary>Enter takes what is free, pays nothing, and does nothing while he may still be fighting.</summary>
    [Theory]
    [InlineData(true, 0, "video ")]
    [InlineData(false, 100, "none ")]
    [InlineData(false, 99, "none ")]
    public void The_keys_begin_where_the_fallen_can_go_on_for_nothing(bool byVideo, int gems, string expected)
    {
        AdvertisementManager.Instance.Videos = new Videos(seen: true);
        Hub.CreateHero(0, "Alden");
        var ledger = Ledger;
        // Adds the difference to what the ledger holds, so he owns exactly the number of gems in
        // the row. The price is 100: with 100 he could pay and with 99 he could not, and in both
        // cases Enter must give up rather than spend.
        ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, gems - ledger.GetResourceSoul);
        game.Run(1);
        Over.controlUIContinue.Open();
        Over.controlUIContinue.Init("", true, byVideo, 100, 0, 0, false);
        // Ten presses, two frames apart, stand for a player who is still hammering the key as the
        // window opens. None of them may choose anything; the later press is the one that counts.
        for (var press = 0; press < 10; press++)
        {
            Controls.Tap(Controls.Confirm);
            game.Frames(2);
        }
        Assert.Equal("", Battle.Asked);
        game.Keys("!");
        game.Frames(Videos.Frames);
        Assert.Equal(expected, Battle.Asked);
    }

    /// <summary>He fell, pressed Right once more, then Enter: 100 gems were gone.</summary>
    [Theory]
    [InlineData("!", "")]
    [InlineData("> !", "gems ")]
    public void Who_stands_up_for_gems_is_asked_first(string answer, string expected)
    {
        Fall();
        // Right leads from the video to the gems, and Enter there opens a question instead of
        // paying. That question begins on the refusal, so another Enter changes nothing and he has
        // to go Right once more to agree.
        game.Keys("> !");
        game.Keys(answer);
        Assert.Equal(expected, Battle.Asked);
    }

    /// <summary>A window that came while nobody played hears him after a second.</summary>
    [Theory]
    [InlineData(true, "video ")]
    [InlineData(false, "")]
    public void Who_still_walks_after_his_fall_leads_no_keys(bool walks, string expected)
    {
        // If he was walking when he fell, the five taps of Right that follow count as walking on,
        // and the choice stays on the video. If he was not, they move the choice away from it, and
        // Enter starts no film.
        Fall(walks);
        for (var step = 0; step < 5; step++)
        {
            Controls.Tap(Controls.Right);
            game.Run(0.4);
        }
        game.Keys("!");
        game.Frames(Videos.Frames);
        Assert.Equal(expected, Battle.Asked);
    }

    /// <summary>
    /// Opens the offer to a hero who can afford the price of 100 and for whom a video would run to
    /// its end, so that both ways are open. With walks, Right is tapped two frames before the
    /// window comes, and so counts as part of the fight.
    /// </summary>
    void Fall(bool walks = false)
    {
        AdvertisementManager.Instance.Videos = new Videos(seen: true);
        Hub.CreateHero(0, "Alden");
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, 100);
        game.Run(1);
        if (walks) Controls.Tap(Controls.Right);
        game.Frames(2);
        Over.controlUIContinue.Open();
        Over.controlUIContinue.Init("", true, true, 100, 0, 0, false);
    }

    [Fact]
    public void Stars_come_one_by_one_while_the_battle_stands()
    {
        End(true, 2);
        // Notes the number of lit stars when it changes, looking after every frame. The result 0,
        // 1, 2 proves that no star was skipped, that two never came at once and that the third
        // stayed dark.
        List<int> seen = [];
        for (var i = 0; i < 60; i++)
        {
            game.Frames(1);
            var lit = Result.star.sprStars.Count(star => star.Shown);
            if (seen.Count == 0 || seen[^1] != lit) seen.Add(lit);
        }
        Assert.Equal([0, 1, 2], seen);
        Assert.Equal(("01:15", "01:01"), (Result.time.lbTime.Text, Result.time.lbBestTime.Text));
    }

    [Theory]
    [InlineData(true, "!", "leave ")]
    [InlineData(true, "< !", "again ")]
    [InlineData(false, "!", "again ")]
    [InlineData(false, "< !", "leave ")]
    public void A_victory_leads_on_and_a_defeat_to_another_try(bool isWin, string keys, string expected)
    {
        End(isWin, isWin ? 3 : 0);
        game.Keys("!");
        // Right after a victory a press must go unheard, so that a last blow does not dismiss the
        // result. A defeat may already have answered it, so nothing is demanded there, and Asked
        // is emptied before the real choice.
        Assert.True(!isWin || Battle.Asked == "");
        Battle.Asked = "";
        game.Run(1);
        // Enter alone takes the choice the window begins with: to leave after a victory, to try
        // again after a defeat. Left leads to the other of the two.
        game.Keys(keys);
        Assert.Equal(expected, Battle.Asked);
        Assert.Equal(isWin ? "Stage clear!" : "A glorious end", Result.lbTitle.Text);
        Assert.Equal(isWin, Result.lbTip.Text == "");
    }

    [Fact]
    public void The_seconds_to_the_next_stage_are_told_while_the_battle_stands()
    {
        End(true, 3);
        Result.StartCountAutoNext("wait_time_auto");
        List<string> told = [];
        // Long enough for the whole count, as 360 frames are 6 seconds at 60 a second. A text is
        // kept when it differs from the last one.
        for (var i = 0; i < 360; i++)
        {
            if (told.Count == 0 || told[^1] != Result.textCountAutoNext.Text) told.Add(Result.textCountAutoNext.Text);
            game.Frames(1);
        }
        // Takes the first digit of each text, which is enough since the count begins at 4. The 0
        // is told as well.
        Assert.Equal([4, 3, 2, 1, 0], told.Select(text => text.First(char.IsDigit) - '0'));
    }

    [Fact]
    public void What_was_gathered_is_listed()
    {
        Battle.AddValueResourcesCommon(TypeResourcesValue.Gold, 12_500);
        Battle.AddAccessory(TypeResources.Recipes, 5, 3);
        End(true, 3);
        var loot = Over.dialogWinLose.anim!.Object.Below<ControlUIAccessoryWinLose>()!;
        Assert.Equal("12.5K", loot.itemGold.Text);
        // No gems were gathered, so their place is hidden rather than showing a zero.
        Assert.False(loot.itemGem.Shown);
        // Counts the cells that are switched on, so spare ones that are off do not matter.
        Assert.Equal(3, loot.gridMaterial.Object.Children.Count(cell => cell.On));
    }
}
