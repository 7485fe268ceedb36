/*
 * Shows the gift windows in the states that a player's record can bring about. Open starts the
 * main menu, runs a callback that changes the record, and only then opens the window, so the
 * window comes up with the changed values. Some looks go on from there, by claiming a gift and
 * letting time pass. Coming back after a long absence needs no window opened by hand: that look
 * changes the last play time and loads the menu again.
 */
using StandIns;
using static Game.TypeWindowInMainMenu;

/// <summary>What players get for coming, for staying and for coming back.</summary>
static class GiftLooks
{
    [Look("daily-gift")]
    static Headless Daily() => Open(Event, () =>
        (Hub.dataCreatePlayer!.dayCollectR, Hub.currentDataPlayer!.isBoughtGrowUpPackage) = (10, true));

    /// <summary>Who gets each gift twice.</summary>
    [Look("daily-gift-member")]
    static Headless Member() => Open(Event, () =>
    {
        // Set along with the same day count of 10 as in Daily, so the two pictures can be
        // compared.
        Hub.dataCreatePlayer!.lastPremiumUser = (TypePremiumUser)3;
        Hub.dataCreatePlayer.dayCollectR = 10;
    });

    [Look("daily-gift-taken")]
    static Headless Taken() => Open(Event, () =>
    {
        Hub.dataCreatePlayer!.ownedPetSupport.Add(7);
        Hub.dataCreatePlayer.dayCollectR = 26;
        // Runs after the day count is set, because it works on that value. This look gives it 26
        // and the next one 27, so the pair shows both sides of that step.
        Hub.ClampDailyReward();
    });

    [Look("daily-gift-over")]
    static Headless Over() => Open(Event, () =>
    {
        Hub.dataCreatePlayer!.dayCollectR = 27;
        Hub.ClampDailyReward();
    });

    [Look("daily-gift-received")]
    static Headless Received()
    {
        // Builds on the look Daily, so its day count and package also decide what is claimed here.
        var game = Daily();
        Scenes.Find<ControlTabStarterGift>()!.Claim();
        game.Run(0.5);
        return game;
    }

    [Look("gift-left-over")]
    static Headless LeftOver()
    {
        Item[] earned = [new(TypeResourcesValue.Gold, 440), new(TypeResourcesValue.Soul, 15), new(TypeResources.KeyItem, 0, 1)];
        return Open(Event, () =>
        {
            Hub.dataCreatePlayer!.accumulateSpendLocal = 20;
            // The spending of 20 has to be recorded first, as the premium state is worked out at
            // this call.
            Hub.TrySetPremiumUser();
            // Left over before the window opens: 440 gold, 15 soul and one key item in a single
            // entry.
            Leftovers.Add(new() { allItem = [.. earned] });
        });
    }

    [Look("online-gift")]
    static Headless Online() => Stay(2, 900);

    [Look("online-gift-waits")]
    static Headless OnlineWaits() => Stay(3, 10);

    [Look("online-gift-over")]
    static Headless OnlineOver() => Stay(6, 10);

    /// <summary>
    /// Sets how many online gifts are taken and the seconds since the last one. The callers differ
    /// only in these: 2 with 900 seconds, 3 with 10, and 6 with 10.
    /// </summary>
    static Headless Stay(int taken, int seconds) => Open(OnlineGift, () =>
        (Hub.dataAccount!.dataOnlineGift.idOnlineGiftCurent, Hub.dataAccount.dataOnlineGift.timeInGameFromLastReceive) = (taken, seconds));

    [Look("welcome-gift")]
    static Headless Welcome() => Open(NewPlayerGift, () => { });

    [Look("welcome-gift-waits")]
    static Headless WelcomeWaits()
    {
        var game = Welcome();
        Scenes.Find<ControlUINewPlayerGift>()!.Claim();
        game.Run(2);
        // The claim brings up the received items over the window; once they are closed, the window
        // itself is seen in its waiting state.
        Menu.rewardItems!.Close();
        game.Run(1);
        return game;
    }

    [Look("welcome-back")]
    static Headless WelcomeBack()
    {
        var game = MainMenuLooks.Start(stages: 11);
        Preferences.Set(ControlUIMainMenu.KeyOpenedByItself, "");
        // Set on a running game, 16 days back, so the menu is loaded again below to let the
        // arrival happen with the new date.
        GameCounter.Instance.LastPlayTime = Clock.Utc.AddDays(-16);
        game.Load("mainMenu");
        game.Run(4);
        return game;
    }

    /// <summary>Where somebody delivers them, from the second day on.</summary>
    [Look("settings-reminders")]
    static Headless Reminders() => Open(Setting, () =>
    {
        NotificationManager.Instance.manager = new LocalReminders("");
        // Three days back puts the player past the second day, from which the reminders are
        // offered.
        GameCounter.Instance.FirstPlayTime = Clock.Local.AddDays(-3);
    });

    static Headless Open(TypeWindowInMainMenu window, Action before)
    {
        var game = MainMenuLooks.Start(stages: 11);
        // Must stay before the window is opened, or the window would come up with the old record.
        before();
        Navigator.OpenPopupAndCloseParent(window);
        game.Run(1.5);
        return game;
    }
}
