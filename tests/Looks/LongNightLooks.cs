/*
 * Shows the winter event by moving the game's clock into the season and loading the menu again.
 * Open builds on that menu, gives the player some coins and progress, and turns the event's window
 * to one tab. The looks for the single pages differ only in the tab they ask for.
 */
using System.Globalization;

/// <summary>The stall of the Winter Stag, page by page, and the menu in its winter dress.</summary>
static class LongNightLooks
{
    [Look("winter-menu")]
    static Headless Menu()
    {
        var game = MainMenuLooks.Start(stages: 6);
        // Later takes a span, so the present time is subtracted from the wanted one. The menu is
        // loaded again afterwards, because the first one was built at the old time.
        game.Later(ISOWeek.ToDateTime(2026, 51, DayOfWeek.Wednesday).AddHours(9) - Clock.Utc);
        game.Load("mainMenu");
        game.Run(2);
        return game;
    }

    [Look("winter-summary")]
    static Headless Summary() => Open(UiTabNoel.Summary);

    [Look("winter-prizes")]
    static Headless Prizes() => Open(UiTabNoel.Introduce);

    [Look("winter-steps")]
    static Headless Steps() => Open(UiTabNoel.AccumulateSpend);

    [Look("winter-bank")]
    static Headless Bank() => Open(UiTabNoel.Bank);

    [Look("winter-quests")]
    static Headless Quests() => Open(UiTabNoel.Quest);

    public static Headless Open(UiTabNoel tab)
    {
        var game = Menu();
        // Coins, spending and quest progress are all given before the window opens, so its pages
        // have something to show when they are filled.
        ResourcesUtil.Instance.AddResource(TypeResources.Resources, (int)TypeResourcesValue.EventCoin, 460, save: true);
        GameManager.Instance.dataAccount!.dataEventNoel.AddMoney(12, "");
        QuestManager.AddValueToQuest(QuestType.WatchAds, 2, 0);
        QuestManager.AddValueToQuest(QuestType.UseStamina, 6, 0);
        SceneMainMenu.Instance.controlsUI.controllerPanel.OpenPopupAndCloseParent(TypeWindowInMainMenu.NoelEvent);
        game.Run(1);
        // The tab is chosen a second after the window was opened, for the window's control must
        // exist by then.
        SceneMainMenu.Instance.controlsUI.controlNoel!.controlUiTab.Focus(tab);
        game.Run(1);
        return game;
    }
}
