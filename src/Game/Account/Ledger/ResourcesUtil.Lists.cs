using System.Globalization;

namespace Game;

/// <summary>Reads groups of numbers from one text: ":" stands between numbers, "~" between groups.</summary>
public partial class ResourcesUtil
{
    /// <summary>The costumes of the selected hero. Each group begins with a hero.</summary>
    public static int[] GetSkin(string data) => Groups(data).FirstOrDefault(static group => group[0] == Hub.selectedHeroId)?[1..] ?? [];

    /// <summary>Three numbers of each group; 0 where one is missing.</summary>
    public static List<int[]> GetBooster(string data) => [.. Groups(data).Select(static group =>
    {
        var three = new int[3];
        group.CopyTo(three, 0);
        return three;
    })];

    static IEnumerable<int[]> Groups(string data) =>
        data.Trim().Split('~').Select(static group => group.Trim().Split(':').Select(static number => int.Parse(number, CultureInfo.InvariantCulture)).ToArray());
}
