using System.Globalization;

namespace Game;

/// <summary>The small forms in which tables write costumes and power-ups.</summary>
public partial class ResourcesUtil
{
    /// <summary>The selected hero's costumes out of hero:costume:costume~hero:costume.</summary>
    public List<int> GetSkin(string data)
    {
        foreach (var group in data.Trim().Split('~'))
            if (Numbers(group) is [var hero, .. var skins] && hero == Hub.selectedHeroId) return [.. skins];
        return [];
    }

    /// <summary>Three numbers for each part of a:b:c~a:b:c; those that are missing are 0.</summary>
    public List<int[]> GetBooster(string data)
    {
        var boosters = new List<int[]>();
        foreach (var group in data.Trim().Split('~'))
        {
            var booster = new int[3];
            Numbers(group).CopyTo(booster, 0);
            boosters.Add(booster);
        }
        return boosters;
    }

    public List<int[]> ConvertBoosters(string data) => GetBooster(data);

    static int[] Numbers(string group) =>
        [.. group.Trim().Split(':', StringSplitOptions.RemoveEmptyEntries).Select(text => int.Parse(text, CultureInfo.InvariantCulture))];
}
