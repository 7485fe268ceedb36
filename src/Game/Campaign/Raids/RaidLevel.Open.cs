namespace Game;

public partial class RaidLevel
{
    /// <summary>The selected hero has the level for it.</summary>
    public bool IsOpen => GameManager.Instance.HeroLv.IsUnlockRequiredLevel(levelRequier - 1);
}
