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

    public Region? GetIconAccessory(string name)
    {
        var icon = Assets.Get<Atlas>("SpriteAtlas/ImageAccessories")?.Find(name);
        if (icon == null) Log.Error($"Icon is not exist: {name}");
        return icon;
    }
}
