/*
 * Reads two wheels, one for difficulty and one for pay, each row giving a level type and a colour.
 * The order of the rows matters: ControlSpinDifficult uses a row's index as its slot on the wheel.
 * It also draws evenly over the rows, so a row needs a slot to match.
 */
namespace Game;

/// <summary>The wheel that draws how hard the next trick battle is.</summary>
[Table("TrickMode/SpinDifficultMapData")]
public sealed class SpinDifficultMapData : ITable
{
    public List<ItemSpinDifficultMapData> data = [];

    void ITable.Load(TableTexts texts) => data = CSVReader.Read(texts.Main).ConvertAll(row =>
        new ItemSpinDifficultMapData(UtilityGame.GetTypeLevelMap(row.Text("difficult")), row.Colour("colorDifficult")));
}

/// <summary>The wheel that draws what it pays.</summary>
[Table("TrickMode/SpinDifficultRewardData")]
public sealed class SpinDifficultRewardData : ITable
{
    public List<ItemSpinDifficultRewardData> data = [];

    void ITable.Load(TableTexts texts) => data = CSVReader.Read(texts.Main).ConvertAll(row =>
        new ItemSpinDifficultRewardData(UtilityGame.GetTypeLevelMap(row.Text("bonus")), row.Colour("colorBonus")));
}

public sealed record ItemSpinDifficultMapData(TypeLevelMap type, Colour color);

public sealed record ItemSpinDifficultRewardData(TypeLevelMap type, Colour color);
