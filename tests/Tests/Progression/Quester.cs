/*
 * Creates players and does for them what quests count, mostly through the game's own counters,
 * ledger and chests, so that the quests notice it as they would in play. New comes first, because
 * the rest needs a living player and the singletons that come with him; ComeBack then brings him
 * to the menu. FinishToday joins the single deeds into a whole day.
 */
using static Game.TypeResources;

/// <summary>What players do for their quests.</summary>
static class Quester
{
    /// <summary>On his first day, before he has seen the menu.</summary>
    public static Player New()
    {
        // The language is loaded here because no menu has been opened that could have done it.
        var player = new Player();
        LanguageManager.Instance.InitLanguage();
        return player;
    }

    /// <summary>With the jewels open, a day asks for a chest, too.</summary>
    public static Player OpenJewels(this Player player)
    {
        // The win has to come before the new list, which is drawn from what is open by then.
        player.Win(5);
        player.Hub.questManager!.NewQuest(DailyQuestType.Normal);
        return player;
    }

    /// <summary>In the menu, so many days later.</summary>
    public static void ComeBack(this Player player, int days)
    {
        // Time moves before the menu loads, so the menu already opens on the new day. Whatever
        // pops up there is closed.
        player.Game.Later(TimeSpan.FromDays(days));
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        PopupManager.Instance.CloseCurrentPopup();
        player.Game.Run(0.5);
    }

    public static UserQuestState Quest(this Player player, DailyQuestType list, int id) =>
        player.Hub.questManager!.UserDataQuest(list).GetQuest(id)!;

    public static void Beat(this Player player, int monster, int count)
    {
        for (var i = 0; i < count; i++) GameCounter.Instance.CountEnemyDie(new EnemyController { id = monster });
    }

    public static void Spend(this Player player, TypeResourcesValue currency, int amount)
    {
        // Gives exactly what is then taken, so the spending can't fail for want of money and the
        // balance ends as it began.
        player.Ledger.AddResource(Resources, (int)currency, amount);
        player.Ledger.SubResource(Resources, (int)currency, amount, "test", "");
    }

    public static void OpenChests(int kind, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var opened = new OpenBoxData { dataChest = ObjectDataManager.Instance.accessoriesData.listCratesData[kind] };
            // The draw fills the same object that the window then shows, so it goes first.
            ChestDraws.Open(opened);
            Menu.openChestOpenUI!.OpenChest(opened);
        }
    }

    /// <summary>All that a day asks for.</summary>
    public static void FinishToday(this Player player)
    {
        // The first daily quest's target is the monster to beat. The amounts are fixed and must
        // cover what the daily quests require.
        player.Beat(player.Quest(DailyQuestType.Normal, 0).target, 8);
        player.Spend(TypeResourcesValue.Stamina, 18);
        player.Spend(TypeResourcesValue.Skip, 1);
        OpenChests(kind: 0, count: 1);
        player.Game.Run(3);
        Menu.openChestOpenUI!.Close();
    }
}
