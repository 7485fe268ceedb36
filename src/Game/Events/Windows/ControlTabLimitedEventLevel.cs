namespace Game;

/// <summary>The milestones of one kind of hero, and all kinds to choose from.</summary>
public sealed class ControlTabLimitedEventLevel : ControlTabLimitedEventSteps
{
    public ButtonSelectHero[] allButtonSelectHero = [];

    LongWalk Walk => (LongWalk)guest;

    public override void Init(ControlUILimitedEvent control, LiveEvent row)
    {
        base.Init(control, row);
        Walk.LookAtFirst();
    }

    public override void ShowItem()
    {
        LongWalk.Reach();
        base.ShowItem();
        RefreshButtonHero();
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

/// <summary>A kind of hero, and how his walk went.</summary>
public sealed class ButtonSelectHero : Component
{
    public ControlTabLimitedEventLevel controller = null!;
    public int idHero;

    /// <summary>Around the chosen one; on who arrived, who didn't, and who is on his way.</summary>
    public SceneObject effectSelected = null!, tick = null!, failed = null!, currentEffect = null!;

    public void Show(int chosen)
    {
        var walk = GameManager.Instance.dataAccount!.dataEventLevelChallenges.GetEventData(idHero);
        effectSelected.On = idHero == chosen;
        tick.On = walk is { isEnd: true } && LongWalk.HasArrived(walk);
        failed.On = walk is { isEnd: true } && !LongWalk.HasArrived(walk);
        currentEffect.On = walk is { isEnd: false };
    }

    public void OnClick() => controller.SelectHero(idHero);
}
