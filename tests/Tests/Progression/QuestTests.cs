/*
 * Plays days of quests in a running game: New makes the player, ComeBack brings him to the menu
 * some days later, and Spend, Beat, Win or FinishToday give the quests their progress. Rewards are
 * then claimed through the window or directly from the quest manager, and what the player owns is
 * compared before and after. The quests of a day are drawn up when that day begins, so wins and
 * kills that should shape them have to be recorded before the ComeBack that starts it.
 */
using static Game.DailyQuestType;
using static Game.TypeResourcesValue;
using static Quester;

/// <summary>Quests are finished on the way, and paid once.</summary>
public class QuestTests
{
    /// <summary>
    /// What a fully claimed day adds in gems, 40 in all, written as the single rewards that make it
    /// up.
    /// </summary>
    const int Gems = 5 + 5 + 10 + 20;

    /// <summary>
    /// Read from the menu at each use, as the window is looked at again after the restart.
    /// </summary>
    static bool IsOpen => Menu.controlUIQuestAchievement!.IsOpened;

    /// <summary>By mouse or by Enter alone; who goes on pressing gets no more, also not after the program was killed.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void All_of_a_day_is_taken_and_paid_once(bool byKeys)
    {
        using var player = New().OpenJewels();
        player.ComeBack(days: 0);
        player.FinishToday();
        // Counted after the quests are finished but before the first claim, so that the
        // differences further down come from claims alone.
        var (stamina, gems, tickets) = (player.Has(Stamina), player.Has(Soul), player.Has(Skip));
        Assert.True(player.Hub.questManager!.IsCanRewardDailyQuest(Normal));
        player.Game.Press("Quests");
        for (var quest = 0; quest < 7; quest++)
            if (byKeys) player.Game.Keys("!");
            else player.Game.Press("Take it");
        // The restart on the same day shows that the claims were stored: the three presses that
        // follow, and a direct claim on all seven quests, must add nothing to the sums below.
        player.ReturnKilled();
        player.ComeBack(days: 0);
        player.Game.Press("Quests");
        player.Game.Keys("! ! !");
        // Enter rests on a tab.
        Assert.True(IsOpen);
        for (var quest = 0; quest < 7; quest++) Assert.False(player.Hub.questManager!.ClaimQuest(Normal, quest));
        Assert.Equal((stamina + 5, gems + Gems, tickets + 1), (player.Has(Stamina), player.Has(Soul), player.Has(Skip)));
        Assert.Equal((1, 1), (player.Count(TypeResources.KeyItem, 0), player.Count(TypeResources.KeyItem, 1)));
        Assert.False(player.Hub.questManager!.IsCanRewardDailyQuest(Normal));
    }

    /// <summary>He has what it pays. One that isn't finished, and leads nowhere, is heard to refuse.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void One_that_was_taken_is_silent(bool wasTaken)
    {
        using var player = New();
        player.ComeBack(days: 0);
        // No stamina has been spent, so the quest is unfinished in both cases and only the mark of
        // having been claimed differs.
        player.Quest(Normal, 1).wasClaim = wasTaken;
        player.Game.Press("Quests");
        player.Game.Run(1);
        var card = Scenes.FindAll<UIItemQuest>().Find(static card => card is { Shown: true, txtQuestName.Text: "Use 6 stamina" })!;
        // Begins to listen only after the window has opened and settled, so that what is heard
        // belongs to the tap on the card.
        var ears = new Ears("Sounds/Deined");
        player.Game.Tap(card.Get<Widget>()!);
        Assert.Equal(!wasTaken, ears.Hear());
    }

    /// <summary>Whoever takes one quickly after the other would hit what has moved under his mouse. One Enter too many presses the tab.</summary>
    [Theory]
    [InlineData("Quests", "Daily")]
    [InlineData("Journey", "Day 1")]
    [InlineData("Winter", "Lights", 345)]
    public void Quests_keep_their_places_while_they_are_taken(string window, string tab, int days = 0)
    {
        using var player = New();
        player.ComeBack(days);
        // Enough stamina to finish a quest in the window under test, since without a reward there
        // would be no button to press.
        player.Spend(Stamina, 12);
        player.Game.PressInSatchel(window);
        player.Game.Press(tab);
        player.Game.Run(0.5);
        var places = Places();
        player.Game.Press("Take it");
        // The extra press on the tab stands for the one Enter too many; it may not rearrange the
        // cards either.
        player.Game.Press(tab);
        Assert.Equal(places, Places());

        // Cards are told apart by their text, so a swap of two shows up even if the same places
        // are filled. Two shown cards with the same text would make ToDictionary throw.
        static Dictionary<string, Vector3> Places() =>
            Scenes.FindAll<UIItemQuest>().FindAll(static card => card.Shown).ToDictionary(card => card.txtQuestName.Text, card => card.Object.ScenePlace);
    }

