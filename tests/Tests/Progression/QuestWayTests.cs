/*
 * Checks the action that QuestWay.Of returns for an open quest, where null means that the quest
 * leads nowhere. One test goes through all quest types and asks for a sentence, a picture and a
 * way. Another takes one action and runs it twice, first for a newcomer and then for a player with
 * enough progress, so the action has to judge his state when it is run. The last two look at which
 * stage and difficulty a hunt chooses. Windows open over several frames, so the game runs on
 * before a result is read.
 */
using static Game.QuestType;
using static Game.TypeWindowInMainMenu;
using static Quester;

/// <summary>A quest that isn't finished leads to where it is done, or says what opens that place.</summary>
public class QuestWayTests
{
    /// <summary>They are done by being here, or anywhere.</summary>
    static readonly QuestType[] Anywhere = [CompleteAll, LevelHero, LoginDay, OnlineNormal, UseSkip];

    /// <summary>
    /// Takes the types from the enum itself, so a new one fails here until it has all three.
    /// </summary>
    [Fact]
    public void Each_kind_has_a_sentence_a_picture_and_a_way()
    {
        using var player = New();
        // The picture that None gets counts as no picture for the others.
        var plain = QuestText.IconOf(QuestType.None);
        foreach (var kind in Enum.GetValues<QuestType>().Where(static kind => kind != QuestType.None))
        {
            // Made by hand, so that a type is checked even if no quest in the game's tables uses
            // it.
            QuestElement quest = new(new TableRow("test", 1) { ["id"] = "0", ["type"] = $"{kind}", ["required"] = "1" });
            UserQuestState today = new() { type = DailyQuestType.Normal }, journey = new() { type = DailyQuestType.NewJourney };
            // A sentence in either list is enough, since a type may occur in just one of them.
            Assert.True(QuestText.Of(quest, today) + QuestText.Of(quest, journey) != "", $"QuestText has no sentence for {kind}");
            Assert.True(kind is CompleteAll or CompleteDailyQuest || QuestText.IconOf(kind) != plain, $"QuestText has no picture for {kind}");
            // Reads from left to right as (way != null) != listed, so exactly one must hold: Craft
            // has a way and isn't listed, LevelHero is listed and has none.
            Assert.True(QuestWay.Of(quest, journey) != null != Anywhere.Contains(kind), $"QuestWay leads nowhere for {kind}, or it can't be done anywhere");
        }
    }

    /// <summary>
    /// An empty newcomer text means that the way is open from the start. The window None ends the
    /// case after the refusal. The page is checked only where it is named.
    /// </summary>
    [Theory]
    [InlineData(KillMonster, 0, "", MapSelect, "")]
    [InlineData(KillMonster, 15, "Win stage 2-3 first.", TypeWindowInMainMenu.None, "")]
    [InlineData(KillMonster, 16, "Win stage 2-15 first.", TypeWindowInMainMenu.None, "")]
    [InlineData(PlayPVE, 0, "Win stage 1-14 first.", MapSelect, "")]
    [InlineData(UpgardeItem, 0, "", Update, "")]
    [InlineData(Craft, 0, "Win stage 1-5 first.", Accessories, "craft")]
    [InlineData(Combine, 0, "Win stage 1-5 first.", Accessories, "combine")]
    [InlineData(OpenChestSilver, 0, "Win stage 1-5 first.", Accessories, "chests")]
    [InlineData(PlaySurvivalNew, 0, "Win stage 1-10 first.", Survival, "")]
    [InlineData(PlayRaid, 0, "Win stage 1-15 first.", Mode, "")]
    [InlineData(BuyBlackMarket, 0, "Win stage 2-5 first.", TypeWindowInMainMenu.None, "")]
    [InlineData(CompleteDailyQuest, 0, "", DailyQuestAchievement, "")]
    public void It_leads_there_and_back(QuestType kind, int monster, string newcomer, TypeWindowInMainMenu window, string page)
    {
        using var player = New();
        player.ComeBack(days: 3);
        Navigator.OpenPopupAndCloseParent(NewJourneyPopup);
        player.Game.Run(0.5);
        var quest = ObjectDataManager.Instance.GetQuestData(DailyQuestType.NewJourney).listQuest.First(quest => quest.type == kind);
        // The hunt is put into the daily list, where its target names the monster; the quest
        // itself still comes from the journey's list.
        var list = kind == KillMonster ? DailyQuestType.Normal : DailyQuestType.NewJourney;
        var way = QuestWay.Of(quest, new() { id = quest.id, target = monster, type = list })!;
        // A refusal shows its reason and leaves the journey open beneath. The notice is closed, or
        // it would still be there for the second try.
        if (newcomer != "")
        {
            way();
            player.Game.Run(0.5);
            Assert.Equal(newcomer, PopupManager.Instance.controlNotification.txtDes.Text);
            Assert.Equal(NewJourneyPopup, Navigator.currentWindow);
            player.Game.Keys("x");
        }
        if (window == TypeWindowInMainMenu.None) return;
        // The same action is run again after these wins and levels, and what was refused before
        // must now open.
        player.Win(stages: 15);
        player.Hub.HeroLv.SetLevel(20);
        player.Hero.lastLevelShow = 21;
        way();
        player.Game.Run(1);
        Assert.True(Navigator.GetPanelPopup(window)!.IsOpened);
        if (page != "") Assert.True(Scenes.FindAll<TabUiAccessories>().Find(tab => tab.tabName == page)!.isSelect);
        while (Navigator.currentWindow is not (NewJourneyPopup or TypeWindowInMainMenu.None)) player.Game.Keys("x");
        // The loop above also stops when no window is left, so this tells a real way back from one
        // that closed everything.
        Assert.Equal(NewJourneyPopup, Navigator.currentWindow);
    }

    /// <summary>It led back to 1-1, which he had won with three stars.</summary>
    [Fact]
    public void Where_any_monster_counts_he_goes_on()
    {
        using var player = Player.InMenu(3);
        // With 1-1 to 1-3 won, the next stage is 1-4. The state below names no target, so no
        // single monster decides the place.
        player.Win(3);
        var hunt = ObjectDataManager.Instance.GetQuestData(DailyQuestType.NewJourney).listQuest.First(quest => quest.type == KillMonster);
        QuestWay.Of(hunt, new() { type = DailyQuestType.NewJourney })!();
        player.Game.Run(1);
        Assert.Equal((MapRequest, "Dusk Road 1-4"), (Navigator.currentWindow, Menu.controlRequestMap!.txttitleMap.Text));
    }

    /// <summary>A hunt counts on each difficulty, and the hardest pays the most.</summary>
    [Theory]
    [InlineData(10, TypeLevelMap.Normal)]
    [InlineData(120, TypeLevelMap.Extreme)]
    public void A_hunt_leads_to_the_hardest_stage_that_he_can_win(int level, TypeLevelMap difficulty)
    {
        using var player = Player.InMenu(level);
        // Normal and Hard are won to the end for both levels, so only the hero's strength decides:
        // level 10 stays on Normal, level 120 is sent to Extreme, where he has won nothing yet.
        player.Win(15);
        player.Win(15, TypeLevelMap.Hard);
        QuestWay.Of(ObjectDataManager.Instance.GetQuestData(DailyQuestType.NewJourney).listQuest.First(quest => quest.type == KillMonster), new())!();
        player.Game.Run(1);
        Assert.Equal(difficulty, Menu.controlRequestMap!.typeMap);
    }
}
