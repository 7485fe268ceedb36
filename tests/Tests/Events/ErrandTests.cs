/*
 * Follows a list of daily errands from acceptance to payment, and the points from there to the
 * shop. Ask overwrites the errand at the current place, so that a test doesn't depend on what was
 * drawn, and Do performs the deed that belongs to it. An errand counts deeds after Accept, pays
 * through Claim and then makes room for the next one. Later tests bring their own content, or go
 * through the page with its questions, to check draws, swaps, limits and purchases. Progress is
 * shared by all steps of a test and is expected to outlast a kill of the game.
 */
using static Game.TypeResourcesValue;

/// <summary>A week of errands: accepted, swapped, given up, paid; and the shelf on which the points go.</summary>
public sealed class ErrandTests : IDisposable
{
    Player player = new();

    public void Dispose() => player.Dispose();

    static UserDataEvent7ChallengeDays Progress => Errands.Progress;

    /// <summary>Puts this errand where the player is.</summary>
    static void Ask(int errand) => Progress.listMissionId[Progress.missionReached] = errand;

    /// <summary>By the rows of the table, done where players do them.</summary>
    static void Do(int errand)
    {
        // The amounts must be large enough to reach the targets, since the test expects
        // valueReached to equal Target afterwards. Of the errands 0 to 8 just 5 is left for the
        // last branch, which earns gold.
        if (errand is 0 or 3 or 6) Hub.managerFeatureMain.PlayGame(TypeMode.PVEMode, 8);
        else if (errand == 7) Hub.managerFeatureMain.PlayGame(TypeMode.SurvivalMode);
        else if (errand == 8) Hub.managerFeatureMain.PlayGame(TypeMode.RaidMode, 2);
        else if (errand == 1) GameCounter.Instance.AddWatchAdsCount(1);
        else if (errand == 2) Hub.SubStatmina(4, "test", "");
        else if (errand == 4) QuestManager.AddValueToQuest(QuestType.OpenChest, 10, 0);
        else Ledger.AddResource(TypeResources.Resources, (int)Gold, 100_000, "test", "", isBuy: false);
    }

    /// <summary>
    /// Nine errands don't fit into one day of six: 0 to 5 are done on the first day and 6 to 8 on
    /// the second.
    /// </summary>
    [Fact]
    public void Every_errand_can_be_done_once_it_is_accepted_and_pays_once()
    {
        player.GoTo(6, 1);
        var points = 0;
        for (var errand = 0; errand < 9; errand++)
        {
            // Has to come before Ask, since without a current errand there is no place in the list
            // to write to.
            if (Errands.curMission == null) player.GoTo(6, 2, killed: true);
            Ask(errand);
            points += Errands.curMission!.pointReward;
            Do(errand);
            // The deed was done before the errand was accepted, so it must not count. The same
            // deed is done again after Accept.
            Assert.Equal(0, Progress.valueReached);
            Errands.Accept();
            // Accepted but not yet done: Claim answers null and pays nothing.
            Assert.Null(Errands.Claim());
            Do(errand);
            Assert.Equal(Errands.Target, Progress.valueReached);
            Assert.NotNull(Errands.Claim());
            Assert.Null(Errands.Claim());
            Assert.Equal(points, Progress.curPoint);
        }
        player.GoTo(6, 3, killed: true);
        // On the third day the points are still there, while the place is back at 0 and six
        // errands are listed.
        Assert.Equal((points, 0, 6), (Progress.curPoint, Progress.missionReached, Progress.listMissionId.Count));
        player.GoTo(16, 1);
        Assert.Equal(0, Progress.curPoint);
    }