    /// <summary>
    /// The quest asks for 6 stamina and 5 are spent. Both ways to a claim are tried, the one
    /// through the window and the one past it, and neither may hand out the ticket.
    /// </summary>
    [Fact]
    public void What_isnt_finished_pays_nothing()
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.Spend(Stamina, 5);
        var tickets = player.Has(Skip);
        player.Game.Press("Quests");
        Menu.controlUIQuestAchievement!.controlDailyQuest.ClaimFirstQuest();
        Assert.False(player.Hub.questManager!.ClaimQuest(Normal, 1));
        Assert.Equal(tickets, player.Has(Skip));
    }

    /// <summary>
    /// At first the sixth place in the list is empty. The five wins are made before the next day
    /// begins, and the list drawn up for that day then holds the quest.
    /// </summary>
    [Fact]
    public void Chests_are_asked_for_once_they_can_be_opened()
    {
        using var player = New();
        Assert.Null(player.Quest(Normal, 5));
        player.Win(5);
        player.ComeBack(days: 1);
        Assert.Equal(QuestType.OpenChest, player.Quest(Normal, 5).Quest!.type);
    }

    /// <summary>Also while the window is open. The rewards grow with the best hero.</summary>
    [Fact]
    public void Each_day_brings_new_quests_and_leaves_nothing_of_the_old()
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.FinishToday();
        // Raised before the new day, so that its rewards are reckoned with 12.
        player.Device.bonusLevelUp = 12;
        player.ComeBack(days: 1);
        var today = player.Hub.dataAccount!.questData;
        Assert.All(today.allQuestState, state => Assert.Equal((0, false), (state.value, state.wasClaim)));
        Assert.False(player.Hub.questManager!.IsCanRewardDailyQuest(Normal));
        var growing = new QuestElement(CSVReader.Read(new TextAsset("quests", "id,type,required,rewardRange_0\n0,UseStamina,1,Resources:Gold:200:20"))[0]);
        // The row reads 200 with a growth of 20, so 200 + 12 * 20 makes 440.
        Assert.Equal(200 + 12 * 20, today.RewardOf(growing).allItem[0].value);
        player.ComeBack(days: 0);
        // Coming back on the same day must keep the very same object, or progress and claims would
        // be lost.
        Assert.Same(today, player.Hub.dataAccount.questData);
    }

    /// <summary>Elites and bosses never count, those of the raids aren't on the road, and survival has some from lands that are still closed.</summary>
    [Theory]
    [InlineData("", 2)]
    [InlineData("0 4", 4)]
    [InlineData("4 5 6 7", 5)]
    [InlineData("9 14 22 30", 9)]
    [InlineData("12 48 49 50", 12)]
    [InlineData("7", 2)]
    [InlineData("46 47", 47)]
    [InlineData("10 17 24", 10, 17)]
    public void The_newest_monster_that_can_be_hunted_is_asked_for(string met, int target, int won = 90)
    {
        using var player = New();
        player.Win(won);
        // Removing empty entries lets the case without any kills pass through with no monster
        // recorded, where the quest falls back to 2. The kills come before the new day because the
        // target is chosen when it begins.
        foreach (var monster in met.Split(' ', StringSplitOptions.RemoveEmptyEntries)) GameCounter.Instance.AddKilledBoss(monster, 1, 0);
        player.ComeBack(days: 1);
        var hunt = player.Quest(Normal, 0);
        Assert.Equal(target, hunt.target);
        // Monster 1 is the target in none of the cases, so eight of them must leave the count at
        // 0, while eight of the right one finish the quest.
        player.Beat(monster: 1, 8);
        Assert.Equal(0, hunt.value);
        player.Beat(target, 8);
        Assert.True(hunt.IsComplete);
    }

    /// <summary>
    /// Finishing the same day three times counts as one day. The later quest has to stay at 0 on
    /// that first day and takes only the next finished day, so 1 and 0 become 2 and 1.
    /// </summary>
    [Fact]
    public void A_finished_day_counts_once_on_the_journey()
    {
        using var player = New();
        player.ComeBack(days: 1);
        for (var again = 0; again < 3; again++) player.FinishToday();
        var (second, fourth) = (player.Quest(NewJourney, 11), player.Quest(NewJourney, 23));
        Assert.Equal((1, 0), (second.value, fourth.value));
        player.ComeBack(days: 2);
        player.FinishToday();
        Assert.Equal((2, 1), (second.value, fourth.value));
    }

    /// <summary>Where something can be claimed; daily quests first.</summary>
    [Theory]
    [InlineData(false, false, true)]
    [InlineData(true, true, true)]
    [InlineData(false, true, false)]
    public void The_window_opens_where_there_is_something_to_take(bool quest, bool achievement, bool opensQuests)
    {
        using var player = New();
        player.ComeBack(days: 0);
        if (quest) player.Spend(Stamina, 6);
        if (achievement) GameCounter.Instance.AddPassBattle(10, TypeMode.PVEMode, 0, 0);
        player.Game.Press("Quests");
        player.Game.Run(0.5);
        Assert.Equal(opensQuests, Menu.controlUIQuestAchievement!.controlDailyQuest.Shown);
        // With nothing to claim the window opens on the daily quests, and there is no reward to
        // press for.
        if (!quest && !achievement) return;
        // Gems and tickets are added together because the two tabs may pay in different kinds; a
        // single Enter has to raise the sum, so it must already rest on something claimable.
        var before = player.Has(Soul) + player.Has(Skip);
        player.Game.Keys("!");
        Assert.True(player.Has(Soul) + player.Has(Skip) > before);
    }
}
