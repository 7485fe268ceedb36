namespace Game;

/// <summary>What a window about a surprise box shows.</summary>
public sealed class ItemRandomBoxDataPost
{
    public ItemGroup data = new();
    /// <summary>What the box may give.</summary>
    public ItemGroup dataRandomBox = new();
    public bool isShowSkinOfAllHero;
    /// <summary>In the player's language.</summary>
    public string title = "", descriptions = "";
    /// <summary>The window that asks stays open behind it.</summary>
    public bool isKeepParent;
}

/// <summary>What a player asks about.</summary>
public sealed class AccessoryDataItem
{
    public BaseItem? item;
    public int level;
}

/// <summary>The picture and the amount of a reward, filled by the window that shows it. Nothing uses it yet.</summary>
public sealed class ItemReward : Component
{
    public Picture imageItem = null!;
    public Label number = null!;
}
