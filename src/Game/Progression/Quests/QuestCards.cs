namespace Game;

/// <summary>A card for each quest: first what can be claimed. They keep their places while they are seen, or the next press would hit another quest.</summary>
public abstract class QuestCards : Component
{
    /// <summary>The hidden card that all others are copied from.</summary>
    public UIItemQuest sampleQuestItem = null!;
    public Grid questGrid = null!;

    readonly List<UIItemQuest> questItems = [];
    UserQuestState[] seen = [];
    UIItemQuest? first;

    protected abstract IEnumerable<UserQuestState> Quests { get; }

    /// <summary>Where the keys go when nothing is left to claim, so that Enter doesn't lead out of the window.</summary>
    protected abstract Button Rest { get; }

    protected override void OnCreated()
    {
        sampleQuestItem.Object.On = false;
        this.When(EventID.UpdateQuestProcess, () =>
        {
            if (Shown) ViewQuests();
        });
    }

    protected override void OnShown()
    {
        seen = [];
        ViewQuests();
    }

    /// <summary>Another page or a new day brings another list. Who presses the tab of this one finds all where it was.</summary>
    public void ViewQuests()
    {
        if (!seen.ToHashSet().SetEquals(Quests)) seen = [.. Quests.Order()];
        Fill();
    }

    /// <summary>A quest that this version doesn't have is left out.</summary>
    void Fill()
    {
        var shown = 0;
        first = null;
        foreach (var state in seen)
        {
            if (state.Quest is not { } quest) continue;
            var card = CardOf(quest) ?? Next(ref shown);
            card.ShowQuest(quest, state, isFirst: first == null);
            if (state.IsClaimable) first ??= card;
        }
        foreach (var left in questItems.Skip(shown)) left.Object.On = false;
        questGrid.LayOut();
    }

    /// <summary>The card that only this quest uses, where it has one.</summary>
    protected virtual UIItemQuest? CardOf(QuestElement quest) => null;

    UIItemQuest Next(ref int shown)
    {
        if (shown == questItems.Count) questItems.Add(SceneObject.Make(sampleQuestItem, questGrid.Object));
        return questItems[shown++];
    }

    public void ClaimFirstQuest() => first?.Claim();

    /// <summary>The keys begin on what can be claimed.</summary>
    public void LeadKeys() => Focus.GoTo(first?.button ?? Rest);
}

/// <summary>The quests of today, and one for finishing them all.</summary>
public sealed class ControlUIDailyQuest : QuestCards
{
    public UIItemQuest allOthers = null!;
    public Button tab = null!;

    protected override IEnumerable<UserQuestState> Quests => Hub.dataAccount!.questData.allQuestState;

    protected override Button Rest => tab;

    protected override UIItemQuest? CardOf(QuestElement quest) => quest.type == QuestType.CompleteAll ? allOthers : null;
}