    /// <summary>It stays the first of the next day, with what was done and with its target, though the hero has grown.</summary>
    [Fact]
    public void What_was_accepted_outlasts_the_night_and_a_kill()
    {
        player.GoTo(6, 1);
        Ask(5);
        // Noted before the hero gains ten levels. If the target were worked out again after that,
        // the comparison on the next day would show it.
        var target = Errands.Target;
        Errands.Accept();
        player.Ledger.AddResource(TypeResources.Resources, (int)Gold, 300, "test", "", isBuy: false);
        player.Hub.currentDataPlayer!.Level += 10;
        player.GoTo(6, 2, killed: true);
        Assert.Equal((5, target, 300), (Errands.curMission!.id, Errands.Target, Progress.valueReached));
        // Giving up moves on to place 1 and clears what was counted.
        Errands.NextMission();
        Assert.Equal((1, 0, false), (Progress.missionReached, Progress.valueReached, Progress.isChangedChallenge));
        var before = Errands.curMission!;
        Errands.ChangeMission();
        var after = Errands.curMission!;
        // The swap brings another errand that is worth the same points.
        Assert.Equal((before.pointReward, true), (after.pointReward, after.id != before.id));
        // The one swap is used up, so this call leaves the errand as it is.
        Errands.ChangeMission();
        Assert.Equal(after, Errands.curMission);
    }

    /// <summary>The content may change while she is there.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_accepted_is_paid_though_its_reward_has_gone(bool startsAnew)
    {
        player.GoTo(6, 1);
        Ask(5);
        Errands.Accept();
        // Puts 999 in the place of each reward, an id that the rewards are not expected to have.
        Progress.listRewardId = Progress.listRewardId.ConvertAll(static _ => 999);
        if (startsAnew) player.Enter(killed: true);
        Assert.Equal((5, true), (Errands.curMission!.id, Progress.isAppceptedChallenge));
        // With the id gone, another reward worth the errand's own points has to step in.
        Assert.Equal(Errands.curMission.pointReward, Errands.curReward.pointReward);
    }

    /// <summary>
    /// Has the columns of an errand and those of a reward, so the same row can be read as either.
    /// The rate is the weight in the draw.
    /// </summary>
    static TableRow Row(int id, string rate) => new("test", 1)
    {
        ["id"] = $"{id}", ["pointReward"] = "30", ["rate"] = rate, ["mission"] = "WatchADS:1", ["reward_0"] = "Resources:Skip:1",
    };

    /// <summary>Three of a day's six are drawn from all. One that has no other of its worth can't be swapped.</summary>
    [Fact]
    public void Errands_and_gifts_come_as_often_as_they_weigh()
    {
        player.Dispose();
        player = new(more: new OtherEvents(static content =>
        {
            content.listEvent7ChallengeDaysMission = [.. content.listEvent7ChallengeDaysMission, new(Row(9, "1000000"))];
            content.listEvent7ChallengeDaysReward = [.. content.listEvent7ChallengeDaysReward, new(Row(6, "0")), new(Row(7, "1"))];
        }));
        player.GoTo(6, 1);
        // With a weight of a million errand 9 is as good as certain in each of the three free
        // draws. Of the two new rewards the one with weight 0 must not come, so all three places
        // hold 7.
        Assert.Equal([7, 7, 7], Progress.listRewardId.Where(static (_, place) => Progress.listMissionId[place] == 9));
        Ask(9);
        Errands.ChangeMission();
        // Nothing else is worth 30 points. The refused swap leaves isChangedChallenge false, so it
        // isn't used up.
        Assert.Equal((9, false), (Errands.curMission!.id, Progress.isChangedChallenge));
    }

