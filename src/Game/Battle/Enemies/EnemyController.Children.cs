namespace Game;

/// <summary>Some monsters bring others: out of themselves, or out of what hits shake off them.</summary>
public partial class EnemyController
{
    const int DroppedAhead = 3;

    public bool useChildSpawn;
    public SpawnChildEnemy? childSpawn;

    /// <summary>Sheds `droppedItem` every so many plain hits.</summary>
    public bool useVatRoiRa;
    public SceneObject? droppedItem;
    public int maxHurtToSpawn = 5, countHurt;

    /// <summary>Brings a small one into the battle.</summary>
    public void SpawnChildEnemy(Vector3 place)
    {
        if (childSpawn?.GetObjectWithTarget(targetTransform) is not { } child) return;
        child.ScenePlace = place with { Z = InSight };
        this.PostEvent(EventID.SpawnEnemy, child.Get<EnemyController>());
    }

    /// <summary>Counts a hit towards the next thing that it sheds.</summary>
    public virtual void DropItemBoss3()
    {
        if (++countHurt < maxHurtToSpawn) return;
        countHurt = 0;
        if (!useVatRoiRa || droppedItem == null) return;
        var thrown = SmartPool.Spawn(droppedItem, Object.ScenePlace with { Y = positionY + 1 });
        if (thrown.Get<VatRoiRaTuEnemy>() is { } egg) egg.enemyControler = this;
    }
}
