namespace Game;

/// <summary>The codes that this save has used. Each is noted in the same save as its gifts.</summary>
public static class UsedCodes
{
    const string Key = "GiftCodes";

    static string[] All => Preferences.Text(Key).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    public static bool Has(string code) => All.Contains(GiftCodeOutbound.Tidy(code));

    public static void Remove(string code) => Preferences.Set(Key, string.Join('\n', All.Except([GiftCodeOutbound.Tidy(code)])));

    public static void Add(string code) => Preferences.Set(Key, string.Join('\n', All.Append(GiftCodeOutbound.Tidy(code))));
}
