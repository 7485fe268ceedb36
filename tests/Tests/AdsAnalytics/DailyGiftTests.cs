/*
 * Checks the daily window of gifts for postcards: what each gift pays, the rest between two of
 * them, and what remains when the program ends halfway or a new day begins. AtTheGifts enters the
 * menu and opens the window, and Gifts looks up its cards in the current scene, so it has to be
 * asked again after each return to the menu. Keys open a letter and put it away, and the game's
 * clock is moved on to get past the rests.
 */
using StandIns;
using static Game.TypeResourcesValue;

/// <summary>The day's gifts for postcards.</summary>
public class DailyGiftTests
{
    static readonly TypeResourcesValue[] Paid = [Gold, Soul, Stamina, Skip];

    static ControlUIAdsReward Window => Navigator.GetPanelControl<ControlUIAdsReward>(TypeWindowInMainMenu.AdsRewardMain)!;

    static List<RewardAdsMainView> Gifts => [.. Scenes.FindAll<RewardAdsMainView>()];

    static Player AtTheGifts()
    {
        var player = Player.InMenu(12);
        Open(player);
        return player;
    }

    /// <summary>
    /// Sets the videos before the window opens, and lets a second pass so that the cards are there
    /// to be read. It is called again after each new entry to the menu.
    /// </summary>
    static void Open(Player player)
    {
        AdvertisementManager.Instance.Videos = new QuietVideos();
        SceneMainMenu.Instance.controlsUI.controlPanelRight.VideoOnClick();
        player.Game.Run(1);
    }

    static long[] Purse(Player player) => Array.ConvertAll(Paid, player.Has);

    /// <summary>With Enter alone: what stands on the card is what comes.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Each_gift_is_what_it_says_and_comes_after_a_rest(int multiplier)
    {
        using var player = AtTheGifts();
        player.Device.MultiRewardVideo = multiplier;
        player.Put(Stamina, 0);
        var rows = ObjectDataManager.Instance.videorewardmainData.listDataVideoRewardMain;
        for (var i = 0; i < rows.Count; i++)
        {
            var (before, gift) = (Purse(player), Gifts[i].reward.ItemData!);
            player.Game.Keys("!");
            Videos.Read(player.Game);
            var after = Purse(player);
            // The card shows the plain amount and the multiplier is applied on payment: with 3, a
            // gift of 10 adds 30.
            after[Array.IndexOf(Paid, (TypeResourcesValue)gift.id)] -= gift.value * multiplier;
            Assert.Equal(before, after);
            // Fighting time grows by the first row's autoTime for each gift, whichever row it is,
            // and the multiplier does not touch it.
            Assert.Equal((i + 1, rows[0].autoTime * (i + 1)), (player.Hub.dataAccount!.rewardAdsMain.countVideoMainInDay, player.Ledger.TotalTimeAuto));
            player.Game.Keys("!");
            // Asked for during the rest, the next video must not start, nor be made up for once
            // the five minutes are over: the count stays at i + 1.
            Window.WatchNextVideo();
            player.Game.Later(TimeSpan.FromMinutes(5));
            player.Game.Run(1);
            Assert.Equal(i + 1, player.Hub.dataAccount.rewardAdsMain.countVideoMainInDay);
        }
        Assert.DoesNotContain(Gifts, gift => gift.button.Shown);
    }

    /// <summary>Also once it is opened.</summary>
    [Fact]
    public void The_stamp_of_a_letter_shows_who_has_written()
    {
        using var player = AtTheGifts();
        var card = PopupManager.Instance.GetPoup<Postcard>(PopupType.Postcard)!;
        var stamps = Assets.Get<Atlas>("Ui/stamps")!.Regions.Select(stamp => stamp.Name).ToList();
        Assert.All(card.writers, writer => Assert.Contains("stamp_" + writer.Art, stamps));
        for (var letter = 0; letter < 3; letter++)
        {
            var stamp = Gifts[letter].stamp.Sprite;
            player.Game.Keys("!");
            Videos.Read(player.Game);
            // The writer's figure and the stamp share a name after their prefixes. The stamp was
            // noted before the letter was opened, so the writer is settled by then and stays the
            // same afterwards.
            Assert.Equal((stamp, stamp), (card.figure.Art.Replace("Figures/", "stamp_"), Gifts[letter].stamp.Sprite));
            player.Game.Keys("!");
            player.Game.Later(TimeSpan.FromMinutes(5));
            player.Game.Run(1);
        }
    }

    /// <summary>The program ends during the card, or right after it. The next day all begins anew.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_killed_game_has_the_gift_and_its_tick_or_neither(int taken)
    {
        using var player = AtTheGifts();
        player.Put(Skip, 0);
        var tickets = Gifts[0].reward.ItemData!.value;
        player.Game.Keys("!");
        // The card is still open after 1.5 seconds. Putting it away is what pays, so a program
        // that ends before the second key leaves neither gift nor tick.
        player.Game.Run(1.5);
        if (taken > 0) player.Game.Keys("!");
        player.ReturnKilled();
        player.EnterMenu();
        Assert.Equal((taken, taken * tickets), (player.Hub.dataAccount!.rewardAdsMain.countVideoMainInDay, player.Has(Skip)));
        // A higher level could change what the cards offer, but a gift already taken must go on
        // showing the amount that was paid.
        player.Hub.HeroLv.SetLevel(40);
        Open(player);
        if (taken > 0) Assert.Equal((tickets, true), (Gifts[0].reward.ItemData!.value, Gifts[0].fade.Shown));
        player.Game.Later(TimeSpan.FromDays(1));
        player.EnterMenu();
        Open(player);
        Assert.Equal((false, true), (Gifts[0].fade.Shown, Gifts[0].button.On));
    }

    /// <summary>The hero of a member fights alone for as long as he likes: "00:00" was told of him.</summary>
    [Theory]
    [InlineData(false, "Your hero can fight alone for 10:00")]
    [InlineData(true, "Your hero can fight alone.")]
    public void Only_who_is_no_member_reads_how_long_his_hero_fights_alone(bool isMember, string told)
    {
        using var player = Player.InMenu(12);
        // Counted in seconds: 600 are shown as 10:00.
        player.Ledger.TotalTimeAuto = 600;
        player.Hub.isActiveAutoMode = isMember;
        Open(player);
        Assert.Equal(told, Window.totalAutoTime.Text);
    }

    [Theory]
    [InlineData(299, 1)]
    [InlineData(300, 0)]
    public void The_next_gift_comes_after_five_minutes(int secondsAgo, int left)
    {
        using var player = AtTheGifts();
        var taken = player.Hub.dataAccount!.rewardAdsMain;
        var now = Today.Now;
        // Cuts off the fraction of a second, so that 299 and 300 seconds ago lie exactly on either
        // side of the limit.
        now = now.AddTicks(-(now.Ticks % TimeSpan.TicksPerSecond));
        taken.lastTimeWatchVideo = new(now.AddSeconds(-secondsAgo));
        Assert.Equal(left, taken.SecondsLeft(now));
        // The time left is not held at zero: ten seconds later, 1 has become -9 and 0 has become
        // -10.
        Assert.Equal(left - 10, taken.SecondsLeft(now.AddSeconds(10)));
    }
}
