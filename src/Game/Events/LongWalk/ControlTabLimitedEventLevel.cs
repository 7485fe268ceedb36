namespace Game;

/// <summary>The milestones of one kind of hero, and all kinds to choose from.</summary>
public sealed class ControlTabLimitedEventLevel : ControlTabLimitedEventSteps
{
    const string KeyRule = "Rule_Event_Level_Challenges";

    public ButtonSelectHero[] allButtonSelectHero = [];

    /// <summary>The rules, shown until they were read once; then the walk itself.</summary>
    public SceneObject ruleObject = null!, eventObject = null!;
    public Button buttonNext = null!;

    LongWalk Walk => (LongWalk)guest;

    public override void Init(ControlUILimitedEvent control, LiveEvent row)
    {
        base.Init(control, row);
        Walk.LookAtFirst();
    }

    public override void ShowItem()
    {
        LongWalk.Reach();
        ruleObject.On = Preferences.Whole(KeyRule) == 0 && Hub.dataAccount!.dataEventLevelChallenges.historyChallenges.Count == 0;
        eventObject.On = !ruleObject.On;
        base.ShowItem();
        RefreshButtonHero();
        if (ruleObject.On) Focus.GoTo(buttonNext);
    }

    public void NextAfterRule()
    {
        Preferences.Set(KeyRule, 1);
        ShowItem();
    }

    public override void Refresh()
    {
        base.Refresh();
        RefreshButtonHero();
    }

    public void SelectHero(int heroId)
    {
        Walk.HeroId = heroId;
        ShowItem();
    }

    void RefreshButtonHero()
    {
        foreach (var button in allButtonSelectHero) button.Show(Walk.HeroId);
    }
}

/// <summary>A hero to choose, and how far his walk went.</summary>
public sealed class ButtonSelectHero : Component
{
    public ControlTabLimitedEventLevel controller = null!;
    public int idHero;

    /// <summary>Marks the chosen hero, one who came to the end, one who came some of the way, and the one who is walking.</summary>
    public SceneObject effectSelected = null!, tick = null!, failed = null!, currentEffect = null!;

    public void Show(int chosen)
    {
        Object.On = LongWalk.HasWalk(idHero);
        var walk = Hub.dataAccount!.dataEventLevelChallenges.GetEventData(idHero);
        effectSelected.On = idHero == chosen;
        tick.On = walk is { isEnd: true } && LongWalk.HasArrived(walk);
        failed.On = walk is { isEnd: true } && !LongWalk.HasArrived(walk);
        currentEffect.On = walk is { isEnd: false };
    }

    public void OnClick() => controller.SelectHero(idHero);
}
