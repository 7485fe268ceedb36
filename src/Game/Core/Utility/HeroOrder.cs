using System.Collections.Immutable;

namespace Game;

/// <summary>The picture of each hero, by id.</summary>
public enum IconHeroName { Duduv, Vuvovaz, Rivoru, Zarorov, Mage, Zudivodov }

public static partial class UtilityGame
{
    /// <summary>Hero ids in the order of slots, and in that of the creation screen.</summary>
    public static readonly ImmutableArray<int>
        slotCharacter = [0, 1, 2, 3, 4, 5],
        sortCreateCharacter = [0, 1, 2, 4, 3, 5];

    public static int GetHeroId(int slot) => slotCharacter[slot];

    public static int GetIndexHero(int heroId) => IndexIn(slotCharacter, heroId);

    public static int GetIndexCreateHero(int heroId) => IndexIn(sortCreateCharacter, heroId);

    static int IndexIn(ImmutableArray<int> heroes, int heroId)
    {
        var index = heroes.IndexOf(heroId);
        if (index >= 0) return index;
        Log.Warning($"Not hero id {heroId} on list index");
        return 0;
    }
}
