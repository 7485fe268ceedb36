/*
 * Pins down when the notification dots of the main menu are on, when they go quiet and which one
 * of them calls. The tests put a player into the menu, change the state behind a dot, and ask IsOn
 * for the result. A change in state reaches the dots only as the game runs, so a run of a little
 * over a second stands between a change and its assertion where the menu stays open. The dots are
 * reached through the static Menu, so a player must be in the menu before IsOn is asked.
 */
using static Game.TypeResourcesValue;
using static Game.TypeWindowInMainMenu;

/// <summary>A dot promises something, keeps its word, and goes.</summary>
public class DotTests
{
    /// <summary>
    /// Four windows have their dot on the bottom bar. Any other is looked up among the buttons of
    /// the right panel, so a window without a button there fails at the lookup instead of counting
    /// as off.
    /// </summary>
    static bool IsOn(TypeWindowInMainMenu window) => window switch
    {
        Update => Menu.controlUIBottom.notiUpdate!.On,
        TypeWindowInMainMenu.Skill => Menu.controlUIBottom.notiSkill!.On,
        Mode => Menu.controlUIBottom.notiSurvival!.On,
        ArenaMode => Menu.controlUIBottom.notiPVP!.On,
        _ => Menu.controlPanelRight.buttons[window].notification.On,
    };

