namespace Game;

/// What a window about a surprise box shows.
public sealed class ItemRandomBoxDataPost
{
    public ItemGroup data = new();
    /// What the box may give.
    public ItemGroup dataRandomBox = new();
    public bool isShowSkinOfAllHero;
    /// In the player's language.
    public string title = "", descriptions = "";
    /// The window that asks stays open behind it.
    public bool isKeepParent;
}

/// What a player asks about.
public sealed class AccessoryDataItem
{
    public BaseItem? item;
    public int level;
}

/// The picture and the amount of a reward, filled by the window that shows it.
public sealed class ItemReward : Component
{
    public Picture imageItem = null!;
    public Label number = null!;
}
