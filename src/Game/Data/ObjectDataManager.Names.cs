namespace Game;

public partial class ObjectDataManager
{
    public string GetRandomCharacterFirstName() => Drawn(nameData?.firstName);

    public string GetRandomCharacterLastName() => Drawn(nameData?.lastName);

    static string Drawn(string[]? names) => names is { Length: > 0 } ? Dice.Pick(names).Trim() : "";

    /// <summary>As players read it.</summary>
    public string GetEnemyNameById(int id)
    {
        if ((uint)id < listEnemiesName.Count) return Localize.GetLocalizedString($"monster_{id}");
        Log.Error($"Id enemy is not exist: {id}");
        return "";
    }

    public Region? GetIconAccessory(string name)
    {
        var icon = Assets.All<Atlas>("Icons").Select(icons => icons.Find(name)).FirstOrDefault(found => found != null);
        if (icon == null) Log.Error($"Icon is not exist: {name}");
        return icon;
    }
}
