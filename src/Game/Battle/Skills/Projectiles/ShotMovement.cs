namespace Game;

/// <summary>A shot that shows an effect where it meets the ground or somebody.</summary>
public abstract class ShotMovement : BulletMovement
{
    const string tagGround = "ground", tagEnemy = "Enemy", tagPlayer = "Player";

    public ShooterDamageController damageController = null!;
    /// <summary>A weapon effect; none shows without it.</summary>
    public SceneObject? effectController;

    public override void SetController(BaseCharacterController controller) => damageController.characterController = controller;

    protected override void OnTouch(Shape own, Shape other)
    {
        switch (other.Tag)
        {
            case tagGround: HitGround(); break;
            case tagEnemy when IsMonster(other.Object): Hit(); break;
            case tagPlayer when IsOpponent(other.Object): Hit(); break;
        }
    }

    protected virtual bool IsMonster(SceneObject victim) => victim.Get<EnemyController>() is { isDead: false, CanHurt: true };

    /// <summary>Nobody is hit by his own shot.</summary>
    bool IsOpponent(SceneObject victim) =>
        victim.Get<PlayerController>() is { } hero && damageController.characterController is { } owner && owner != hero;

    protected abstract void HitGround();
    protected abstract void Hit();

    /// <param name="heard">Arrows of a volley are heard when they come down.</param>
    protected void PlayEffect(bool onGround, bool heard = false)
    {
        if (effectController == null) return;
        var place = Object.ScenePlace with { Z = zOrder };
        if (SmartPool.Spawn(effectController, place, Object.SceneTurn).Get<WeaponEffectController>() is not { } effect) return;
        if (heard && effect is ArrowEffectController arrow) arrow.IsPlaySoundLanding = true;
        if (onGround) effect.PlayExplodeBulletLanding();
        else effect.PlayExplodeBullet();
    }
}

public enum TypeNormalBullet { Normal, ArrowRain, Combo }

/// <summary>A bullet or an arrow that ends where it hits. Those of a combo fly through everybody.</summary>
public class NormalBulletMovement : ShotMovement
{
    public TypeNormalBullet typeNormalBullet;

    protected override float zOrder => -5;

    /// <summary>Some monsters are hit at their parts.</summary>
    protected override bool IsMonster(SceneObject victim) =>
        victim.Get<EnemyController>() is { } monster
            ? monster is { useColliderChild: false, isDead: false, CanHurt: true }
            : victim.Get<ColliderChildEnemy>() != null;

    protected override void HitGround()
    {
        PlayEffect(onGround: true, heard: typeNormalBullet == TypeNormalBullet.ArrowRain);
        FinishedMove();
    }

    protected override void Hit()
    {
        if (typeNormalBullet == TypeNormalBullet.Combo) return;
        PlayEffect(onGround: false);
        FinishedMove();
    }
}

/// <summary>An arrow of a volley: it goes through everybody and ends on the ground.</summary>
public class MultiShotMovement : ShotMovement
{
    protected override float zOrder => -7;

    protected override void HitGround()
    {
        PlayEffect(onGround: true, heard: true);
        FinishedMove();
    }

    protected override void Hit() => PlayEffect(onGround: false);
}

/// <summary>Goes through everybody, and through the ground.</summary>
public class ChargeShotMovement : ShotMovement
{
    protected override float zOrder => -7;

    protected override void HitGround() { }

    protected override void Hit() => PlayEffect(onGround: false);

    protected override void Leave() => Object.Destroy();
}
