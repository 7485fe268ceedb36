namespace Game;

/// Where a hero's items take part in a fight.
public partial class StatPlayerController
{
    /// A plain hit of this hero lands on a monster.
    public void OnPlayerAttackNormalEnemy(EnemyController monster) { }

    /// A plain hit of another hero has landed on this one.
    public void OnPlayerBeAttacked(PlayerController attacker) { }
}
