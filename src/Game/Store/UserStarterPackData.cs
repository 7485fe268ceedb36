namespace Game;

public sealed class UserStarterPackData
{
    /// <summary>In the order in which the packs came on offer.</summary>
    public List<UserStarterPackSate> starterPackList = [];
}

public sealed class UserStarterPackSate
{
    public int id;
    public bool isCanBought = true;
    /// <summary>When it came on offer, then when its window first opened by itself.</summary>
    public TimeInGame dayShow = new();
    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow = true;
    public bool wasActive = true;
}
