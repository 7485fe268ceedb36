/*
 * Builds a made-up opponent's jewels from the player's list, a flat run of id and level pairs.
 * Each pair yields one pair in the same place, with -1, -1 for an empty one, and the ids chosen so
 * far are passed to Pick so that no jewel comes twice.
 */
namespace Game;

public sealed partial class ServerModuleLadder
{
    const int Nothing = -1, HighestLevel = 10;

    /// <summary>Other jewels than the player's, with the same rarities and about as good.</summary>
    public static List<int> GetRandomAccessories(List<int> accessories, int level, int heroId)
    {
        List<int> worn = [], chosen = [];
        for (var i = 0; i + 1 < accessories.Count; i += 2)
        {
            var (id, itsLevel) = (accessories[i], accessories[i + 1]);
            // An empty place stays empty half the time, as the upper bound of RandNumber.Random is
            // exclusive. Otherwise Pick treats its negative id as BASIC.
            if (id < 0 && RandNumber.Random(0, 2) != 0 || Pick(id, level, heroId, chosen) is not { } found)
            {
                worn.AddRange(Nothing, Nothing);
                continue;
            }
            chosen.Add(found.id);
            // A jewel of level 5 gives 4 to 7, and one of level 10 gives 9 or 10.
            worn.AddRange(found.id, Math.Clamp(RandNumber.Random(itsLevel - 1, itsLevel + 3), 0, HighestLevel));
        }
        return worn;
    }

    /// <summary>When there is none of that rarity, one of the next lower rarity.</summary>
    static AccessoryData? Pick(int like, int level, int heroId, List<int> chosen)
    {
        var all = ObjectDataManager.Instance.accessoriesData.AccessoriesDataDict;
        AccessoryData? known = null;
        if (like >= 0 && !all.TryGetValue(like, out known)) return null;
        var rarity = known?.rarity ?? RarityType.BASIC;
        foreach (var wanted in (RarityType[])[rarity, rarity - 1])
        {
            AccessoryData[] fitting =
            [
                .. all.Values.Where(row => row.rarity == wanted && !chosen.Contains(row.id) && row.levelRequired < level && row.Fits(heroId)),
            ];
            if (fitting.Length > 0) return fitting[RandNumber.Random(0, fitting.Length)];
        }
        return null;
    }
}
