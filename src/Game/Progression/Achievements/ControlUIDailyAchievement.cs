namespace Game;

/// <summary>A row for each kind of achievement: first what can be claimed.</summary>
public sealed class ControlUIDailyAchievement : Component
{
    public RowList rows = null!;

    /// <summary>The keys rest here when nothing is left to claim.</summary>
    public Button rest = null!;

    /// <summary>The way to the list of the games service, where that has one.</summary>
    public SceneObject btnService = null!;

    List<AchievementCsv> achievements = [];

    protected override void OnCreated()
    {
        rows.Fill = OnUpdateItem;
        this.When(EventID.UpdateAchievementProcess, () =>
        {
            if (Shown) OnOpen();
        });
    }

    protected override void OnShown()
    {
        btnService.On = SceneMainMenu.HasAchievementUi;
        OnOpen();
    }

    public void TryOpenAchievementUi() => SceneMainMenu.Instance.TryOpenAchievementUi();

    public void OnOpen()
    {
        achievements = [.. AchievementManager.GetListAchievementCurrent().OrderBy(static row => (row.processSort, row.type))];
        rows.Range(-Math.Max(0, achievements.Count - 1), 0);
        rows.ToStart();
        rows.Reload();
    }

    void OnUpdateItem(SceneObject row, int place, int entry) =>
        row.Get<UIItemAchievement>()!.SetAchievement(achievements[-entry], isFirst: entry == 0);

    UIItemAchievement? First => Object.AllBelow<UIItemAchievement>().Find(static row => row is { IsFirst: true, button.On: true });

    /// <summary>The keys begin on what can be claimed.</summary>
    public void LeadKeys() => Focus.GoTo(First?.button ?? rest);
}
