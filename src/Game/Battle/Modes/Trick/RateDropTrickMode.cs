namespace Game;

/// <summary>What monsters of the trick mode leave behind.</summary>
[Table("TrickMode/RateDropTrickMode")]
public sealed class RateDropTrickMode : ITable
{
    /// <summary>How likely a monster drops a potion.</summary>
    public float rate;
    /// <summary>Running sums: attack, armour, health, speed, poison.</summary>
    public List<float> data = [];

    /// <summary>The last row's potions count; each row has five sums of its own.</summary>
    public void LoadRateDropTrickMode(TextAsset csvRateDropTrickMode)
    {
        data = [];
        foreach (var row in CSVReader.Read(csvRateDropTrickMode))
        {
            rate = row.Float("rateDropPotion");
            var sum = 0f;
            foreach (var kind in (ReadOnlySpan<string>)["rateAttack", "rateArmor", "rateHP", "rateSpeed", "ratePoison"])
                data.Add(sum += row.Float(kind));
        }
    }

    void ITable.Load(TableTexts texts) => LoadRateDropTrickMode(texts.Main);
}
