using StandIns;

/// <summary>The player's profile, its name and his best days.</summary>
static class ProfileLooks
{
    [Look("profile-none")]
    static Headless None() => Window(new LocalProfile(Path.GetTempFileName()));

    [Look("profile-unserved")]
    static Headless Unserved() => Window(null);

    [Look("profile")]
    static Headless Known()
    {
        var game = None();
        game.Confirm(90);
        return game;
    }

    [Look("profile-fetch")]
    static Headless Fetch()
    {
        var game = None();
        PopupManager.Instance.GetPoup<FetchCopyCard>(PopupType.FetchCopy)!.Open();
        game.Frames(40);
        return game;
    }

    [Look("profile-best-days")]
    static Headless BestDays()
    {
        var game = Known();
        var service = SocialManager.Instance.Service!;
        for (var day = 0; day < 7; day++)
        {
            game.Later(TimeSpan.FromDays(day % 3 + 1));
            service.ReportScore(LeaderboardManager.ScoreRank, 1_870 * (day + 1) * (day + 2));
            if (day < 3) service.ReportScore(LeaderboardManager.ComboRank, 38 + 17 * day);
        }
        game.Confirm(60);
        return game;
    }

    [Look("profile-no-days")]
    static Headless NoDays()
    {
        var game = Known();
        game.Confirm(60);
        return game;
    }

    [Look("news")]
    static Headless News()
    {
        var game = MainMenuLooks.Start(stages: 11);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.NewFeed);
        game.Frames(40);
        return game;
    }

    static Headless Window(IGamesService? service)
    {
        var game = MainMenuLooks.Start(stages: 11);
        SocialManager.Instance.Service = service;
        Config.Instance!.HomeFolder = "/home/linnet/.local/share/Duskroad/copies";
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Login);
        game.Frames(40);
        return game;
    }

    static void Confirm(this Headless game, int frames)
    {
        Controls.Tap(Controls.Confirm);
        game.Frames(frames);
    }
}
