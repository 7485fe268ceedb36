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

    /// <summary>Each rate is the sum of its own and those before it.</summary>
    public List<ItemRate> reward = [];

    public void Add(Item item, float rate) => reward.Add(new(item, totalRate += rate));

    public bool IsSure => totalRate >= Surely;

    /// <summary>How many of an item the group drops on an average run.</summary>
    public float Average(TypeResources type, int id)
    {
        var (sum, before) = (0f, 0f);
        foreach (var item in reward)
        {
            if ((item.type, item.id) == (type, id)) sum += item.value * (item.rate - before) / Surely;
            before = item.rate;
        }
        return sum;
    }

    public bool IsRandomTrue => Dice.Roll() * Surely < totalRate;

    public Item? GetItemRandom()
    {
        var drawn = Dice.Roll() * totalRate;
        return IsRandomTrue ? reward.Find(item => item.rate > drawn) : null;
    }
}
