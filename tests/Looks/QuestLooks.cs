/*
 * Brings the main menu into a chosen state of quests, achievements or the journey and returns the
 * running game for a picture. The looks pass a callback to Quests or Journey, which runs it once
 * the popup is closed and before the window opens. Quests takes the shared Start, while Journey
 * moves the clock and loads the menu a second time first.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>Daily quests, achievements and the journey of the first days.</summary>
static class QuestLooks
{
    /// <summary>
    /// Looked up anew at each use, because Journey loads the menu scene again and a kept reference
    /// would still point to the earlier one.
    /// </summary>
    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
    static GameManager Hub => GameManager.Instance;

    [Look("quests-new")]
    static Headless New() => Quests(() => { });

    [Look("quests")]
    static Headless Usual() => Quests(Busy);

    [Look("quests-done")]
    static Headless Done() => Quests(() =>
    {
        // This reaches the account because the states are objects of a class: C# refuses to assign
        // to members of a struct in a foreach variable.
        foreach (var state in Hub.dataAccount!.questData.allQuestState) (state.value, state.wasClaim) = (99, true);
    });

    [Look("achievements")]
    static Headless Fame()
    {
        // The battle is counted before the window opens; only then does the look change from
        // quests to achievements.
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
        QuestManager.AddValueToQuest(QuestType.KillMonster, 214, 2);
        QuestManager.AddValueToQuest(QuestType.PlaySurvivalNew, 1, 0);
        QuestManager.AddValueToQuest(QuestType.OpenChestSilver, 1, 0);
        QuestManager.AddValueToQuest(QuestType.UseStamina, 16, 0);
        // ToArray takes a copy first, so the loop doesn't depend on the collection staying
        // unchanged while quests are claimed.
        foreach (var state in Hub.dataAccount!.dataEventNewJourney.QuestsOf(0).ToArray()) Hub.questManager!.ClaimQuest(state.type, state.id);
        ResourcesUtil.Instance.AddResource(TypeResources.Resources, (int)TypeResourcesValue.NewJourneyPoint, 90, save: true);
        Hub.questManager!.ClaimMilestone(ObjectDataManager.Instance.dataNewJourney.accumulateDatas[0]);
    });

    /// <summary>Some of it is still to come.</summary>
    [Look("journey-late")]
    static Headless FifthDay() => Journey(days: 4, () => { });

    static Headless Journey(int days, Action before)
    {
        // Start isn't used here, as the days must pass before the second load.
        var game = MainMenuLooks.Start(stages: 11);
        game.Later(TimeSpan.FromDays(days));
        game.Load("mainMenu");
        game.Run(2);
        PopupManager.Instance.CloseCurrentPopup();
        game.Run(0.5);
        before();
        Menu.controllerPanel.OpenPopupAndCloseParent(NewJourneyPopup);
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
        game.Run(1);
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
