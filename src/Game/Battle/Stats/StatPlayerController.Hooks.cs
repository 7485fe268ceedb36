namespace Game;

/// Where a hero's items take part in a fight.
public partial class StatPlayerController
{
    /// A plain hit of this hero lands on a monster.
    public void OnPlayerAttackNormalEnemy(EnemyController monster) { }

    /// A plain hit misses the hero.
    public bool CanDodge() => false;

    /// Brings the hero back in the moment of death.
    public bool Reborn() => false;

    /// A plain hit of another hero has landed on this one.
    public void OnPlayerBeAttacked(PlayerController attacker) { }
}
