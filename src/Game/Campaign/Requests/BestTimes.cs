namespace Game;

/// <summary>How fast the player has won a stage, on each difficulty.</summary>
public sealed class BestTimes : Component
{
    /// <summary>A row for each difficulty.</summary>
    public SceneObject[] rows = [];
    public Label[] times = [];

    /// <summary>Says that the stage wasn't won yet.</summary>
    public SceneObject none = null!;

    public void Show(int mapId, int stageId)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            var record = MapLevelManager.Instance.GetDataStage(UtilityGame.listTypeMap[i], mapId, stageId);
            rows[i].On = record != null;
            if (record != null) times[i].Text = TimeText.Best(record.bestTime);
        }
        none.On = !Array.Exists(rows, row => row.On);
    }
}