    /// <summary>Its reason comes and goes while the player looks, without any message.</summary>
    [Theory]
    [InlineData(Update)]
    [InlineData(TypeWindowInMainMenu.Skill)]
    [InlineData(DailyQuestAchievement)]
    [InlineData(Event)]
    [InlineData(NewJourneyPopup)]
    [InlineData(Mode)]
    [InlineData(ArenaMode)]
    public void It_comes_and_goes_with_its_reason(TypeWindowInMainMenu window)
    {
        // What could light the dots under test is cleared first. The first assertion then shows
        // the dot off, and the second can be put down to the one reason that the switch restores.
        using var player = Player.InMenu(level: 30, more: new AllWindows());
        var today = player.Hub.managerFeatureMain.dataDaiLyResetOnDay;
        player.Hub.ClampDailyReward();
        today.wasNotiEventNewJourney = true;
        // The values are written straight into the quest states, and the call that renews what can
        // be claimed has to follow them.
        foreach (var quest in player.Hub.questManager!.UserDataQuest(DailyQuestType.NewJourney).allQuestState) quest.value = 0;
        player.Hub.questManager.AddOrReplaceCanReward(DailyQuestType.NewJourney);
        (player.Hero.isPlayedServival, player.Hero.isPlayedPVP, player.Hero.isPlayedLadder, player.Hero.isPlayedDuel) = (true, true, true, true);
        // Claiming one step can make the next of the same type claimable, so the inner loop asks
        // for the current list again until none of that type is due. FindAll has made a list of
        // its own, which the claims do not disturb while the outer loop walks it.
        foreach (var row in AchievementManager.GetListAchievementCurrent().FindAll(row => row.IsCanReward))
            while (AchievementManager.GetListAchievementCurrent().Find(next => next.type == row.type && next.IsCanReward) is { } due)
                AchievementManager.Instance.ClaimAchievement(due.id);
        // Emptied after the claims, so that nothing they may pay out is left to spend.
        player.Put(Gold, 0);
        player.Put(Soul, 0);
        player.Game.Run(1.1);
        Assert.False(IsOn(window));
        switch (window)
        {
            // The same gold is the reason for both dots, since it pays for an update as well as
            // for a skill.
            case Update or TypeWindowInMainMenu.Skill:
                player.Put(Gold, 1_000_000);
                break;
            case DailyQuestAchievement:
                player.Hub.questManager.UserDataQuest(DailyQuestType.Normal).allQuestState[0].value = 8;
                player.Hub.questManager.AddOrReplaceCanReward(DailyQuestType.Normal);
                break;
            case Event:
                player.Device.timeCollect = TimeInGame.Never;
                break;
            case NewJourneyPopup:
                today.wasNotiEventNewJourney = false;
                break;
            case Mode:
                // Ten stages open the mode, and clearing the flag makes it one he has not played
                // yet. The dot needs both.
                for (var stage = 0; stage < 10; stage++) Win(0, stage);
                player.Hero.isPlayedServival = false;
                break;
            case ArenaMode:
                // Lands have fifteen stages, so the running number is split: 17 becomes land 1,
                // stage 2, and the last, 44, becomes land 2, stage 14.
                for (var stage = 0; stage < 45; stage++) Win(stage / 15, stage % 15);
                player.Hero.isPlayedPVP = false;
                break;
        }
        player.Game.Run(1.1);
        Assert.True(IsOn(window));

        // Records the stage as done without playing it.
        static void Win(int land, int stage) => MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, land, stage, 1, 60, 60, 0, 0);
    }

    /// <summary>Seen today is seen, also after a restart; tomorrow there is a new page.</summary>
    [Fact]
    public void What_was_looked_at_is_quiet_until_tomorrow()
    {
        using var player = Player.InMenu();
        Assert.True(IsOn(NewJourneyPopup));
        player.Game.PressInSatchel("Journey");
        player.Game.KeepPressingEnter();
        player.Game.Keys("x");
        Assert.False(IsOn(NewJourneyPopup));
        // The game is ended without a proper leave, so the visit must already have been stored by
        // then.
        player.ReturnKilled();
        player.EnterMenu();
        Assert.False(IsOn(NewJourneyPopup));
        player.Game.Later(TimeSpan.FromDays(1));
        player.EnterMenu();
        Assert.True(IsOn(NewJourneyPopup));
    }

    /// <summary>Not even when its own rules ask for a dot.</summary>
    [Fact]
    public void What_sells_does_not_shout()
    {
        using var player = Player.InMenu(level: 30, more: new AllWindows());
        var bar = Menu.controlPanelRight;
        // Asks for a dot on each button of the right panel. Those missing from the list below must
        // stay dark in spite of it.
        foreach (var window in bar.buttons.Keys) bar.Mark(window, true);
        TypeWindowInMainMenu[] promises =
        [
            DailyQuestAchievement, Event, NewPlayerGift, OnlineGift, LuckyPrize, Accessories, PetSupport, Rebirth,
            LimitedEvent, HalloweenPopup, NoelEvent, NewJourneyPopup, InvestmentDaily, Offerwall,
        ];
        // Both sides are sorted, so the order of the list does not matter, but a dot too many
        // fails as much as one too few.
        Assert.Equal(promises.Order(), bar.buttons.Keys.Where(IsOn).Order());
    }

    /// <summary>That of a skill before that of gear, and both before a quest. What lies in the satchel calls through it.</summary>
    [Fact]
    public void One_dot_calls_at_a_time()
    {
        using var player = Player.InMenu(level: 30, more: new AllWindows());
        player.Put(Gold, 1_000_000);
        player.Game.Run(1.1);
        Assert.True(IsOn(Update) && IsOn(Event));
        Assert.Equal(Menu.controlUIBottom.notiSkill, Calling());
        // Without gold the skill has no reason left, and the call passes to a button of the right
        // panel or to the satchel that holds some of them.
        player.Put(Gold, 0);
        player.Game.Run(1.1);
        Assert.True(IsOn(Event));
        Assert.Contains(Calling(), Menu.controlPanelRight.buttons.Values.Append(Menu.controlPanelRight.shelf.satchel).Select(static way => way.notification));

        // The calling dot is known by the picture it shows at the moment. Assert.Single fails on
        // none as well as on two, so each use also proves that exactly one calls.
        static SceneObject Calling() =>
            Assert.Single(Scenes.FindAll<NewsDot>(), static dot => dot.Object.Shown && dot.picture.Sprite == dot.calling).Object;
    }
}
