using System.Globalization;

namespace Game;

/// <summary>The lucky wheel after a trick battle.</summary>
[Table("TrickMode/SpinLuckyTrickModeData")]
public sealed class SpinLuckyTrickModeData : ITable
{
    public List<ItemSpinLuckyTrickModeData> data = [];

    public void LoadSpinTrickModeData(TextAsset csvSpinTrickMode) =>
        data = CSVReader.Read(csvSpinTrickMode).ConvertAll(row =>
            new ItemSpinLuckyTrickModeData(row.Float("rate"), row.Text("type"), row.Text("value"), 0));

    void ITable.Load(TableTexts texts) => LoadSpinTrickModeData(texts.Main);
}

/// <param name="type">"bonus" or "unlucky".</param>
/// <param name="value">A letter and the factor: x2.</param>
public sealed record ItemSpinLuckyTrickModeData(float rate, string type, string value, int increase)
{
    public int GetIntBonus() => int.Parse(value.AsSpan(1), CultureInfo.InvariantCulture);
}
