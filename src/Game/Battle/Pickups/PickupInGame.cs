namespace Game;

/// <summary>What lies on the field for the hero: thrown out, takeable after a moment, gone after some seconds.</summary>
public abstract class PickupInGame : Component
{
    const float BlinkTime = 0.2f, Aside = 100;

    /// <summary>Seconds from its fall until it vanishes.</summary>
    public float timeDestroy = 8;

    /// <summary>Heard when it is taken.</summary>
    public Sound? audioCoin;

    public Picture look = null!;

    /// <summary>Shows "+" and how much it was.</summary>
    public Label? text;

    /// <summary>It can't be taken: it is still flying, or was taken.</summary>
    public bool isTake { get; protected set; } = true;

    /// <summary>It was taken for good.</summary>
    public bool isGone { get; private set; }

    /// <summary>A hero who plays by himself goes and takes it.</summary>
    public virtual bool IsWanted => !isTake;

    protected Body rigitBody => field ??= Get<Body>()!;

    protected static PlayerController? Hero => ManagerModeBase.Instance?.mController;

    Colour colour;

    protected override void OnCreated() => colour = look.Colour;

    protected override void OnShown()
    {
        isTake = true;
        isGone = false;
        look.Colour = colour;
        Object.Turn = default;
        if (text != null) text.Object.On = false;
        ManagerModeBase.Instance?.listPickup.Add(this);
    }

    protected override void OnHidden() => ManagerModeBase.Instance?.listPickup.Remove(this);

    /// <summary>Told by its motion, when it is taken.</summary>
    public virtual void ShowText()
    {
        if (text != null) text.Object.On = true;
    }

    /// <summary>Up, and a little to any side.</summary>
    protected static Vector2 AnyWay(float weakest, float strongest) =>
        new(RandNumber.Random(-Aside, Aside), RandNumber.Random(weakest, strongest));

    /// <summary>From now on it lives, and can soon be taken.</summary>
    protected void Throw(Vector2 force, float untilTakeable)
    {
        Throw(force);
        After(untilTakeable, LetTake);
        After(timeDestroy, StartVanish);
    }

    protected void Throw(Vector2 force)
    {
        rigitBody.Led = false;
        rigitBody.Velocity = default;
        rigitBody.Spin = 0;
        rigitBody.Push(force);
    }

    protected virtual void LetTake() => isTake = false;

    protected virtual void StartVanish() => Run(Blink(1));

    protected IEnumerator<Wait> Blink(int times)
    {
        for (var i = 0; i < times; i++)
        {
            look.Colour = UtilityGame.Transparent;
            yield return Wait.Seconds(BlinkTime);
            look.Colour = colour;
            yield return Wait.Seconds(BlinkTime);
        }
        Despawn();
    }

    protected void Take()
    {
        isTake = isGone = true;
        Stay();
    }

    /// <summary>Somebody has it, or is about to: all that was to happen to it is cancelled.</summary>
    protected void Stay()
    {
        CancelAll();
        StopRoutines();
        Stand();
        look.Colour = colour;
    }

    protected void Stand()
    {
        rigitBody.Led = true;
        rigitBody.Velocity = default;
        rigitBody.Spin = 0;
        Object.Turn = default;
    }

    /// <summary>Told by its motion, at the end.</summary>
    public void Despawn() => SmartPool.Despawn(Object);

    protected static bool IsHero(Shape other) => other.Tag == PlayerController.TagPlayer && ManagerModeBase.Instance is { IsLost: false };
}
