namespace Game;

/// <summary>A potion, or the fruit of a trap. Whoever has the buff for it can take it: some monsters, too.</summary>
public class BonusInGame : PickupInGame
{
    const string Taken = "Effect", Broken = "Broken";
    const float UntilTakeable = 0.1f, LifeTime = 6, Twist = 20, WeakestThrow = 400, StrongestThrow = 500, InFront = -8;
    const int Bounces = 2, Blinks = 3;

    public Motion? anim;
    public TypeBonusInMap typeBonus;

    /// <summary>A fruit that heals first and hurts later.</summary>
    public bool isTrap;

    /// <summary>Bounces twice before it breaks.</summary>
    public bool jumpOne;

    int checkjumpOne;

    /// <summary>Its own look, and how high that is.</summary>
    (string Sprite, float Height) imageCoin;

    public override bool IsWanted => base.IsWanted && !isTrap;

    protected override void OnCreated()
    {
        base.OnCreated();
        imageCoin = (look.Sprite, look.Height);
    }

    protected override void OnShown()
    {
        base.OnShown();
        (look.Sprite, look.Height) = imageCoin;
        checkjumpOne = 0;
        timeDestroy = LifeTime;
        Object.ScenePlace = Object.ScenePlace with { Z = InFront };
    }

    public void ThrowBonus() => ThrowBonus(typeBonus);

    public void ThrowBonus(TypeBonusInMap typeB)
    {
        typeBonus = typeB;
        Throw(AnyWay(WeakestThrow, StrongestThrow), UntilTakeable);
        rigitBody.Twist(Twist);
    }

    /// <summary>Falls where it is.</summary>
    public void ThrowTraps() => Throw(default, UntilTakeable);

    /// <summary>Until it is taken it wears another look, a square one.</summary>
    public void Dress(string sprite) => (look.Sprite, look.Height) = (sprite, look.Width);

    protected override void OnTouch(Shape own, Shape other)
    {
        if (isTake) return;
        if (other.Tag == PlayerController.TagGround) Land();
        else if (BuffOf(other.Object) is { } buff) Drink(buff);
    }

    void Land()
    {
        if (jumpOne && checkjumpOne++ < Bounces) return;
        Take();
        anim?.Play(Broken);
    }

    Buff? BuffOf(SceneObject taker) => isTrap ? taker.Above<BuffPoison>() : typeBonus switch
    {
        TypeBonusInMap.Def => taker.Above<BuffDefend>(),
        TypeBonusInMap.Speed => taker.Above<BuffSpeed>(),
        TypeBonusInMap.Atk => taker.Above<BuffAttack>(),
        _ => taker.Above<BuffHealth>(),
    };

    void Drink(Buff buff)
    {
        Take();
        var row = ObjectDataManager.Instance.listDataPotionInGame.ElementAtOrDefault((int)typeBonus);
        buff.Execute(row?.duration ?? 0, row?.percent ?? 0);
        SoundManager.Instance.PlayAudioFile(audioCoin);
        anim?.Play(Taken);
    }

    protected override void StartVanish() => Run(Blink(Blinks));
}
