namespace Game;

/// <summary>Items of which at most one drops.</summary>
public sealed class MapItemDropGroupData
{
    public const int KeysEachDifficulty = 1000;

    const float Surely = 100;

    /// <summary>The difficulty in thousands, then the group's number.</summary>
    public int group;

    /// <summary>The chance of any item, in percent.</summary>
    public float totalRate;

    /// <summary>Each with the chance of itself and all before it.</summary>
    public List<ItemRate> reward = [];

    public void Add(Item item, float rate) => reward.Add(new(item, totalRate += rate));

    public bool IsSure => totalRate >= Surely;

    public bool IsRandomTrue => Dice.Roll() * Surely < totalRate;

    public Item? GetItemRandom()
    {
        var drawn = Dice.Roll() * totalRate;
        return IsRandomTrue ? reward.Find(item => item.rate > drawn) : null;
    }
}
