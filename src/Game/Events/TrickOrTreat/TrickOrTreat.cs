using static Game.TypeResourcesValue;

namespace Game;

/// <summary>What pumpkins bring. On the wheel a trick brings nothing, but makes the next treat larger.</summary>
public static class TrickOrTreat
{
    public const int Price = 20;
    const string KeyTricks = "TrickOrTreat", Source = "trick_or_treat";

    public static List<ItemSpinHalloweenData> Rows => ObjectDataManager.Instance.spinHalloweenData.dataSpinHalloween;

    /// <summary>Since the last treat.</summary>
    static int Tricks
    {
        get => Preferences.Whole(KeyTricks);
        set => Preferences.Set(KeyTricks, value);
    }

    /// <summary>What lies there now. Nothing is a trick.</summary>
    public static Item? TreatAt(int slot)
    {
        var treat = Rows[slot].Treat;
        if (treat is { type: TypeResources.Resources }) treat.value *= 1 + Tricks;
        return treat;
    }

    /// <summary>Nobody gets a costume twice.</summary>
    static float WeightAt(int slot) => TreatAt(slot) is { } treat && GameManager.Instance.IsOwned(treat) ? 0 : Rows[slot].rate;

    /// <summary>The slot that the wheel turns to, and what was won there. Nothing when he lacks pumpkins.</summary>
    public static (int Slot, Item? Won)? Turn()
    {
        var slot = RandNumber.Draw(Enumerable.Range(0, Rows.Count).Select(WeightAt));
        var won = TreatAt(slot);
        return Pay(Price, won, () => Tricks = won == null ? Tricks + 1 : 0) ? (slot, won) : null;
    }

    /// <summary>For who wants no tricks: about as many pumpkins as the wheel takes until it stops there.</summary>
    public static int PriceAt(int slot) => (int)(Price * Rows.Sum(static row => row.rate) / Rows[slot].rate);

    public static bool Buy(int slot) => Pay(PriceAt(slot), Rows[slot].Treat, static () => { });

    static bool Pay(int price, Item? treat, Action mark)
    {
        var ledger = ResourcesUtil.Instance;
        if (!ledger.Has(EventCoin, price))
        {
            PopupManager.Instance.OpenNotification(UtilityGame.NotiNotEnoughtPumkin);
            return false;
        }
        return Purchase.Try(new(EventCoin, price), Source, "", () =>
        {
            if (treat != null) ledger.ReceiveItem(new() { allItem = [treat] }, Source, "", isBuy: false);
            GameCounter.Instance.allTimeAllSlotCounterData.PumkinScore += price;
            mark();
        });
    }
}
