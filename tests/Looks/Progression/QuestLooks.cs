/*
 * Drives the main menu into chosen states of quests, achievements and the journey, and hands back
 * the running game so that its window can be pictured. Quests goes through Start and ends in the
 * quest window; Journey makes its own start, since time has to pass and the menu has to load again
 * in between. Both take a callback that changes the account after the popup is closed and before
 * the window opens, so the window opens on changed data. Several looks build on the game of
 * another one and only add clicks and running time.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>Daily quests, achievements and the journey of the first days.</summary>
static class QuestLooks
{
    [Look("quests-new")]
    static Headless New() => Quests(() => { });

    [Look("quests")]
    static Headless Usual() => Quests(Busy);

    /// <summary>Long names, large numbers.</summary>
    [Look("quests-long")]
    static Headless Long() => Quests(() =>
    {
        // The target is raised together with the value, so the first quest stands at 3 of 42.
        var quests = Hub.dataAccount!.questData;
        quests.levelRewardQuest = 499;
        quests.allQuestState[0].target = 42;
        quests.allQuestState[0].value = 3;
    });

    [Look("quests-done")]
    static Headless Done() => Quests(() =>
    {
        // The fields are written directly, without ClaimQuest, and 99 is set whatever the target
        // is.
        foreach (var state in Hub.dataAccount!.questData.allQuestState) (state.value, state.wasClaim) = (99, true);
    });

    [Look("achievements")]
    static Headless Fame()
    {
        var game = Quests(() => GameCounter.Instance.AddPassBattle(12, TypeMode.PVEMode, 0, 0));
        Menu.controlUIQuestAchievement!.OpenAchievement();
        game.Run(0.3);
        return game;
    }

    [Look("journey-new")]
    static Headless FirstDay() => Journey(days: 0, () => { });

    [Look("journey")]
    static Headless ThirdDay() => Journey(days: 2, () =>
    {
        // Progress goes in before the claims, and the 90 points before the milestone, so each
        // claim finds its counter already raised.
        QuestManager.AddValueToQuest(QuestType.KillMonster, 214, 2);
        QuestManager.AddValueToQuest(QuestType.PlaySurvivalNew, 1, 0);
        QuestManager.AddValueToQuest(QuestType.OpenChestSilver, 1, 0);
        QuestManager.AddValueToQuest(QuestType.UseStamina, 16, 0);
        for (var quest = 0; quest < UserNewJourneyData.QuestsEachPage; quest++) Hub.questManager!.ClaimQuest(DailyQuestType.NewJourney, quest);
        Walk(90);
        Hub.questManager!.ClaimMilestone(ObjectDataManager.Instance.dataNewJourney.accumulateDatas[0]);
    });

    /// <summary>Some of it is still to come.</summary>
    [Look("journey-late")]
    static Headless FifthDay()
    {
        // Both indices count from zero: page 4 is the fifth, and the click needs at least five
        // chests in the scene.
        var game = Journey(days: 4, () => { });
        Scenes.Find<NewJourneyManager>()!.ClickPage(4);
        Scenes.FindAll<ControlUINewJourneyChest>()[4].OnClick();
        game.Run(0.5);
        return game;
    }

    [Look("journey-chest")]
    static Headless Chest()
    {
        var game = Journey(days: 0, () => Walk(90));
        Scenes.FindAll<ControlUINewJourneyChest>()[1].OnClick();
        game.Run(2);
        return game;
    }

    [Look("journey-rule")]
    static Headless Rule()
    {
        var game = Journey(days: 0, () => { });
        Scenes.Find<NewJourneyManager>()!.Rule();
        game.Run(1);
        return game;
    }

    [Look("journey-claim")]
    static Image Claim()
    {
        // Strip ends the game, so a picture is returned here: six shots 0.1 seconds apart, in rows
        // of four and two.
        var game = Journey(days: 0, () => { });
        Scenes.Find<ControlUINewJourneyQuest>()!.ClaimFirstQuest();
        game.Frames(1);
        return game.Strip(6, 0.1);
    }

    [Look("achievements-end")]
    static Headless FameEnd()
    {
        var game = Fame();
        Scenes.Find<ControlUIDailyAchievement>()!.rows.GoTo(14);
        game.Run(0.3);
        return game;
    }

    static void Walk(int points) =>
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.NewJourneyPoint, points);

    /// <summary>
    /// The clock moves on before the menu loads again, so the scene comes up on the later day; with
    /// 0 days the same path is taken.
    /// </summary>
    static Headless Journey(int days, Action before)
    {
        var game = MainMenuLooks.Start(stages: 11);
        game.Later(TimeSpan.FromDays(days));
        game.Load("mainMenu");
        game.Run(2);
        PopupManager.Instance.CloseCurrentPopup();
        game.Run(0.5);
        before();
        Navigator.OpenPopupAndCloseParent(NewJourneyPopup);
        game.Run(1.5);
        return game;
    }

    static void Busy()
    {
        QuestManager.AddValueToQuest(QuestType.KillMonster, 3, 2);
        QuestManager.AddValueToQuest(QuestType.UseStamina, 14, 0);
        QuestManager.AddValueToQuest(QuestType.OpenChest, 1, 0);
        Hub.questManager!.ClaimQuest(DailyQuestType.Normal, 5);
    }

    static Headless Quests(Action before)
    {
        var game = Start(before);
        Menu.controlPanelRight.QuestAchievementOnClick();
        Menu.controlUIQuestAchievement!.OpenQuest();
        game.Run(1);
        // The tap comes only after the window has run for a second.
        Controls.Tap(Controls.Up);
        game.Run(0.5);
        return game;
    }

    static Headless Start(Action before)
    {
        var game = MainMenuLooks.Start(stages: 11);
        game.Run(2);
        PopupManager.Instance.CloseCurrentPopup();
        game.Run(0.5);
        before();
        return game;
    }
}
