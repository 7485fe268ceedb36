namespace Game;

/// <summary>Records what the opponent does, second by second. Nothing uses it yet.</summary>
public sealed class ReplaySystem
{
    public enum ActionType { Run, Dash, Attack, Jump, Skill }

    public int countTime;

    /// <summary>Both are the same list.</summary>
    public readonly List<RecordData> listDataPlayer, listDataEnemy;

    public ReplaySystem() => listDataPlayer = listDataEnemy = [];

    public void IncreaseTime() => countTime++;

    public void AddSkillData(bool isEnemy, int skill)
    {
        if (isEnemy) listDataEnemy.Add(new(countTime, ActionType.Skill, skill));
    }

    public void AddRunData(bool isEnemy, float move)
    {
        if (!isEnemy) return;
        var run = new RecordData(countTime, ActionType.Run, move);
        listDataEnemy.Add(run);
        Log.Info($"{run}");
    }
}

/// <param name="value">The direction of a run, or the number of an attack or skill.</param>
public readonly record struct RecordData(int time, ReplaySystem.ActionType type, float value)
{
    public override string ToString() => FormattableString.Invariant($"Time: {time}, Type: {type}, Value: {value}");
}
