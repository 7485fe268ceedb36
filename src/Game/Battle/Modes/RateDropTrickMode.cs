namespace Game;

/// What monsters of the trick mode leave behind.
[Asset]
public sealed class RateDropTrickMode : ITable
{
    /// That of a potion.
    public float rate;
    /// Running sums: attack, armour, health, speed, poison.
    public List<float> data = [];

    /// The last row's potions count; each row has five sums of its own.
    public void LoadRateDropTrickMode(TextAsset csvRateDropTrickMode)
    {
        data = [];
        foreach (var row in CSVReader.Read(csvRateDropTrickMode))
        {
            rate = row.Float("rateDropPotion");
            var sum = 0f;
            foreach (var kind in (ReadOnlySpan<string>)["rateAttack", "rateArmor", "rateHP", "rateSpeed", "ratePoison"]) data.Add(sum += row.Float(kind));
        }
    }

    void ITable.Load(TableTexts texts) => LoadRateDropTrickMode(texts.Main);
}
