namespace Game;

public sealed class UserAdvancePackData
{
    /// <summary>Packs that never come back: bought, run out, or their hero is there already.</summary>
    public List<int> idSkipped = [];
    /// <summary>In the order in which the packs came on offer.</summary>
    public List<UserAdvancePackState> advanpackList = [];
}

public sealed class UserAdvancePackState
{
    public int id;
    /// <summary>When it came on offer, then when its window first opened by itself.</summary>
    public TimeInGame dayShow = new();
    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow = true;
}
