/*
 * Opens the windows for friends, help, sharing and rating over the main menu, with a practice
 * network in place of the real service. Most looks go through Window, which runs an optional
 * preparation just before it opens the popup. Friends and Face carry on from the game of an
 * earlier look, so a change to None shows in them as well.
 */
using StandIns;

/// <summary>Friends, help and the question for stars.</summary>
static class CommunityLooks
{
    [Look("community")]
    static Headless Community() => Window(TypeWindowInMainMenu.Facebook);

    [Look("community-pages")]
    static Headless Pages() => Window(TypeWindowInMainMenu.Facebook, static community =>
    {
        community.Fanpage = community.Group = community.StorePage = "https://example.com";
        community.Others = ["https://example.org", "https://example.net"];
    });

    /// <summary>He has had all that friends bring in a day.</summary>
    [Look("community-spent")]
    static Headless Spent() => Window(TypeWindowInMainMenu.Facebook, static _ =>
    {
        // Three rounds, each with one share and one invitation reported as successful, all before
        // the window opens.
        for (var time = 0; time < 3; time++)
        {
            Commands.Run("OnShareSuccess");
            Commands.Run("OnInviteSuccess 1");
        }
    });

    /// <summary>A gift has waited for him.</summary>
    [Look("thank-you")]
    static Headless ThankYou()
    {
        // The gift is left while the menu is already running, so the menu is loaded again to meet
        // it, with four seconds to show it.
        var game = MainMenuLooks.Start(stages: 11);
        Commands.Run("LeaveGift Like");
        game.Load("mainMenu");
        game.Run(4);
        return game;
    }

    /// <summary>
    /// The capture is taken before the share window opens, so the picture being shared is the main
    /// menu itself.
    /// </summary>
    [Look("share-picture")]
    static Headless SharedPicture() =>
        Window(TypeWindowInMainMenu.ShareScreenShot, static community => community.screenshotTexture = Application.Current.Capture());

    [Look("friends-none")]
    static Headless None() => Window(TypeWindowInMainMenu.FriendsLeaderboard);

    [Look("friends")]
    static Headless Friends()
    {
        var game = None();
        game.Confirm(90);
        game.Confirm(90);
        return game;
    }

    /// <summary>The network has a picture of him.</summary>
    [Look("friends-face")]
    static Headless Face()
    {
        var game = Friends();
        // The present frame, with the friends' window on it, serves as the face.
        Scenes.Find<ControlUIFriendsLeaderBoard>()!.avatar.Image = Image.Square(Application.Current.Capture().ToPng(), 192);
        game.Frames(2);
        return game;
    }

    [Look("help")]
    static Headless Help() => Window(TypeWindowInMainMenu.ContactUs);

    [Look("help-answer")]
    static Headless Answer()
    {
        var game = Help();
        Scenes.FindAll<ItemProblem>().First().OnClickProblem();
        game.Frames(40);
        return game;
    }

    [Look("rating")]
    static Headless Rating() => Window(TypeWindowInMainMenu.PopupRating);

    static Headless Window(TypeWindowInMainMenu window, Action<FBManager>? prepare = null)
    {
        var game = MainMenuLooks.Start(stages: 11);
        FacebookManager.Instance.Service = new PracticeNetwork();
        prepare?.Invoke(FBManager.Instance);
        Navigator.OpenPopupAndKeepParent(window);
        game.Frames(40);
        return game;
    }

    static void Confirm(this Headless game, int frames)
    {
        // A window may take no keys at first, so a tap sent without this wait could be lost.
        game.AwaitKeys();
        Controls.Tap(Controls.Confirm);
        game.Frames(frames);
    }
}
