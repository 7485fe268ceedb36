/// <summary>A straw man: it takes every hit, falls, and stands up again where it was planted.</summary>
public class TrainingDummy : EnemyController
{
    const float UntilUp = 1.5f, RisingTime = 0.6f, HomeTime = 0.3f;
    const int Pain = 1;
    /// <summary>How much further than others a blow throws it that fells monsters.</summary>
    const float Felling = 2.6f;

    public float health = 900, defence = 20;
    /// <summary>The clip that brings it back on its feet.</summary>
    public string a_rise = "";
    /// <summary>Its health, shown while something of it is missing.</summary>
    public Picture? life;
    public SceneObject? lifeBar;

    public TrainingDummy() => throwOut = new(0.75f, 1.2f);

    float home;

    protected override void OnStarted()
    {
        base.OnStarted();
        home = positionX;
        UpdateInfo();
        this.PostEvent(EventID.SpawnEnemy, this);
    }

    public override void UpdateInfo()
    {
        stat = new StatEnemyController(this);
        ((StatEnemyController)stat).InitStats(
            new(0, 0, defence, health, 1, 0, 1, 0, default, 0),
            new() { hp = 1, damage = 1, def = 1, attackSpeed = 1, critDamage = 1, critRate = 1 });
        stat.health.OnChange.Add(this, ShowLife);
        Rise();
    }

    void ShowLife(float share)
    {
        if (life != null) life.Share = share;
        if (lifeBar != null) lifeBar.On = share is > 0 and < 1;
    }

    void Rise()
    {
        RecoveryFullHP();
        CanHurt = true;
        skeletonAnimation?.Play(0, a_idle, loop: true);
    }

    public override void SetFall() => Throw(throwOut);

    public override void SetFallAndPushBack(in DamageAttack hit) => Throw(throwOut * Felling);

    void Throw(Vector2 speed)
    {
        var left = ThrownLeft();
        skeletonAnimation?.Play(Pain, a_getHurt);
        if (rigitBody != null) rigitBody.Velocity = speed with { X = left ? -speed.X : speed.X };
    }

    /// <summary>The post turns to whoever strikes, so it always gives way backwards.</summary>
    bool ThrownLeft()
    {
        var left = positionX < (ManagerModeBase.Instance.GetPlayer()?.positionX ?? positionX);
        if (skeletonAnimation != null) skeletonAnimation.Object.Turn = left ? default : UtilityGame.flipCharacter;
        return left;
    }

    public override void OnDead()
    {
        CanHurt = false;
        ThrownLeft();
        base.OnDead();
        After(UntilUp, StandUp);
    }

    /// <summary>It stays where it lies.</summary>
    public override void StartVanishing() { }

    void StandUp()
    {
        skeletonAnimation?.ClearAll();
        skeletonAnimation?.Play(0, a_rise);
        Glide.Move(Object, Object.Place with { X = Object.Place.X + home - positionX }, HomeTime);
        this.PostEvent(EventID.SpawnEnemy, this);
        After(RisingTime, Rise);
    }
}
