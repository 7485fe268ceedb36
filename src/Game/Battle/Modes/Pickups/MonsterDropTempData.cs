namespace Game;

/// A drop that was planned before the battle. It falls with that monster, or with a later one.
public sealed class MonsterDropTempData(int indexMonster, Item reward, int group = MonsterDropTempData.NoGroup)
{
    public const int NoGroup = -1;

    public int indexMonster = indexMonster;
    public Item rewardDrop = reward;
    /// It has fallen.
    public bool isDrop;
    /// The drop group that is used up with it.
    public int group = group;
}
