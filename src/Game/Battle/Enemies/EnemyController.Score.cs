namespace Game;

public partial class EnemyController
{
    const int BossFactor = 3;

    /// Its death counts nowhere.
    public bool dontCountDie;

    /// What killing it adds to the player's score.
    public int GetScore()
    {
        var scores = ObjectDataManager.Instance.listEnemiesScore;
        var score = (uint)id < (uint)scores.Count ? scores[id] : 0;
        return isBoss ? score * BossFactor : score;
    }
}
