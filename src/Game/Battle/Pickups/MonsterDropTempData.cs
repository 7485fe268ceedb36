namespace Game;

/// <summary>A drop that was planned before the battle. It falls with that monster, or with a later one.</summary>
public sealed class MonsterDropTempData(int indexMonster, Item reward, int group = MonsterDropTempData.NoGroup)
{
    public const int NoGroup = -1;

    public int indexMonster = indexMonster;
    public Item rewardDrop = reward;
    /// <summary>It has fallen; the player has it.</summary>
    public bool isDrop, isTaken;
    /// <summary>The drop group that is used up with it.</summary>
    public int group = group;

    public bool IsOnlyOnce => group != NoGroup;
}
