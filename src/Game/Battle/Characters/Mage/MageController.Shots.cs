namespace Game;

/// <summary>A mark of a clip at which a shot leaves, and from where.</summary>
public sealed class DataPosEventShot
{
    public string e_shot = "";
    public SceneObject pos = null!;
}

/// <summary>Her shots are stars, which find their targets by themselves.</summary>
public partial class MageController
{
    /// <summary>Units that a star flies without a target, the upper end left out.</summary>
    const int NearestEnd = 9, FarthestEnd = 11;

    void Shoot(SceneObject from)
    {
        var star = Load(from);
        if (GetEnemyDirection() is { } enemy) star.SetTarget(this, enemy);
        else star.SetTarget(this, from.ScenePlace + new Vector3((flipChar ? -1 : 1) * RandNumber.Random(NearestEnd, FarthestEnd), 0, 0));
    }

    /// <summary>A star that turns after the nearest, also behind her. No skill of hers calls for it.</summary>
    public void ShootHoming()
    {
        if (GetEnemyNonDirection() is { } enemy) Load(dataPosEventShots[0].pos).SetTarget(this, enemy, TypeBulletMage.Target);
    }

    MageBulletController Load(SceneObject from)
    {
        var (star, hit) = (Load(mageBullet, from), GetDamageIgnorLifeSteal(0));
        star.damageController.SetDamage(hit.damage, hit.reduceDamage, false, hit.isCrit, hit.crit, hit.isFall);
        return star;
    }

    /// <summary>A star of hers, whose hit and way are still to come.</summary>
    public MageBulletController Load(SceneObject bullet, SceneObject from)
    {
        var star = SmartPool.Spawn(bullet, from.ScenePlace);
        SetSkin(star, this);
        var rules = star.Get<MageBulletController>()!;
        rules.damageController.characterController = this;
        return rules;
    }

    /// <summary>The nearest in front of her.</summary>
    public BaseCharacterController? GetEnemyDirection()
    {
        var battle = ManagerModeBase.Instance;
        if (ModeManager.Instance.IsFightingMode)
        {
            var opponent = isEnemy ? battle.GetPlayer() : battle.listEnemies.LastOrDefault();
            return opponent is { isDead: false } && IsInFront(opponent.PosTargetAttack) ? opponent : null;
        }
        var (nearest, distance) = ((BaseCharacterController?)null, rangeAttack);
        foreach (var enemy in battle.listEnemies)
        {
            if (enemy is { isDead: true } or EnemyController { OnlyPasses: true }) continue;
            var place = enemy.PosTargetAttack;
            var away = Vector2.Distance(new(place.X, place.Y), new(positionX, positionY));
            if (away < distance && IsInFront(place) && CanAttackEnemy(enemy)) (nearest, distance) = (enemy, away);
        }
        return nearest;
    }

    /// <summary>The nearest on either side.</summary>
    public BaseCharacterController? GetEnemyNonDirection()
    {
        BaseCharacterController? nearest = null;
        foreach (var enemy in ManagerModeBase.Instance.listEnemies)
            if (nearest == null || Vector2.Distance(new(enemy.positionX, enemy.positionY), new(positionX, positionY))
                < MathF.Abs(nearest.positionX - positionX)) nearest = enemy;
        return nearest;
    }

    bool IsInFront(Vector3 place) => place.X < positionX == flipChar;

    /// <summary>False for monsters that are under the road.</summary>
    public static bool CanAttackEnemy(BaseCharacterController enemy) =>
        ManagerMapBase.IsNull || enemy.PosTargetAttack.Y > ManagerMapBase.Instance.posStartPlayer.ScenePlace.Y;
}
