namespace Game;

public partial class ObjectDataManager
{
    public string GetRandomCharacterFirstName() => Drawn(nameData?.firstName);

    public string GetRandomCharacterLastName() => Drawn(nameData?.lastName);

    static string Drawn(string[]? names) => names is { Length: > 0 } ? Dice.Pick(names).Trim() : "";

    public string GetEnemyNameById(int id)
    {
        if ((uint)id < listEnemiesName.Count) return listEnemiesName[id];
        Log.Error($"Id enemy is not exist: {id}");
        return "";
    }

    /// A new copy of an accessory's effect, or nothing without a template.
    public SceneObject? GetAccessory(string name) => Assets.Make($"Accessory/{name}");
}
