/*
 * Plays through the windows for friends, sharing, news, help and ratings, mostly by pressing their
 * buttons, and checks what they show and which gifts arrive. Each test has its own Player, who
 * starts in the main menu. Tests that need a social network set Network.Service before they open a
 * window or share: PracticeNetwork where the player is asked first, Crowd where thirty friends are
 * there at once. Whatever the game asks or tells comes in one notification window, which Notice
 * reads and Answer presses.
 */
using StandIns;

/// <summary>Friends, and what the game asks of and gives to who brings some.</summary>
public sealed class CommunityTests : IDisposable
{
    readonly Player player = Player.InMenu();

    static FBManager Community => FBManager.Instance;
    static FacebookManager Network => FacebookManager.Instance;
    static ControlUINotification Notice => PopupManager.Instance.controlNotification;

    public void Dispose() => player.Dispose();

    /// <summary>Signed out he signs in first; a no is heard, and leaves all as it was.</summary>
    [Theory]
    [InlineData(true, true, false)]
    [InlineData(true, false, true)]
    [InlineData(false, false, false)]
    public void Sharing_asks_before_each_step(bool signsIn, bool shares, bool hearsOfIt)
    {
        Network.Service = new PracticeNetwork();
        Community.ShareFB();
        Answer(signsIn);
        Assert.Equal(signsIn, Network.IsLogin);
        // The second question comes only after a sign-in. After a no to the first, Answer would
        // find no window and fail.
        if (signsIn) Answer(shares);
        Assert.Equal(hearsOfIt, Notice.IsOpen);
    }

    /// <summary>A developer has taken the picture.</summary>
    [Fact]
    public void A_picture_of_the_game_can_be_shared()
    {
        Network.Service = new PracticeNetwork();
        Commands.Run("TakePicture");
        player.Game.Run(1);
        var window = Scenes.Find<ControlUIShareScreen>()!;
        Assert.Equal((1280, 720), (window.textureScreen.Image!.Width, window.textureScreen.Image.Height));
        player.Game.Press("Share");
        Answer(yes: true);
        Answer(yes: true);
        // Two answers, for signing in and for the picture. After them no message is left, and the
        // share window is still open.
        Assert.Equal((true, false, true), (Network.IsLogin, Notice.IsOpen, window.IsOpened));
    }

    void Answer(bool yes)
    {
        // Time for the question to open, and after the press for it to close or for the next one
        // to come. Without it, Notice would still show the state from before.
        player.Game.Run(1.5);
        Assert.True(Notice.IsOpen);
        if (yes) player.Game.Press("Yes");
        else player.Game.Press("No");
        player.Game.Run(1.5);
    }

