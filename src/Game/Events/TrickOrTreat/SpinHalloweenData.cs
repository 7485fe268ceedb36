using System.Globalization;

namespace Game;

/// <summary>What lies on the wheel of the first pumpkin feast.</summary>
[Asset]
public sealed class SpinHalloweenData : ITable
{
    public List<ItemSpinHalloweenData> dataSpinHalloween = [];

    void ITable.Load(TableTexts texts) => dataSpinHalloween = CSVReader.Read(texts.Main).ConvertAll(static row =>
        new ItemSpinHalloweenData(row.Float("rate"), row.Text("type"), row.Text("value"), row.Int("increaseValue")));
}

/// <param name="type">A currency, "Skin", or "Trick" for nothing.</param>
/// <param name="value">An amount; of a skin its hero, "_" and its number.</param>
/// <param name="increase">More for each level of the hero.</param>
public sealed record ItemSpinHalloweenData(float rate, string type, string value, int increase)
{
    public int GetValue => int.Parse(value, CultureInfo.InvariantCulture) + increase * GameManager.Instance.HeroLv.UILevel;

    public int GetHeroId() => Part(0);
    public int GetSkinId() => Part(1);

    int Part(int place) => int.Parse(value.Split('_')[place], CultureInfo.InvariantCulture);

    public Item? Treat => type switch
    {
        "Trick" => null,
        nameof(TypeResources.Skin) => new(TypeResources.Skin, GetHeroId(), GetSkinId()),
        _ => new(TypeResources.Resources, (int)Enum.Parse<TypeResourcesValue>(type), GetValue),
    };
}
