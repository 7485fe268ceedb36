/*
 * Lists each saved key with its value, finding the value's type by reading it with defaults that
 * mean "none here".
 */
namespace Game;

/// <summary>Tells testers what is saved.</summary>
static class PlayerPrefManager
{
    /// <summary>There are secrets among the texts.</summary>
    [TesterCommand("lists all that is saved: numbers, and how long texts are")]
    static string AddAllKeys() => string.Join('\n', Preferences.Keys("").Select(static key => $"{key}: {Told(key)}"));

    static string Told(string key)
    {
        const string none = "\0";
        if (Preferences.Text(key, none) is var text && text != none) return $"{text.Length} letters";
        // NaN marks a key without a real number; what is left is read as whole.
        var real = Preferences.Real(key, float.NaN);
        return float.IsNaN(real) ? $"{Preferences.Whole(key)}" : real.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }
}
