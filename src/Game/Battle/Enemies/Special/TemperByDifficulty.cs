namespace Game;

/// <summary>On the harder difficulties this monster loses its temper, too.</summary>
public class TemperByDifficulty : Component
{
    public TypeLevelMap from = TypeLevelMap.Extreme;
    public EnemyController controller = null!;
    public EnemyAI0 ai = null!;

    protected override void OnShown() => ai.canChangeMode2 = controller.conToChangeMode2 = ManagerModeBase.Instance?.LevelMap >= from;
}
