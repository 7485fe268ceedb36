namespace Game;

/// <summary>What fighters throw.</summary>
public partial class BaseCharacterController
{
    const float HighUp = 10, FlatThrow = 10;

    /// <summary>What it throws, with an <see cref="ArrowController"/>, and how many are made ahead.</summary>
    public SceneObject? bullet;
    public int maxInitBullet = 1;
    public SceneObject? posToShoot;
    /// <summary>The mark of a clip at which it throws.</summary>
    public string e_shoot = "";

    /// <summary>Throws at a place. Fighters whose attack isn't to shoot do nothing.</summary>
    public virtual void ShootAttackEleva(Vector3 target) => Throw(target with { Y = target.Y + HighUp }, FlatThrow, default);

    protected void Throw(Vector3 target, float angle, Vector3 turn)
    {
        if (typeAttack != TypeAttack.Shoot || bullet == null) return;
        var arrow = SmartPool.Spawn(bullet, (posToShoot ?? Object).ScenePlace, turn);
        if (arrow.Get<DamageControllerBase>() is { } box) box.characterController = this;
        arrow.Get<ArrowController>()?.ShootRange(target, angle);
    }
}
