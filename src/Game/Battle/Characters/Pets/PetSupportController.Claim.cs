namespace Game;

/// <summary>How it fetches what falls.</summary>
public sealed partial class PetSupportController
{
    const float LongestWait = 0.5f;

    /// <summary>Waits to be fetched, and flies to it already.</summary>
    readonly List<LootInGame> listItemDrop = [], flying = [];

    /// <summary>What shows that it swallows; things fly to its place.</summary>
    public SceneObject vfx = null!;

    public bool isClaiming { get; private set; }

    PlayerController? Hero => owner?.Above<PlayerController>(hidden: true);

    public void AddItemDrop(LootInGame item) => listItemDrop.Add(item);

    IEnumerator<Wait> ClaimItems()
    {
        isClaiming = false;
        listItemDrop.Clear();
        flying.Clear();
        while (true)
        {
            if (listItemDrop.Exists(IsThere))
            {
                isClaiming = true;
                foreach (var item in listItemDrop)
                    if (IsThere(item)) Run(ItemFlyToPet(item));
                listItemDrop.Clear();
                skeletonAnimation.Play(0, claimAnimName);
                vfx.On = false;
                vfx.On = true;
                yield return Wait.Seconds(skeletonAnimation.Length(claimAnimName));
                isClaiming = false;
            }
            yield return Wait.Seconds(skeletonAnimation.Length(flyAnimName));
        }
    }

    static bool IsThere(LootInGame item) => item is { Shown: true, isTake: false };

    IEnumerator<Wait> ItemFlyToPet(LootInGame item)
    {
        flying.Add(item);
        yield return Wait.Seconds(RandNumber.Random(0, LongestWait));
        if (IsThere(item)) item.LetFly();
        for (var left = skeletonAnimation.Length(flyAnimName); left > 0 && IsThere(item); left -= Clock.Delta)
        {
            item.Object.ScenePlace += (vfx.ScenePlace - item.Object.ScenePlace) * Math.Min(1, Clock.Delta / left);
            yield return Wait.Frame;
        }
        // The hero may have been faster.
        if (flying.Remove(item) && IsThere(item)) item.Collect(Hero);
    }

    /// <summary>The battle is over: all that it would still fetch is there at once.</summary>
    public void CollectAll()
    {
        foreach (var item in (LootInGame[])[.. listItemDrop, .. flying])
            if (IsThere(item)) item.Collect(Hero);
        listItemDrop.Clear();
        flying.Clear();
    }
}
