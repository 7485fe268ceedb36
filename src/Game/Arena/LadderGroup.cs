using System.Text.Json;
using System.Text.Json.Nodes;

namespace Game;

/// <summary>The game's own copy of the ladder group. For some minutes nothing else is read: a win has to stand in it.</summary>
public static class LadderGroup
{
    static string Key => UtilityGame.KeyGroupLadder + GameManager.Instance.selectedSlotId;

    /// <summary>A copy that can't be read stays as it is.</summary>
    public static void AddWin(string defeated)
    {
        try
        {
            var group = JsonNode.Parse(StringCompressor.DecompressString(Preferences.Text(Key)))!;
            var beaten = group["ldid"]!.AsArray();
            if (beaten.Any(id => (string?)id == defeated)) return;
            beaten.Add(defeated);
            group["pdt"]!["wi"] = (int)group["pdt"]!["wi"]! + 1;
            Preferences.Set(Key, StringCompressor.CompressString(group.ToJsonString()));
        }
        catch (Exception error)
            when (error is FormatException or InvalidDataException or JsonException or InvalidOperationException or NullReferenceException)
        {
            Log.Warning($"The ladder group can't be read: {error.Message}");
        }
    }
}
