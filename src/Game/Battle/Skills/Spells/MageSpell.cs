namespace Game;

/// <summary>Something that the mage sends out, and that goes on without her.</summary>
public abstract class MageSpell : Component
{
    /// <summary>Plays how it comes, what it does meanwhile, and how it goes. Its states call the methods below.</summary>
    public Motion animation = null!;
    public string a_Start = "Start", a_Idle = "Idle", a_End = "End";

    protected MageController mage { get; private set; } = null!;

    public virtual void Init(MageController mage)
    {
        this.mage = mage;
        animation.Play(a_Start);
    }

    public void Stay() => animation.Play(a_Idle);

    protected virtual void End() => animation.Play(a_End);

    public void Leave() => SmartPool.Despawn(Object);

    /// <summary>The fighter that a shape belongs to. Some monsters are hit at their parts.</summary>
    protected static BaseCharacterController? FighterOf(Shape touched) =>
        touched.Object.Get<BaseCharacterController>() ?? touched.Object.Get<ColliderChildEnemy>()?.controler;
}

/// <summary>One that hurts with a box of its own.</summary>
public abstract class StrikingSpell : MageSpell
{
    public Shape reach = null!;
    public ShooterDamageController shooterDamageController = null!;

    protected abstract SkillDamageMagic Damage { get; }

    public override void Init(MageController mage)
    {
        base.Init(mage);
        reach.On = true;
        shooterDamageController.characterController = mage;
        shooterDamageController.SetDamage(Damage.MagicDamage, 1, true, false, 1, false);
    }

    /// <summary>The blow is over; what is seen goes on.</summary>
    public void Close() => reach.On = false;
}
