namespace Game;

/// <summary>The small monster that a bigger one brings into the battle. It counts nowhere.</summary>
public sealed class SpawnChildEnemy
{
    public int idChild, levelChild;
    public int maxChild = 1;
    public SceneObject? objChild;
    /// <summary>How strong it is when no table knows it.</summary>
    public DataLevelConfig? dataLevelOfParent;

    public void Init() => objChild = ObjectDataManager.Instance.GetEnemy(idChild).Object;

    public SceneObject? GetObjectWithTarget(SceneObject? target)
    {
        if (objChild == null) return null;
        var child = SmartPool.Spawn(objChild, default);
        var monster = child.Get<EnemyController>()!;
        monster.dataLevelConfig = ObjectDataManager.Instance.dataLevelConfigPVE.GetValueOrDefault(idChild) ?? dataLevelOfParent;
        monster.dontCountDie = true;
        monster.isSpecial = monster.isBoss = false;
        monster.OnSpawn();
        monster.Level.SetLevel(levelChild);
        monster.UpdateInfo();
        monster.RecoveryFullHP();
        monster.targetTransform = target;
        monster.ShowTimeAnim();
        return child;
    }
}
