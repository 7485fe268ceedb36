namespace Game;

public partial class RaidLevel
{
    /// <summary>The selected hero has the level for it.</summary>
    public bool IsOpen => Hub.HeroLv.IsUnlockRequiredLevel(levelRequier - 1);
}
