namespace Game;

[Short("staterPackStageList=starterPackList")]
public sealed class UserStarterPackData
{
    /// <summary>In the order in which the packs came on offer.</summary>
    public List<UserStarterPackSate> starterPackList = [];

    public UserStarterPackSate? Find(int id) => starterPackList.Find(state => state.id == id);

    /// <summary>Puts the pack on offer when it is due, and takes it back when the player has its hero.</summary>
    public void CheckAddStarterPackage(StarterPackageData pack, DateTime now)
    {
        if (Find(pack.id) == null && pack.HasComeUp) starterPackList.Add(new() { id = pack.id, dayShow = new(now) });
        if (pack.IsOwned) starterPackList.RemoveAll(state => state.id == pack.id && state.isCanBought);
    }

    public bool isAvailablePack(StarterPackageData pack, DateTime now) =>
        Find(pack.id) is { isCanBought: true } state && !(now > state.End(pack.lifeHours));

    /// <summary>Notes the pack as bought, even if it was no longer on offer.</summary>
    public void SetCanBought(int id)
    {
        if (Find(id) == null) starterPackList.Add(new() { id = id });
        Find(id)!.isCanBought = false;
    }
}

[Short("id=id icb=isCanBought isa=isAutoShow ts=dayShow wa=wasActive")]
public sealed class UserStarterPackSate : PackOnOffer
{
    public bool isCanBought = true;
    public bool wasActive = true;
}
