/*
 * Shows the event's quests as cards, with `LongNightQuests` reading their states from the account.
 * `Init` passes each quest's progress on as `UpdateNotiEventNoel`, so the window's dots follow
 * even without a redraw; `Refresh` redraws the cards and posts the same event.
 */
namespace Game;

/// <summary>The daily quests of the Long Night.</summary>
public sealed class TabQuestEvent : BaseTabContent
{
    public static int Lights => DynamicDataLoader.Instance.EventData.listNoelEventQuest.listQuest.Count;

    public Label descriptions = null!;
    public LongNightQuests quests = null!;

    public override void Init()
    {
        descriptions.Text = Localize.Text("event_quest_describe", Lights);
        this.When(EventID.UpdateQuestProcess, () => this.PostEvent(EventID.UpdateNotiEventNoel));
    }

    public override void Refresh()
    {
        quests.ViewQuests();
        this.PostEvent(EventID.UpdateNotiEventNoel);
    }
}

public sealed class LongNightQuests : QuestCards
{
    protected override IEnumerable<UserQuestState> Quests => Hub.dataAccount!.dataEventNoel.questData.allQuestState;

    /// <summary>
    /// Taken by position, not by the button's `tab` field, so the quest tab must stand in
    /// `allTabButton` at the index of `UiTabNoel.Quest`.
    /// </summary>
    protected override Button Rest =>
        Menu.controlNoel!.controlUiTab.allTabButton[(int)UiTabNoel.Quest].Get<Button>()!;

    protected override void OnShown()
    {
        base.OnShown();
        LeadKeys();
    }
}
