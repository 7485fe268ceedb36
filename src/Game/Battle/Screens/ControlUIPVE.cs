namespace Game;

/// <summary>The screen of a campaign battle: zones, a bar for its boss, and the way on.</summary>
public class ControlUIPVE : ControlUIBossBase
{
    const int Minute = 60;

    /// <summary>The hero's face on the way through the zones.</summary>
    public Picture iconSpawnPointChar = null!;

    /// <summary>The arrow that sends the hero on.</summary>
    public SceneObject goNext = null!;

    public ControlUICheckPoint controlCheckPoint = null!;
    public StarsLeft starsLeft = null!;

    protected override string LeaveQuestion => Battle is ManagerRaidMode ? "leave_raid" : base.LeaveQuestion;

    public override void UpdateUI()
    {
        base.UpdateUI();
        controlCheckPoint.Init(Battle.lengthSpawnPoint - 1);
        if (Battle.timeToFinish > 0) SetTimeOverState(Battle.timeToFinish / Minute, Battle.timeToFinish % Minute);
        else HideTime();
    }

    protected override void OnFrame(float dt)
    {
        // The boss's health takes the place of the zones. A single zone isn't worth showing.
        controlCheckPoint.Object.On = !processBossHp.Object.On && Battle.lengthSpawnPoint > 1;
        if (Battle is ManagerStageMode stage) starsLeft.Show(stage.StarsInReach, stage.NextStarFor);
    }

    public override void LoadIconPlayerInGame()
    {
        base.LoadIconPlayerInGame();
        Show(iconSpawnPointChar, ObjectDataManager.Instance.GetIconPlayer(Battle.dataHero.h));
    }
}
