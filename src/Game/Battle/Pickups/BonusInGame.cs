namespace Game;

/// <summary>A potion, or the fruit of a trap. Whoever has the buff for it can take it: some monsters, too.</summary>
public class BonusInGame : PickupInGame
{
    const string Taken = "Effect", Broken = "Broken";
    const float UntilTakeable = 0.1f, LifeTime = 6, Twist = 20, WeakestThrow = 400, StrongestThrow = 500, InFront = -8;
    const int Bounces = 2, Blinks = 3;

    static readonly Colour Secret = Colour.Of(0xffe27a);

    public Motion? anim;
    public TypeBonusInMap typeBonus;

    /// <summary>The light that it lies in.</summary>
    public Picture shine = null!;

    /// <summary>The sign of what it strengthens, which rises when it is taken.</summary>
    public SceneObject? imgObj;
    public bool isUseImgs;

    /// <summary>What it does is seen already: health shows its number.</summary>
    public bool cantShowEffect;

    /// <summary>A fruit that heals first and hurts later.</summary>
    public bool isTrap;

    /// <summary>Bounces twice before it breaks.</summary>
    public bool jumpOne;

    int checkjumpOne;

    /// <summary>What it is dressed as, or "" while it looks as it is.</summary>
    string dress = "";

    /// <summary>Its own look, how high that is, and its own light.</summary>
    (string Sprite, float Height, Colour Light) imageCoin;

    /// <summary>Nobody passes by a poison that looks like a gift.</summary>
    public override bool IsWanted => base.IsWanted && (!isTrap || dress != "");

    protected override void OnCreated()
    {
        base.OnCreated();
        imageCoin = (look.Sprite, look.Height, shine.Colour);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Undress();
        imgObj?.On = false;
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

    /// <summary>Until it is taken it wears another look, a square one, and a light that tells nothing.</summary>
    public void Dress(string sprite) => (dress, look.Sprite, look.Height, shine.Colour) = (sprite, sprite, look.Width, Secret);

    void Undress() => (dress, look.Sprite, look.Height, shine.Colour) = ("", imageCoin.Sprite, imageCoin.Height, imageCoin.Light);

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
        Undress();
        var row = ObjectDataManager.Instance.listDataPotionInGame.ElementAtOrDefault((int)typeBonus);
        buff.Execute(row?.duration ?? 0, row?.percent ?? 0);
        SoundManager.Instance.PlayAudioFile(audioCoin);
        anim?.Play(Taken);
    }

    public override void ShowText()
    {
        if (cantShowEffect) return;
        if (isUseImgs) imgObj!.On = true;
        else base.ShowText();
    }

    protected override void StartVanish() => Run(Blink(Blinks));
}