    /// <summary>A costume comes once, and nothing for who lacks the points.</summary>
    [Fact]
    public void Points_buy_what_is_left()
    {
        player.GoTo(6, 1);
        var (stamina, costume) = (Errands.Shop[0], Errands.Shop[6]);
        Assert.Null(Errands.Buy(stamina));
        // Five times stamina and the costume cost 400 together, which leaves the 325 checked
        // below.
        Progress.curPoint = 725;
        for (var time = 0; time < 5; time++) Assert.NotNull(Errands.Buy(stamina));
        // Points are left, so it is the limit of five that refuses the sixth.
        Assert.Null(Errands.Buy(stamina));
        Assert.NotNull(Errands.Buy(costume));
        Assert.Null(Errands.Buy(costume));
        player.GoTo(6, 2, killed: true);
        Assert.Equal((325, 5, true), (Progress.curPoint, Errands.Bought(stamina), player.Hub.IsOwnedSkin(2, 2)));
        player.GoTo(16, 1);
        Assert.NotEqual(costume.rewardItems.allItem[0].id, Errands.Shop[6].rewardItems.allItem[0].id);
    }

    /// <summary>The diver's costume is for a hero whom he would have to buy.</summary>
    [Fact]
    public void Nobody_buys_a_costume_for_somebody_else_unasked()
    {
        player.GoTo(6, 1);
        Progress.curPoint = 300;
        player.Visit(LimitedEventType.Event7ChallengeDays);
        Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()!.Buy(Errands.Shop[6]);
        Assert.StartsWith("The hero for this costume isn't with you yet.", PopupManager.Instance.controlNotification.txtDes.Text);
    }

    /// <summary>He is asked whether he wants the rest, and then what he pays. All of it stands on the shelf.</summary>
    [Fact]
    public void Who_has_a_part_of_a_pack_may_buy_the_rest()
    {
        player.Dispose();
        player = new(more: new OtherEvents(static content => content.listEvent7ChallengeDaysShop =
        [
            [new(new TableRow("test", 1)
            {
                ["id"] = "0", ["pointExchange"] = "10", ["maxBuy"] = "1", ["reward_0"] = "Skin:2:2", ["reward_1"] = "Skin:3:2", ["reward_2"] = "Resources:Skip:4",
            })],
        ]));
        player.GoTo(6, 1);
        player.Hub.SetSkinOwned(2, 2);
        Progress.curPoint = 10;
        player.Visit(LimitedEventType.Event7ChallengeDays);
        var page = Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()!;
        // The costume that the player already has is shown as well.
        Assert.Equal(3, page.shop[0].items.Icons.Count());
        var tickets = player.Has(Skip);
        player.Game.Tap(page.shop[0].Get<Widget>()!);
        player.Game.Run(0.5);
        Assert.StartsWith("A part of this is yours", PopupManager.Instance.controlNotification.txtDes.Text);
        player.Game.Press("Yes");
        player.Game.Run(0.5);
        // The first Yes only agrees to the incomplete pack. Nothing may be taken before the second
        // one.
        Assert.Equal(10, Progress.curPoint);
        player.Game.Press("Yes");
        player.Game.Run(0.5);
        // The full price of 10 is paid, and the four tickets and the missing costume come for it.
        Assert.Equal((0, tickets + 4, true), (Progress.curPoint, player.Has(Skip), player.Hub.IsOwnedSkin(3, 2)));
    }

    /// <summary>The question stood there while midnight ended her visit: nothing is paid, and the window goes on without her.</summary>
    [Fact]
    public void She_leaves_while_she_is_asked()
    {
        player.GoTo(6, 7);
        player.Game.Later(TimeSpan.FromHours(14.998));
        player.EnterMenu();
        player.Game.Frames(5);
        Progress.curPoint = 100;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
        player.Game.Run(1);
        Scenes.Find<ControlUILimitedEvent>()!.OnClickTab(LimitedEventType.Event7ChallengeDays);
        player.Game.Run(1);
        Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()!.Buy(Errands.Shop[0]);
        player.Game.Run(10);
        // Answers the question by its own callback, after the visit has ended. The answer must
        // therefore check again whether she is here, and not rely on what held when the question
        // was asked.
        PopupManager.Instance.controlNotification.ClickYes!();
        player.Game.Run(1);
        Assert.Equal((100, 0), (Progress.curPoint, Errands.Bought(Errands.Shop[0])));
        Assert.Null(Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>());
    }
}
