namespace Game;

/// <summary>A monster's level, with the experience that it gives.</summary>
public class EnemyLevel : CharacterLevel
{
    public EnemyLevel() => LevelMax = UtilityGame.MAX_ENEMY_LEVEL;

    public override void SetCurrentExp(double value) => ExpCurrent = value;
}
