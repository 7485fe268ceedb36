namespace Game;

/// <summary>What the hero's companion fetches for him: coins, gems, and things for his bags.</summary>
public abstract class LootInGame : PickupInGame
{
    /// <summary>The companion is going to fetch it, so nothing else moves it.</summary>
    protected bool isFetched { get; private set; }

    /// <summary>It is flying to the companion, and nobody else can take it.</summary>
    protected bool isFlying { get; private set; }

    /// <summary>It is the player's, though it still has to come.</summary>
    bool isCounted;

    public override bool IsWanted => base.IsWanted && !isFetched;

    protected override void OnShown()
    {
        base.OnShown();
        isFetched = isFlying = isCounted = false;
    }

    protected override void LetTake()
    {
        base.LetTake();
        if (ManagerModeBase.Instance is { IsLost: true } || Hero?.petSupportController is not { } companion) return;
        isFetched = true;
        companion.AddItemDrop(this);
    }

    /// <summary>Begins to fly to the hero, and doesn't fade on its way.</summary>
    public void FlyToHero()
    {
        Glide.Stop(Object);
        Stay();
    }

    /// <summary>Begins to fly to the companion.</summary>
    public void LetFly()
    {
        isFlying = true;
        Glide.Stop(Object);
        Stand();
    }

    /// <summary>At once, wherever it is: the battle is over.</summary>
    public void CollectNow(PlayerController? hero)
    {
        if (!isGone) Collect(hero);
    }

    /// <summary>With the last blow it is the player's, wherever it lies. He still sees it come.</summary>
    public void CountNow(PlayerController? hero)
    {
        if (isGone || isCounted) return;
        isCounted = true;
        Credit(hero);
    }

    public void Collect(PlayerController? hero)
    {
        Take();
        Glide.Stop(Object);
        if (!isCounted) Credit(hero);
        ShowTaken();
    }

    /// <summary>It is the player's now.</summary>
    protected abstract void Credit(PlayerController? hero);

    protected abstract void ShowTaken();
}
