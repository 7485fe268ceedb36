namespace Game;

/// How hard the battle is.
public partial class ManagerModeBase
{
    public DataGameDifficult? dataGameDifficult;

    /// The row of the difficulty table.
    public abstract int GetDifficultId();

    /// What the difficulty makes of monsters, and of what they leave.
    public virtual DataGameDifficult GetGameDifficult() => DataGameDifficult.Neutral;

    public virtual DataGameDifficult GetGameDifficultReward() => GetGameDifficult();

    public int GetScoreEnemy(int score)
    {
        var (rows, index) = (ObjectDataManager.Instance.listDataGameDifficult, GetDifficultId());
        if ((uint)index < (uint)rows.Count) return (int)(score * rows[index].score);
        Log.Error($"Rate is not valid: {index}");
        return (int)(score * rows[0].score);
    }
}
