namespace Game;

/// <summary>Strikes the ground where the hero stands, some time after he was told.</summary>
public class DragonMageEnamy : Component
{
    const float Above = 1, Deepest = 1000;

    public EnemyController enemy = null!;
    /// <summary>The clip that calls the strike; its other blows are plain ones.</summary>
    public string a_cast = "";
    /// <summary>Has a <see cref="DamageController"/> below it.</summary>
    public SceneObject effect = null!;
    public string layerGround = "Ground";

    protected override void OnCreated() => enemy.beginAttack.Add(this, Strike);

    void Strike(StepAttack step)
    {
        if (step.nameAnim != a_cast || ManagerModeBase.Instance?.GetPlayer() is not { } hero) return;
        var place = hero.transformPosAnim.ScenePlace;
        if (Space.Ray(new(place.X, place.Y + Above), new(0, -1), Deepest, layerGround) is { } ground) place.Y = ground.Point.Y;
        var strike = SmartPool.Spawn(effect, place);
        strike.Scale = strike.Scale with { X = MathF.Abs(strike.Scale.X) * (enemy.positionX < place.X ? -1 : 1) };
        if (strike.Below<DamageController>(hidden: true) is { } box) box.characterController = enemy;
    }
}
