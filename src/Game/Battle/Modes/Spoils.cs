using static Game.TypeResourcesValue;

namespace Game;

/// <summary>What the player has gathered in a battle. Each piece is paid once; and what an earlier run has paid is only shown again.</summary>
public sealed class Spoils
{
    public readonly Dictionary<TypeResourcesValue, long> Sums = [];

    /// <summary>By kind, then by item.</summary>
    public readonly Dictionary<TypeResources, Dictionary<int, int>> Things = [];

    /// <summary>What the battle itself pays.</summary>
    public int BonusGold, BonusSoul, BonusExp;

    readonly Dictionary<TypeResourcesValue, long> paid = [];
    readonly Dictionary<TypeResources, Dictionary<int, int>> unpaid = [];

    double exp;
    long carriedGold, carriedExp, shared;

    /// <summary>Decides whether a part of a soul becomes a whole one. Drawn once, as a battle may be paid several times.</summary>
    float? luck;

    /// <summary>Some of the things found no room.</summary>
    bool isRefused;

    /// <summary>All that the player sees, with what was carried over.</summary>
    public long Sum(TypeResourcesValue currency) => Sums.GetValueOrDefault(currency);
    public long Exp => (long)exp;

    /// <summary>Of this battle alone.</summary>
    public long OwnGold => Sum(Gold) - carriedGold;
    public long OwnExp => Exp - carriedExp;

    public bool IsEmpty => OwnGold <= 0 && Sum(Soul) <= 0 && Things.Count == 0;

    public void Add(TypeResourcesValue currency, long value) => Sums[currency] = ValueChecking.CheckedAdd(Sum(currency), value);

    public void Add(TypeResources kind, int item, int quantity)
    {
        Add(Things);
        Add(unpaid);

        void Add(Dictionary<TypeResources, Dictionary<int, int>> things)
        {
            if (!things.TryGetValue(kind, out var items)) things[kind] = items = [];
            items[item] = ValueChecking.CheckedAdd(items.GetValueOrDefault(item), quantity);
        }
    }

    public void AddExp(double amount) => exp += amount;

    /// <summary>Takes over what an earlier run has brought. It shows in the sums, but was paid then.</summary>
    public void Carry(long gold, long exp)
    {
        Add(Gold, gold);
        AddExp(exp);
        carriedGold = Sum(Gold);
        carriedExp = Exp;
    }

    /// <summary>A companion multiplies the souls, each once. A part of one is drawn: most battles bring too few for a whole one.</summary>
    public void Share(float factor)
    {
        // As a float, 1.3 would lose a soul in fifty.
        var share = (long)(((decimal)factor - 1) * (Sum(Soul) - shared) + (decimal)(luck ??= Dice.Roll()));
        Add(Soul, share - shared);
        shared = share;
    }

    /// <summary>
    /// Pays what wasn't paid yet into purse and bags. Called again, it pays what has come since.
    /// Answers whether the bags have taken all things.
    /// </summary>
    public bool Pay(string mode, string stage, bool withPrize = true)
    {
        var (purse, source) = (Ledger, ItemSources.EndGame + mode);
        isRefused |= !purse.ReceiveLoot(ObjectDataManager.Instance.MyPremium.Loot(unpaid), ItemSources.EndPVE, stage);
        unpaid.Clear();
        Receive(Gold, ValueChecking.CheckedAdd(OwnGold, withPrize ? BonusGold : 0));
        Receive(Soul, ValueChecking.CheckedAdd(Sum(Soul), withPrize ? BonusSoul : 0));
        Receive(TypeResourcesValue.EventCoin, Sum(TypeResourcesValue.EventCoin));
        return !isRefused;

        void Receive(TypeResourcesValue currency, long value)
        {
            var rest = value - paid.GetValueOrDefault(currency);
            if (rest <= 0) return;
            paid[currency] = value;
            purse.AddResource(TypeResources.Resources, (int)currency, rest, source, stage, isBuy: false);
        }
    }
}
