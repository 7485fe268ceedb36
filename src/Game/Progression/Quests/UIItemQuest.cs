namespace Game;

/// <summary>A quest: what it asks for, how far it is, and what it pays. A press takes that, or leads to where the quest is done.</summary>
public sealed class UIItemQuest : Component
{
    public QuestCards list = null!;
    public Button button = null!;
    public Picture icon = null!;
    public Label txtQuestName = null!, txtQuestProgress = null!;
    public Bar progressImage = null!;
    public UIShowItemsData showItems = null!;

    /// <summary>How far the quest leads on the journey's road. Other quests have none.</summary>
    public SceneObject? points;
    public Label? txtPoints;

    /// <summary>The background of a card that can be claimed, and of all others.</summary>
    public SceneObject finished = null!, open = null!;

    /// <summary>The first card that can be claimed shows the key that does it; the others show a plain button.</summary>
    public SceneObject claimButton = null!, claimNext = null!;

    /// <summary>Marks a claimed quest, and one whose press leads to a place.</summary>
    public SceneObject tickImage = null!, goToQuestButton = null!;

    public Colour textOpen, textFinished;

    /// <summary>How far the reward rises when it is claimed.</summary>
    public float rise = 70;

    UserQuestState? state;
    Action? way;

    static QuestManager Quests => Hub.questManager!;

    public bool IsClaimable => state is { IsClaimable: true };

    public void ShowQuest(QuestElement quest, UserQuestState state, bool isFirst)
    {
        this.state = state;
        var (claimable, (done, needed)) = (state.IsClaimable, state.Progress);
        way = claimable || state.wasClaim ? null : QuestWay.Of(quest, state);
        // A quest to hunt a monster shows its face.
        var isPrey = quest.type == QuestType.KillMonster && state.type != DailyQuestType.NewJourney;
        icon.Atlas = isPrey ? Assets.Get<Atlas>("Bestiary/monsters") : null;
        icon.Sprite = isPrey ? $"{state.target}" : QuestText.IconOf(quest.type);
        txtQuestName.Text = QuestText.Of(quest, state);
        txtQuestName.Colour = claimable ? textFinished : textOpen;
        txtQuestProgress.Text = $"{UtilityGame.ConvertKMT(done)}/{UtilityGame.ConvertKMT(needed)}";
        progressImage.Value = (float)done / needed;
        progressImage.Object.On = !claimable && !state.wasClaim;
        showItems.GenerateItems(Quests.UserDataQuest(state.type).ShownOf(quest));
        points?.On = progressImage.Object.On;
        txtPoints?.Text = $"{Quests.UserDataQuest(state.type).PointsOf(quest)}";
        finished.On = claimable;
        open.On = !claimable;
        claimButton.On = claimable && isFirst;
        claimNext.On = claimable && !isFirst;
        tickImage.On = state.wasClaim;
        goToQuestButton.On = way != null;
        button.On = claimable || way != null;
        Get<PlayAudioOnClickButton>()!.isSilentOff = state.wasClaim;
        Get<TapArea>()!.Control = claimButton.On ? Controls.Confirm : "";
        Object.On = true;
    }

    public void Press()
    {
        if (IsClaimable) Claim();
        else ToQuest();
    }

    public void Claim()
    {
        if (state == null || !IsClaimable) return;
        showItems.Get<Panel>()!.Rise(rise);
        Quests.ClaimQuest(state.type, state.id);
        list.LeadKeys();
    }

    public void ToQuest() => way?.Invoke();
}
