namespace Game;

/// <summary>How hard the battle is.</summary>
public partial class ManagerModeBase
{
    public DataGameDifficult? dataGameDifficult;

    /// <summary>The player has won all stars here.</summary>
    public virtual bool IsMastered => false;

    /// <summary>The row of the difficulty table.</summary>
    public abstract int GetDifficultId();

    /// <summary>What the difficulty makes of monsters, and of what they leave.</summary>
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
