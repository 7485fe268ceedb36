namespace Game;

/// <summary>What a video may pay after a run: the more, the further it has come.</summary>
public abstract class RunVideoRewards : ITable
{
    protected List<CSVRunVideoReward> rows = [];

    void ITable.Load(TableTexts texts)
    {
        rows = [.. CSVReader.Read(texts.Main).Select(row => new CSVRunVideoReward(row))];
        for (var i = 1; i < rows.Count; i++) rows[i].rate += rows[i - 1].rate;
    }
}

/// <summary>After a survival run.</summary>
[Table("Data/SurvivalVideoRewardData")]
public sealed class DataSurvivalVideoReward : RunVideoRewards
{
    /// <param name="totalTimePlay">In seconds.</param>
    public List<ItemRangeAndRate> GetItemRangeAndRates(int totalTimePlay) =>
        rows.ConvertAll(row => row.After(row.timeIncrease > 0 ? totalTimePlay / row.timeIncrease : 0));
}

/// <summary>After the trick rounds.</summary>
[Table("Data/TrickModevideoReward")]
public sealed class DataTrickModevideoReward : RunVideoRewards
{
    public List<ItemRangeAndRate> GetItemRangeAndRates(int round) => rows.ConvertAll(row => row.After(round));
}

public sealed class CSVRunVideoReward
{
    public TypeResources prize;
    public int id;

    /// <summary>From the first up to the second, without it; and what each step adds to both.</summary>
    public Vector2 value, valueIncrease;

    /// <summary>Seconds of a step.</summary>
    public int timeIncrease;

    /// <summary>A running sum.</summary>
    public float rate;

    public CSVRunVideoReward(TableRow row)
    {
        var fields = new TextFields(row.Text("prize"));
        prize = fields.Name<TypeResources>();
        id = fields.NumberOrName<TypeResourcesValue>();
        value = row.Read("value", UtilityGame.ReadValRandom);
        valueIncrease = row.Read("valueIncrease", UtilityGame.ReadValRandom);
        timeIncrease = row.Int("timeIncrease", 0);
        rate = row.Float("rate");
    }

    public ItemRangeAndRate After(int steps)
    {
        var amount = value + valueIncrease * steps;
        return new(new() { type = prize, id = id, valueRange = new((int)amount.X, (int)amount.Y) }, rate);
    }
}
