namespace Game;

[Short("skh=idSkipped lap=advanpackList")]
public sealed class UserAdvancePackData
{
    /// <summary>Packs that never come back: bought, run out, or of a hero whom the player has.</summary>
    public List<int> idSkipped = [];
    /// <summary>In the order in which the packs came on offer.</summary>
    public List<UserAdvancePackState> advanpackList = [];

    public UserAdvancePackState? Find(int id) => advanpackList.Find(state => state.id == id);

    public void CheckAddAdvancePackage(AdvancePackData pack, DateTime now)
    {
        if (Find(pack.id) == null && !idSkipped.Contains(pack.id) && pack.HasComeUp)
            advanpackList.Add(new() { id = pack.id, dayShow = new(now) });
        if (pack.IsOwned || Find(pack.id) is { } state && now > state.End(pack.lifeHours)) RemoveBoughtPack(pack.id);
    }

    public void RemoveBoughtPack(int id)
    {
        advanpackList.RemoveAll(state => state.id == id);
        if (!idSkipped.Contains(id)) idSkipped.Add(id);
    }

    public bool IsAutoShow() => advanpackList.Exists(static state => state.isAutoShow);

    public void OnOpened(DateTime now)
    {
        foreach (var state in advanpackList) state.OnOpened(now);
    }
}

[Short("id=id ds=dayShow ias=isAutoShow")]
public sealed class UserAdvancePackState : PackOnOffer;
