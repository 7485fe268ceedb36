/*
 * Hands the typed text to ResourcesUtil's parsers and prints what they read, costumes parted by
 * spaces, boosters by commas with spaces between a booster's own parts.
 */
namespace Game;

/// <summary>Tells developers how the game reads groups of numbers.</summary>
static class ListCommands
{
    [Command("tells which costumes a text such as 0:5:7~1:5 lists for the selected hero")]
    static string GetSkin(string data) => string.Join(' ', ResourcesUtil.GetSkin(data));

    [Command("tells which boosters a text such as 1:2:3~4:5 lists")]
    static string GetBooster(string data) => string.Join(", ", ResourcesUtil.GetBooster(data).Select(static booster => string.Join(' ', booster)));
}
