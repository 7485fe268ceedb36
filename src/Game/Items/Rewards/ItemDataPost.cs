namespace Game;

/// <summary>What the player has received, and how a window tells him.</summary>
/// <param name="besides">What came along and is no item.</param>
public record struct ItemDataPost(
    ItemGroup data,
    string title,
    string descriptions,
    bool isKeepParent = false,
    bool isShowSkinOfAllHero = false,
    bool isBought = false,
    IReadOnlyList<OtherReward>? besides = null);

/// <param name="Picture">A sprite.</param>
/// <param name="Name">The key of its name.</param>
public sealed record OtherReward(string Picture, string Name, int Amount = 1);
