namespace Game;

/// <summary>Something shaken off a monster. It may hatch another one where it lands.</summary>
public class VatRoiRaTuEnemy : Component
{
    const float Aside = 2, LeastUp = 5, MostUp = 10;

    /// <summary>Has the state "Effect" for its end.</summary>
    public Motion anim = null!;
    public SceneObject look = null!, Effect = null!;
    public float rotateXoay = 200;
    public bool isSpawnEnemyChild = true;

    public EnemyController? enemyControler;
    bool canSpawn;

    Body rigitBody => field ??= Get<Body>()!;

    protected override void OnShown()
    {
        canSpawn = look.On = true;
        Effect.On = rigitBody.Led = false;
        rigitBody.Velocity = new(RandNumber.Random(-Aside, Aside), RandNumber.Random(LeastUp, MostUp));
        rigitBody.Twist(rotateXoay);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (!canSpawn || other.Tag != "ground" || rigitBody.Velocity.Y > 0) return;
        canSpawn = false;
        look.On = false;
        Effect.On = true;
        rigitBody.Led = true;
        rigitBody.Velocity = default;
        rigitBody.Spin = 0;
        Object.Turn = default;
        if (isSpawnEnemyChild && enemyControler is { isDead: false }) enemyControler.SpawnChildEnemy(Object.ScenePlace);
        anim.Play("Effect");
    }

    /// <summary>At the end of its motion.</summary>
    public void Leave() => SmartPool.Despawn(Object);
}
