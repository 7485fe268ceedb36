namespace Game;

public sealed class UserAdvancePackData
{
    /// Packs that never come back: bought, run out, or their hero is there already.
    public List<int> idSkipped = [];
    /// In the order in which the packs came on offer.
    public List<UserAdvancePackState> advanpackList = [];
}

public sealed class UserAdvancePackState
{
    public int id;
    /// When it came on offer, then when its window first opened by itself.
    public TimeInGame dayShow = new();
    /// The window still has to open by itself, once.
    public bool isAutoShow = true;
}
