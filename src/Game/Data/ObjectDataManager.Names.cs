/*
 * Draws random hero names and finds accessory icons by name.
 */
namespace Game;

public partial class ObjectDataManager
{
    /// <summary>
    /// Filters by position, so isWoman needs an entry for each first name.
    /// </summary>
    public string GetRandomCharacterFirstName(bool isWoman) =>
        Drawn(nameData is { } names ? [.. names.firstName.Where((_, i) => names.isWoman[i] == isWoman)] : null);

    public string GetRandomCharacterLastName() => Drawn(nameData?.lastName);

    /// <summary>
    /// A missing or empty list gives "" without drawing.
    /// </summary>
    static string Drawn(string[]? names) => names is { Length: > 0 } ? Dice.Pick(names).Trim() : "";

    public Region? GetIconAccessory(string name)
    {
        // The first atlas with a match wins.
        var icon = Assets.All<Atlas>("Icons").Select(icons => icons.Find(name)).FirstOrDefault(found => found != null);
        if (icon == null) Log.Error($"Icon is not exist: {name}");
        return icon;
    }
}
