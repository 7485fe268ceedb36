namespace Game;

public sealed class UserStarterPackData
{
    /// In the order in which the packs came on offer.
    public List<UserStarterPackSate> starterPackList = [];
}

public sealed class UserStarterPackSate
{
    public int id;
    public bool isCanBought = true;
    /// When it came on offer, then when its window first opened by itself.
    public TimeInGame dayShow = new();
    /// The window still has to open by itself, once.
    public bool isAutoShow = true;
    public bool wasActive = true;
}
