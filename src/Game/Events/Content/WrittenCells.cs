/*
 * Writes JSON values as the text that the game's table readers expect. Of picks the form from the
 * value's kind and, for objects, from the fields they have; it calls itself for nested values.
 * Goods and Errand are the entrances for lists of goods and for errands, whose layout differs.
 * Errors aren't caught here: WrittenEvents catches them and leaves the record out.
 */
using System.Globalization;
using System.Text.Json;

namespace Game;

/// <summary>Turns JSON records into cells of a table. Goods are written as type, id and amount.</summary>
static class WrittenCells
{
    /// <summary>
    /// Rounding removes the noise of subtracted sums: 0.3 - 0.1 gives 0.19999999999999998 and is
    /// written as 0.2. The invariant culture keeps a decimal comma from splitting the cell.
    /// </summary>
    public static string Number(double number) => Math.Round(number, 6).ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// The order of the object arms matters when an object has several of these fields. A list [1,
    /// 2] becomes "1~2", and hours 9, minutes 30, second 0 become "9:30:0". Null, booleans and a
    /// field that wasn't found give an empty cell.
    /// </summary>
    public static string Of(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Number => Number(value.GetDouble()),
        // A comma always separates cells.
        JsonValueKind.String => value.GetString()!.Replace(",", CSVReader.comma),
        JsonValueKind.Array => string.Join('~', value.EnumerateArray().Select(Of)),
        JsonValueKind.Object when value.TryGetProperty("missionType", out var type) => $"{Of(type)}:{string.Join(':', Numbers(value))}",
        JsonValueKind.Object when value.TryGetProperty("hours", out var hours) => $"{Of(hours)}:{Of(value, "minutes")}:{Of(value, "second")}",
        JsonValueKind.Object when value.TryGetProperty("type", out var kind) => Thing(value, kind),
        _ => "",
    };

    /// <summary>
    /// A missing field counts as "0", so the parts after it keep their places between the colons.
    /// </summary>
    static string Of(JsonElement record, string field) => record.TryGetProperty(field, out var value) ? Of(value) : "0";

    static string[] Numbers(JsonElement mission) => [.. mission.GetProperty("missionParams").EnumerateArray().Select(Of)];

    static string Thing(JsonElement item, JsonElement kind)
    {
        // The type may come as a number or as a name; both end as the enum's name in the cell. An
        // unknown name throws.
        var type = kind.ValueKind == JsonValueKind.Number ? (TypeResources)kind.GetInt32() : Enum.Parse<TypeResources>(kind.GetString()!);
        if (type == TypeResources.None) return "";
        // A range wins over a plain value: id 2 with value 5 ends in ":2:5", with a range from 1
        // to 3 in ":2:1:3".
        var amount = item.TryGetProperty("valueRange", out var range) ? $"{Of(range, "firstValue")}:{Of(range, "secondValue")}" : Of(item, "value");
        return $"{type}:{Of(item, "id")}:{amount}";
    }

    /// <summary>The goods of a bundle, of a list, or a single one.</summary>
    public static IEnumerable<string> Goods(JsonElement value) => (value.ValueKind switch
    {
        JsonValueKind.Object when value.TryGetProperty("allItem", out var all) => Goods(all),
        JsonValueKind.Array => value.EnumerateArray().Select(Of),
        JsonValueKind.Object => [Of(value)],
        _ => [],
    }).Where(static thing => thing != "");

    /// <summary>Older servers put the numbers of an errand in another order.</summary>
    public static string Errand(JsonElement mission)
    {
        // For resources, 500 and 3 become "3:0:500" after the type, and further numbers follow.
        // For other types, 5 and 2 become "2:5". Too few numbers throw.
        var (type, numbers) = (Of(mission, "missionType"), Numbers(mission));
        return Enum.Parse<EventPuzzleMissionType>(type) switch
        {
            EventPuzzleMissionType.EarnResources or EventPuzzleMissionType.SpendResources =>
                string.Join(':', [type, numbers[1], "0", numbers[0], .. numbers[2..]]),
            _ when numbers.Length > 1 => $"{type}:{numbers[1]}:{numbers[0]}",
            _ => $"{type}:{numbers[0]}",
        };
    }
}
