/*
 * Runs a coin from its throw until it is collected, and keeps a shared tally of coins that are
 * out. ThrowCoin sets the value, raises the tally and launches it; after 1 to 1.6 seconds the pull
 * starts, and its arrival or a touch by the hero collects the coin. OnHidden takes the coin off
 * the tally again. Force, Counts and Credit are virtual, so another kind of coin can fly, count
 * and pay differently.
 */
namespace Game;

/// <summary>A gold coin: it pops out, bounces, waits a moment and flies to the hero, if he is near or nobody is left to fight.</summary>
public class CoinInGame : LootInGame
{
    const string Taken = "gold";
    const float Reach = 2, UntilTakeable = 0.5f, UntilFlight = 1, Stagger = 0.6f, WeakestThrow = 150, StrongestThrow = 300;

    sealed class Counter
    {
        public int Coins;
    }

    /// <summary>Gold coins that lie around or fly.</summary>
    public static ref int count => ref Application.State<Counter>().Coins;

    /// <summary>Turns the coin, and plays its end.</summary>
    public Motion? anim;

    public int valueCoin;

    readonly HeroPull pull = new(Reach);

    /// <summary>
    /// True from the start of the pull until the coin first moves; one already flying to the hero
    /// no longer counts.
    /// </summary>
    public override bool IsWanted => base.IsWanted && pull.Waits;

    protected virtual Vector2 Force => AnyWay(WeakestThrow, StrongestThrow);

    public void ThrowCoin(int value)
    {
        valueCoin = value;
        Counts(1);
        if (text != null) text.Text = $"+{value}";
        Throw(Force, UntilTakeable);
        After(RandNumber.Random(UntilFlight, UntilFlight + Stagger), pull.Start);
    }

    protected virtual void Counts(int change) => count += change;

    protected override void OnFrame(float dt)
    {
        if (!isTake && !isFetched && pull.Bring(this, dt)) Collect(Hero!);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (!isTake && !isFlying && IsHero(other)) Collect(other.Object.Above<PlayerController>());
    }

    protected override void ShowTaken()
    {
        Application.State<PickupChime>().Play(audioCoin);
        Application.State<CoinSum>().Add(this);
        anim?.Play(Taken);
    }

    protected override void Credit(PlayerController? hero)
    {
        ManagerModeBase.Instance.AddValueResourcesCommon(TypeResourcesValue.Gold, valueCoin);
        if (isGone) ManagerModeBase.Instance.GetPlayer()?.statPlayer.addHealthGold.AddHealth(valueCoin, Object.ScenePlace);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        pull.End();
        // Zero marks a coin that is not thrown or is settled already, so the tally falls once per
        // throw. ThrowCoin therefore needs a value other than zero.
        if (valueCoin == 0) return;
        valueCoin = 0;
        Counts(-1);
        ManagerModeBase.Instance?.listCoinInGame.Remove(Object);
    }
}
