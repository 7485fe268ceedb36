/*
 * Keeps three yes-or-no marks in Preferences under the names of the properties, with no copy in
 * memory, so renaming a property would lose its saved mark.
 */
namespace Game;

/// <summary>What the player has done for the game on the social network.</summary>
public sealed class FBManager : SingletonMonoDontDestroy<FBManager>
{
    public bool IsLike { get => Get(nameof(IsLike)); set => Set(nameof(IsLike), value); }
    public bool IsJoinGroup { get => Get(nameof(IsJoinGroup)); set => Set(nameof(IsJoinGroup), value); }
    public bool IsCanReceive { get => Get(nameof(IsCanReceive)); set => Set(nameof(IsCanReceive), value); }

    /// <summary>
    /// Only TRUE itself counts as yes.
    /// </summary>
    static bool Get(string key) => Preferences.Whole(key) == UtilityGame.TRUE;
    static void Set(string key, bool value) => Preferences.Set(key, value ? UtilityGame.TRUE : UtilityGame.FALSE);
}