    /// <summary>What has no page has no button.</summary>
    [Fact]
    public void Pages_are_offered_as_they_are_named()
    {
        // Only these addresses are set, before the window opens. Liking and joining have none, so
        // their buttons stay hidden.
        Community.StorePage = "https://example.org/duskroad";
        Community.Others = ["https://one.example/", "https://two.example/us"];
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Facebook);
        player.Game.Run(1);
        var window = Scenes.Find<ControlUIFacebook>()!;
        Assert.Equal((false, false, true), (window.btnLike.Shown, window.btnJoin.Shown, window.btnCopy.Shown));
        player.Game.Press("Copy a link");
        Assert.Contains(Community.StorePage, player.Game.Application.Host.Clipboard);
        player.Game.Run(1);
        // The message about the copied link has to go before the next button can be pressed.
        player.Game.Press("OK");
        player.Game.Run(1);
        player.Game.Press("two.example");
        player.Game.Run(1);
        Assert.Contains("two.example", Notice.txtDes.Text);
    }

    /// <summary>Only where the settings name some, and each time behind what is new.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_makers_show_their_other_games(bool hasSome)
    {
        if (hasSome) Community.Games = ["https://one.example/", "https://two.example/us"];
        // The second visit matters: the first one ended on the other games, and the window must
        // open with the news again.
        for (var visit = 0; visit < 2; visit++)
        {
            Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.NewFeed);
            player.Game.Run(1);
            var news = Scenes.Find<ControlUINewFeed>()!;
            Assert.Equal((true, false, hasSome), (news.newUpdate.Shown, news.moreGame.Shown, news.tabs.Shown));
            if (hasSome) player.Game.Press("Other games");
            player.Game.Run(1);
            Assert.Equal(hasSome, news.moreGame.Shown);
            news.Close();
            player.Game.Run(1);
        }
    }

    /// <summary>A press beside the answer leads back to the questions, one on it doesn't.</summary>
    [Fact]
    public void Questions_are_answered()
    {
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.ContactUs);
        player.Game.Run(1);
        player.Game.Press("Stamina");
        player.Game.Run(1);
        var window = Scenes.Find<ControlUIQAndA>()!;
        Assert.Equal(("Stamina", Localize.Text("help_energy"), Localize.Text("help_answer_energy")),
            (window.title.Text, window.question.Text, window.answer.Text));
        // Both presses are at the same height. The one at -300 hits the answer and the one at -600
        // misses it, which closes the window, so it has to come last.
        foreach (var (x, isOpen) in ((float, bool)[])[(-300, true), (-600, false)])
        {
            player.Game.Application.Input.PointerDown(Input.Mouse, x, 0);
            player.Game.Application.Input.PointerUp(Input.Mouse, x, 0);
            player.Game.Run(1);
            Assert.Equal((isOpen, true), (window.IsOpened, Scenes.Find<ControlUIContactUs>()!.IsOpened));
        }
    }

    /// <summary>However many they are, and by keys, too.</summary>
    [Fact]
    public void All_friends_can_be_seen()
    {
        Network.Service = new Crowd();
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.FriendsLeaderboard);
        player.Game.Run(1);
        // Rows count from 1 and the names in Crowd from 0, so the thirtieth row is "30 Friend 29".
        Assert.Equal("1 Friend 0", Seen().First());
        // More presses than there are rows, so that the end is surely reached.
        for (var step = 0; step < 40; step++) player.Game.Keys("v");
        player.Game.Run(2);
        Assert.Equal("30 Friend 29", Seen().Last());
    }

    /// <summary>His face is there, so his name is, too.</summary>
    [Fact]
    public void Friends_see_the_hero_who_is_out_now()
    {
        Network.Service = new PracticeNetwork();
        Network.Login(static () => { });
        Answer(yes: true);
        player.Hub.CreateHero(1, "Berta");
        player.Hub.SelectPlayerStartGame(1);
        // The menu is entered again with the new hero before the list opens.
        player.EnterMenu();
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.FriendsLeaderboard);
        player.Game.Run(1);
        Assert.Equal("Berta", Scenes.Find<ControlUIFriendsLeaderBoard>()!.lbName.Text);
    }

    /// <summary>
    /// The third try counts, and what is no picture leaves the hero's.
    /// </summary>
    [Fact]
    public void Friends_have_faces()
    {
        // Twice as wide as high, so a square face further down shows that the picture wasn't taken
        // over as it came.
        var (asked, picture) = (0, Application.Current.Capture(64, 32).ToPng());
        // Tries one and two fail, and the third brings the picture. The count also shows later
        // whether anybody asks again.
        Web.Answer("/me.png", _ => ++asked < 3 ? Reply.Failed("Not now.") : new() { Status = 200, Bytes = picture });
        Web.Answer("/friend.png", Reply.Of("no picture"));
        Network.Service = new Crowd { Pictures = "https://example.org" };
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.FriendsLeaderboard);
        var board = Scenes.Find<ControlUIFriendsLeaderBoard>()!;
        player.Game.Run(3);
        // After three seconds the tries haven't succeeded yet; ten more are enough for the third.
        Assert.Null(board.avatar.Image);
        player.Game.Run(10);
        Assert.Equal((3, true), (asked, board.avatar.Image is { Width: > 0 } face && face.Width == face.Height));
        Assert.All(Scenes.FindAll<ItemFriendFacebook>(), row => Assert.Equal((null, false), (row.imgPic.Image, row.imgPic.Missing)));
        board.Close();
        player.Game.Run(1);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.FriendsLeaderboard);
        player.Game.Run(1);
        // Opening the list again asks for nothing: the picture from before is used.
        Assert.Equal(3, asked);
    }

    /// <summary>
    /// From top to bottom as on the screen, where a greater Y is higher, and without hidden rows.
    /// </summary>
    static IEnumerable<string> Seen() => Scenes.FindAll<ItemFriendFacebook>().Where(row => row.Object.Shown)
        .OrderByDescending(row => row.Object.ScenePlace.Y).Select(row => $"{row.txtId.Text} {row.txtName.Text}");

    /// <summary>
    /// Answers at once and asks the player nothing, so tests with it need no Answer. Pictures is
    /// the beginning of the addresses; while it is empty, nobody has a picture.
    /// </summary>
    sealed class Crowd : ISocialNetwork
    {
        public string Pictures = "";
        public SocialFriend? Me => new("me", "Me", Picture: Pictures == "" ? "" : Pictures + "/me.png");
        public string Note => "";
        public void Login(Action<bool> answer) => answer(true);
        public void Logout() { }
        public void ShareLink(string link, Action<SocialEnd> ended) { }
        public void SharePicture(Image picture, string message) { }
        public void InviteFriend(string title, string message, Action<SocialEnd, int> ended) { }
        public void LoadFriends(Action<IReadOnlyList<SocialFriend>?, int> told) =>
            told([.. Enumerable.Range(0, 30).Select(number => new SocialFriend($"{number}", $"Friend {number}", Picture: Pictures == "" ? "" : Pictures + "/friend.png"))], 200);
    }

    /// <summary>Three a day, each saved together with its gift. The invitation to ten friends pays for five.</summary>
    [Fact]
    public void What_friends_bring_has_an_end_each_day()
    {
        var (gems, gold) = (player.Has(TypeResourcesValue.Soul), player.Has(TypeResourcesValue.Gold));
        for (var share = 0; share < 5; share++) Commands.Run("OnShareSuccess");
        // At five gems a friend: 2 bring 10, 10 are cut to five and bring 25, -1 brings nothing
        // and uses up no turn, 1 brings 5. The last 1 would be the fourth and brings nothing. The
        // other 10 gems and the 1500 gold come from the shares, of which three of five count.
        foreach (var friends in (int[])[2, 10, -1, 1, 1]) Commands.Run($"OnInviteSuccess {friends}");
        player.Game.Frames(1);
        // After a kill only what was saved is left, so the sums below prove the saving as well.
        player.ReturnKilled();
        Assert.Equal((gems + 10 + 10 + 25 + 5, gold + 1500), (player.Has(TypeResourcesValue.Soul), player.Has(TypeResourcesValue.Gold)));
        player.EnterMenu();
        // Both limits are used up, and the kill hasn't reset them. A day later both buttons work
        // again.
        Assert.Equal((false, false), Doors());
        player.Game.Later(TimeSpan.FromDays(1));
        player.EnterMenu();
        Assert.Equal((true, true), Doors());

        (bool, bool) Doors()
        {
            Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Facebook);
            var window = Scenes.Find<ControlUIFacebook>()!;
            return (window.btnShare.On, window.btnInvite.On);
        }
    }

    /// <summary>He comes back from another window: to the menu, or to a fight.</summary>
    [Theory]
    [InlineData("mainMenu", 20)]
    [InlineData("gameplayPVEMode", 0)]
    public void A_thank_you_comes_with_him(string scene, int more)
    {
        if (scene != "mainMenu") player.Game.Load(scene);
        var gems = player.Has(TypeResourcesValue.Soul);
        Commands.Run("LeaveGift Like");
        // false means that the window has the focus again: he is back.
        Application.Current.FocusLost.Send(false);
        player.Game.Run(1);
        // In the menu the gift is paid at once, 20 gems. In a fight nothing is added at that
        // moment.
        Assert.Equal(gems + more, player.Has(TypeResourcesValue.Soul));
    }

    [Fact]
    public void A_thank_you_waits_for_the_menu_and_comes_once()
    {
        var gems = player.Has(TypeResourcesValue.Soul);
        Community.SetFacebookCacheReward("{1} {0}", new() { reward = new(TypeResources.Resources, 1, 50) }, TypeFacebookAction.Like);
        player.Game.Frames(1);
        player.ReturnKilled();
        // The gift hasn't been paid yet, but it has outlived the kill.
        Assert.True(Community.IsCanReceive);
        for (var visit = 0; visit < 2; visit++)
        {
            player.EnterMenu();
            // The sum is the same on both visits: the first pays the 50, and the second adds
            // nothing.
            Assert.Equal((gems + 50, true), (player.Has(TypeResourcesValue.Soul), Community.IsLike));
        }
    }

    /// <summary>Five stars lead to the page, and end the question for good. Who sends it untouched has given one.</summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(4, false)]
    [InlineData(0, false)]
    public void Only_who_likes_it_is_led_to_the_page(int pressed, bool rated)
    {
        Community.StorePage = "https://example.org/duskroad";
        var window = Ask();
        Assert.Equal(1, Lit());
        // Stars count from 1 and the list from 0: the fifth is ratings[4]. With 0 nothing is
        // pressed, and the one star lit from the start is sent.
        if (pressed > 0) window.ratings[pressed - 1].ChooseStar();
        player.Game.Press("Send");
        player.Game.Run(1);
        Assert.Equal(rated, Preferences.Has("RatedGame"));
        Assert.Contains(rated ? "example.org" : Localize.Text("rating_sorry"), Notice.txtDes.Text);
        // Closed before the menu is entered again, so that this message isn't in the way of the
        // next question.
        PopupManager.Instance.CloseNotificationPopUp(false);
        window = Ask();
        // The window remembers the stars that were sent: 4 stay 4, and an untouched one shows 1.
        Assert.Equal(Math.Max(pressed, 1), Lit());

        int Lit() => window.ratings.Count(rating => rating.star.On);

        ControlUIPopupRating Ask()
        {
            // Set by hand, so that the question comes at the next entry, here even after five
            // stars have ended it.
            player.Hub.isShowRate = true;
            player.EnterMenu();
            player.Game.Run(4);
            var question = Scenes.Find<ControlUIPopupRating>()!;
            Assert.True(question.IsOpened);
            return question;
        }
    }
}
