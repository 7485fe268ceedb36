namespace Game;

/// <summary>Whether a monster leaves a material, a recipe or nothing: thresholds for one roll from 0 to 1.</summary>
public sealed class MonsterDropData
{
    public int monsterId;
    public float materialDrop, recipeDrop, none;

    public MonsterDropData() { }

    /// <summary>Turns the weights of the row into thresholds.</summary>
    public MonsterDropData(TableRow row)
    {
        monsterId = row.Int("monsterId");
        var material = row.Float("materialDrop");
        var recipe = row.Float("recipeDrop");
        var nothing = row.Float("none");
        var total = material + recipe + nothing;
        materialDrop = material / total;
        recipeDrop = materialDrop + recipe / total;
        none = recipeDrop + nothing / total;
    }
}
