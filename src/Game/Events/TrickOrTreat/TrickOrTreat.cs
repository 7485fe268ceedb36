using static Game.TypeResourcesValue;

namespace Game;

/// <summary>The rules of the pumpkin wheel: a trick brings nothing, but makes the next treat larger.</summary>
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
        var ledger = ResourcesUtil.Instance;
        if (!ledger.Has(EventCoin, Price))
        {
            PopupManager.Instance.OpenNotification(UtilityGame.NotiNotEnoughtPumkin);
            return null;
        }
        var slot = RandNumber.Draw(Enumerable.Range(0, Rows.Count).Select(WeightAt));
        var won = TreatAt(slot);
        Purchase.Try(new(EventCoin, Price), Source, "", () =>
        {
            if (won != null) ledger.ReceiveItem(new() { allItem = [won] }, Source, "", isBuy: false);
            Tricks = won == null ? Tricks + 1 : 0;
            GameCounter.Instance.allTimeAllSlotCounterData.PumkinScore += Price;
        });
        return (slot, won);
    }
}
