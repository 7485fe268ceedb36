namespace Game;

/// <summary>What the player has received, and how a window tells him.</summary>
public record struct ItemDataPost(
    ItemGroup data,
    string title,
    string descriptions,
    bool isKeepParent = false,
    bool isShowSkinOfAllHero = false,
    bool isBought = false);
