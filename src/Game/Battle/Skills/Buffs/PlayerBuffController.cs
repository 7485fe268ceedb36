namespace Game;

/// The buffs and debuffs of one hero.
public class PlayerBuffController(PlayerController hero)
{
    protected readonly PlayerController hero = hero;

    /// Left is right and right is left.
    public bool IsConfused => false;

    public void ClearEffect() { }
}
