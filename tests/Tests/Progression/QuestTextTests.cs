/*
 * Takes the number out of a quest's own sentence and checks that the quest is still open one short
 * of it and complete once it is reached. All supplies pairs of list and id, Told_is_given looks
 * the quest up and lets the days pass that it needs, Told reads the number, and Deeds picks by
 * quest type what the player does. Most deeds act on the game's static singletons, so a player
 * must have been created before any of them runs. A deed may run twice for one quest, and the
 * second run builds on what the first one left.
 */
using System.Text.RegularExpressions;
using static Game.QuestType;
using static Game.TypeResources;
using static Quester;

/// <summary>Whoever does what a quest says has finished it, and not a moment before.</summary>
public partial class QuestTextTests
{
    /// <summary>
    /// Multiplied by the land to make the last argument of a won PVE battle: land 1 passes 15, land
    /// 2 passes 30.
    /// </summary>
    const int LastStage = 15;

    /// <summary>By kind: brings the player from one count to the next.</summary>
    static readonly Dictionary<QuestType, Action<Player, int, int>> Deeds = new()
    {
        [KillMonster] = (player, from, to) => player.Beat(monster: 2, to - from),
        [UseStamina] = (player, from, to) => player.Spend(TypeResourcesValue.Stamina, to - from),
        [UseSkip] = (player, from, to) => player.Spend(TypeResourcesValue.Skip, to - from),
        [UseGold] = (player, from, to) => player.Spend(TypeResourcesValue.Gold, to - from),
        [UseGem] = (player, from, to) => player.Spend(TypeResourcesValue.Soul, to - from),
        [QuestType.OpenChest] = (_, from, to) => OpenChests(kind: 1, to - from),
        [OpenChestSilver] = (_, from, to) => OpenChests(kind: 0, to - from),
        [OpenChestGold] = (_, from, to) => OpenChests(kind: 1, to - from),
        [OnlineNormal] = (player, from, to) => Stay(player, minutes: to - from),
        [LoginDay] = (player, _, _) => player.ComeBack(days: 1),
        [LevelHero] = (player, _, to) => player.Hub.HeroLv.SetLevel(to - 1),
        // It begins at 1.
        [AtkLevel] = static (player, from, to) => Upgrade(player, Math.Max(from, 1), to),
        [UpgardeItem] = Upgrade,
        [AtkNumber] = Strengthen,
        [PlayPVE] = (_, _, land) => GameCounter.Instance.AddWinBattle(1, TypeMode.PVEMode, 0, 0, LastStage * land),
        [PlayPVPOrLadder] = (_, from, to) => Repeat(to - from, () => GameCounter.Instance.AddPassBattle(1, TypeMode.PVPMode, 0, 0)),
        [WinPVPNew] = (_, from, to) => Repeat(to - from, () => GameCounter.Instance.AddWinBattle(1, TypeMode.PVPMode, 0, 0, 0)),
        [Craft] = (player, _, _) => MakeJewel(player),
        [Combine] = (player, _, _) => JoinJewels(player),
        [PlayRaid] = (player, _, _) => SkipRaid(player),
        [PlaySurvivalNew] = (player, _, _) => Survive(player),
        [BuyBlackMarket] = (player, _, _) => BuyAtNight(player),
        [CompleteDailyQuest] = (player, _, _) => player.FinishToday(),
        [CompleteAll] = (player, _, _) => player.FinishToday(),
    };

    static void Repeat(int times, Action deed)
    {
        for (var i = 0; i < times; i++) deed();
    }

    /// <summary>Only the last second of each minute is played.</summary>
    static void Stay(Player player, int minutes)
    {
        var clock = GameCounter.Instance.countTimeInGame;
        SceneLoadData.StartClock();
        for (var minute = 0; minute < minutes; minute++)
        {
            // Set back on each pass, so that the game itself crosses the mark of 60 again: three
            // minutes cost about three seconds of play, not 180.
            clock.time = 59;
            player.Game.RunUntil(() => clock.time == 60, 2);
        }
    }

    /// <summary>
    /// Both ranges are fixed, 43 cases in all; a list that grows needs its range widened here, or
    /// the new quests go untested.
    /// </summary>
    public static TheoryData<DailyQuestType, int> All =>
    [
        .. Enumerable.Range(0, 7).Select(id => (DailyQuestType.Normal, id)),
        .. Enumerable.Range(0, 36).Select(id => (DailyQuestType.NewJourney, id)),
    ];

