namespace Game;

/// <summary>The hero's story and his strengths, on two tabs that flip. The strengths lie open first. Only the plain menu has it.</summary>
public sealed class ControlPanelRight : BaseTabContent
{
    public ItemTabRight btnInfo = null!, btnStats = null!;
    public InfoCreateCharacter info = null!;
    public StatsCreateCharacter stats = null!;

    /// <summary>There is better gear to be had.</summary>
    public override bool IsNotification => Dots.Reasons[TypeWindowInMainMenu.Update].Any(static isOn => isOn());

    public override void Init() => Refresh();

    public override void Refresh()
    {
        var hero = Hub.selectedHeroId;
        info.Reload(hero);
        stats.Reload(hero);
    }

    protected override void OnShown() => OnCLickStats();

    public void OnCLickStats() => Flip(btnInfo, btnStats);
    public void OnClickInfo() => Flip(btnStats, btnInfo);

    static void Flip(ItemTabRight from, ItemTabRight to) =>
        from.UnSelect(() => to.Select(() => from.ActiveBoxColider(true)));
}
