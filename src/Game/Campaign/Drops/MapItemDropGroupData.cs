namespace Game;

/// Items of which at most one drops.
public sealed class MapItemDropGroupData
{
    public const int KeysEachDifficulty = 1000;

    const float Surely = 100;

    /// The difficulty in thousands, then the group's number.
    public int group;

    /// The chance of any item, in percent.
    public float totalRate;

    /// Each with the chance of itself and all before it.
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