    [Theory, MemberData(nameof(All))]
    public void Told_is_given(DailyQuestType list, int id)
    {
        // The daily list is drawn anew once the jewels are open, so this has to happen before the
        // quest is fetched below.
        using var player = list == DailyQuestType.Normal ? New().OpenJewels() : New();
        // Whole division turns the id into the page, and a page is a day: with 6 quests to a page,
        // id 13 would give day 2. Daily quests need no waiting.
        var (state, day) = (player.Quest(list, id), list == DailyQuestType.NewJourney ? id / UserNewJourneyData.QuestsEachPage : 0);
        var quest = state.Quest!;
        // That day itself is the deed.
        if (quest.type != LoginDay) player.ComeBack(day);
        else if (day > 0) player.ComeBack(day - 1);
        var told = Told(QuestText.Of(quest, state), quest.type);
        // Told 10 gives the steps 0 to 9 and 9 to 10. Told 1 skips this one, because a deed that
        // ignores its counts would finish the quest too early.
        if (told > 1) Deeds[quest.type](player, 0, told - 1);
        // Fetched again, so that the answer comes from the list the player has now and not from
        // the object read before the days passed.
        Assert.False(player.Quest(list, id).IsComplete);
        Deeds[quest.type](player, told - 1, told);
        Assert.True(player.Quest(list, id).IsComplete);
    }

    /// <summary>The number in the sentence; without one it is done once. "Win 2-15" tells of land 2.</summary>
    static int Told(string text, QuestType type)
    {
        // "Win 2-15" matches 2 and 15: PlayPVE takes the first, every other type the last.
        var numbers = Number().Matches(text);
        return numbers.Count == 0 ? 1 : int.Parse(numbers[type == PlayPVE ? 0 : ^1].Value);
    }

    /// <summary>
    /// Matches bare runs of digits, so the sentences must write numbers without separators: "1,000"
    /// would be read as its last run, 000.
    /// </summary>
    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();

    /// <summary>First as often as isn't enough, then once more.</summary>
    static void Upgrade(Player player, int from, int to)
    {
        // Happens when AtkLevel is told 2: its first step, 0 to 1, becomes 1 to 1.
        if (to == from) return;
        // Level and money come first so that neither holds the growth back; if Grow refuses all
        // the same, the test fails here and not at the quest.
        player.Hub.HeroLv.SetLevel(30);
        player.Ledger.AddResource(Resources, (int)TypeResourcesValue.Gold, 1_000_000);
        player.Ledger.AddResource(Resources, (int)TypeResourcesValue.Soul, 1_000);
        Assert.True(MainMenuController.Instance.EquipmentStatDict[EquipmentType.Weapon].Grow(to - from));
    }

    /// <summary>As far as his own panel shows it; no level brings exactly one more.</summary>
    static void Strengthen(Player player, int from, int to)
    {
        // A level may add several points, so one short can't be hit: the first step, from 0, is
        // left out. The second raises the level one by one until the panel shows enough, and may
        // overshoot.
        if (from == 0) return;
        while (int.Parse(Menu.controlUIPlayer.txtAttackPlayer.Text) < to) player.Hub.HeroLv.SetLevel(player.Hub.HeroLv.Lv + 1);
    }

    static void MakeJewel(Player player)
    {
        // Recipe, materials and gold must be there before the page opens; the recipe is then taken
        // as the first one he owns.
        player.Ledger.AddResource(Recipes, 0, 1);
        player.Ledger.AddResource(Materials, 0, 6);
        player.Ledger.AddResource(Resources, (int)TypeResourcesValue.Gold, 10_000);
        player.Jewels(() => Menu.controlAccessory!.OnClickCraftRepice(player.Ledger.GetItems(Recipes)[0]));
        Scenes.Find<CraftAccessoriesController>()!.OnClickCraftBuyGold();
        player.Game.Press("Yes");
    }

    static void JoinJewels(Player player)
    {
        player.Ledger.AddResource(Accessory, 7, 2);
        player.Ledger.AddResource(Resources, (int)TypeResourcesValue.Gold, 1_000_000);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        var table = Scenes.Find<CombineAccessoryController>()!;
        // Goes through a copy, so that the loop holds even if choosing a jewel changes the list of
        // those he owns.
        foreach (var jewel in player.Ledger.GetItems(Accessory).ToArray()) table.accessories.onSelect!(jewel);
        table.OnClickCombineBuyGold();
        player.Game.Press("Yes");
        player.Game.Run(0.5);
    }

    static void BuyAtNight(Player player)
    {
        player.Put(TypeResourcesValue.Soul, 1_000);
        player.GetBags();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.BlackMarket);
        player.Game.Run(0.5);
        Scenes.Find<ControlUIBlackMarket>()!.allViewOfshop[0].OnClickBuyItem();
        player.Game.Press("Yes");
    }

    static void SkipRaid(Player player)
    {
        player.Hub.HeroLv.SetLevel(30);
        // The best time for raid 0 is written before the panel opens, and the same raid is then
        // skipped, so no fight is played.
        player.Device.GetBestTimeRaid(0)[0] = 40;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.PopupRaidInfo);
        player.Game.Run(0.5);
        Navigator.GetPanelControl<ControlUIRaidInfo>(TypeWindowInMainMenu.PopupRaidInfo)!.Skip(0);
    }

    static void Survive(Player player)
    {
        player.OpenRequest(TypeMode.SurvivalMode);
        player.Game.Press("Fight");
        // Going in is the whole deed: it waits for the survival mode to take over, for 10 at most,
        // and doesn't play the fight to its end.
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerSurvivalMode, 10);
        player.Game.Run(1);
    }
}
