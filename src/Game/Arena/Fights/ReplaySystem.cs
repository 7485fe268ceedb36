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

    /// <summary>Each second is worth a record.</summary>
    public static bool IsChanged(RecordData data, float move, bool isAttack, bool isJump) => true;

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
    /// <summary>The first thing that he does; if it is none of these, he jumps.</summary>
    public RecordData(int time, bool isMove, float move, bool isAttack, int attack, bool isSkill, int skill)
        : this(time,
            isMove ? ReplaySystem.ActionType.Run
            : isAttack ? ReplaySystem.ActionType.Attack
            : isSkill ? ReplaySystem.ActionType.Skill
            : ReplaySystem.ActionType.Jump,
            isMove ? move : isAttack ? attack : isSkill ? skill : 0) { }

    public override string ToString() => FormattableString.Invariant($"Time: {time}, Type: {type}, Value: {value}");
}
