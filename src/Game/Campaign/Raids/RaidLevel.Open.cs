namespace Game;

public partial class RaidLevel
{
    /// <summary>To the hero that is played.</summary>
    public bool IsOpen => GameManager.Instance.HeroLv.IsUnlockRequiredLevel(levelRequier - 1);
}
