using static Game.TypeResourcesValue;

namespace Game;

/// <summary>The two wheels in the menu. Saves know them by these names.</summary>
public enum TypeLuckyPrize { Peasant, Royal }

/// <summary>What was won, and the field where the wheel stops.</summary>
public sealed record WheelTurn(int Slot, ItemGroup Prizes);

/// <summary>The rules of a wheel: which prizes lie on it, and what a turn wins.</summary>
public readonly record struct LuckyWheel(TypeLuckyPrize Kind)
{
    const int LUCKY_COUNT = 5, Many = 10, Patience = 100, ForTesters = 100;

    static DataCreatePlayer Device => Hub.dataCreatePlayer!;
    static LuckyPrizeData Data => ObjectDataManager.Instance.luckyprizeData;

    bool IsRoyal => Kind == TypeLuckyPrize.Royal;
    List<LuckyPrizeItem> Rows => Data.GetLuckyPrizeItem(Kind);

    public int Slots => Rows.Count;
    public string Source => ItemSources.Spin + Kind;
    public TypeResourcesValue Coin => IsRoyal ? CoinVip : CoinNormal;
    public long Coins => Ledger.GetCountItemByIdItem(TypeResources.Resources, (int)Coin);

    /// <summary>The coins for one turn, or for ten.</summary>
    public static int Price(bool isMulti) => isMulti ? Data.coinMultiCost : 1;

    public int luckyPoint
    {
        get => IsRoyal ? Device.LuckyPointVip : Device.LuckyPointNormal;
        private set
        {
            if (IsRoyal) Device.LuckyPointVip = value;
            else Device.LuckyPointNormal = value;
        }
    }

    /// <summary>Which of its prizes each field shows now.</summary>
    int Package
    {
        get => Math.Min(IsRoyal ? Device.IdSpinVip : Device.IdSpinNormal, Packages - 1);
        set
        {
            if (IsRoyal) Device.IdSpinVip = value;
            else Device.IdSpinNormal = value;
        }
    }

    int Packages => Rows[0].listResouces.Count;

    Item PrizeOf(LuckyPrizeItem row) => row.listResouces[Package].GetValueGrowUp(Hub.HeroLv.UILevel);

    /// <summary>A prize that the player has already is replaced by the last one.</summary>
    LuckyPrizeItem RowAt(int slot) => Hub.IsOwned(PrizeOf(Rows[slot])) ? Rows[^1] : Rows[slot];

    public Item PrizeAt(int slot) => PrizeOf(RowAt(slot));

    float WeightAt(int slot)
    {
        var row = RowAt(slot);
        return row.rate + row.lucky * (luckyPoint / LUCKY_COUNT);
    }

    IEnumerable<float> Weights => Enumerable.Range(0, Slots).Select(WeightAt);

    /// <summary>The chances of all prizes, without luck.</summary>
    public List<PercentData> Chances
    {
        get
        {
            var wheel = this;
            return [.. Enumerable.Range(0, Slots).GroupBy(slot => PrizeText.Of(wheel.PrizeAt(slot)), slot => wheel.RowAt(slot).rate)
                .Select(static prize => new PercentData(prize.Key, prize.Sum()))];
        }
    }

    /// <summary>The first kind of prize for which the bag has no room.</summary>
    public TypeResources FullBag
    {
        get
        {
            var bags = Ledger.Inventory;
            return Rows.Select(PrizeOf).Select(static prize => prize.type).FirstOrDefault(bags.IsFullSlot, TypeResources.None);
        }
    }

    /// <summary>Nobody sells the royal wheel's coins: testers get some.</summary>
    public static void AddRoyalCoins()
    {
        if (Hub.isTest) Ledger.AddResource(TypeResources.Resources, (int)CoinVip, ForTesters, "test", "", isBuy: false);
    }

    /// <summary>Adds coins that were bought, or given for a video.</summary>
    public static void AddCoins(int coins) => Ledger.AddResource(
        TypeResources.Resources, (int)TypeResourcesValue.CoinNormal, coins, ItemSources.ShopGem + ItemSources.Spin, "", isBuy: false);

    /// <summary>Pays, draws and hands out the prizes in one save, before the wheel turns. Nothing when the player lacks coins.</summary>
    public WheelTurn? Turn(bool isMulti)
    {
        var wheel = this;
        WheelTurn? turn = null;
        if (Purchase.Try(new(Coin, Price(isMulti)), Source, "", () => (turn = wheel.Give(isMulti ? Many : 1)) != null))
            SaveCloudManager.Instance.AutoBackupData();
        return turn;
    }

    WheelTurn? Give(int times)
    {
        var (slots, prizes) = Draw(times);
        var gift = AccessoriesHelper.Drawn(new() { allItem = prizes });
        if (!Ledger.ReceiveItem(gift, Source, "", isBuy: false)) return null;
        var account = Hub.dataAccount!;
        if (IsRoyal) account.dataEventSuperWheel.roll += times;
        else account.dataEventWheel.roll += times;
        Hub.PostEvent(EventID.UpdateNotiEvent);
        return new(slots[0], gift);
    }

    /// <summary>Draws several turns. Luck grows with each of them, and counts for the later ones.</summary>
    public (List<int> Slots, List<Item> Prizes) Draw(int times)
    {
        var (slots, won, dropped) = (new List<int>(), new List<LuckyPrizeItem>(), 0);
        while (won.Count < times)
        {
            var slot = RandNumber.Draw(Weights);
            var row = RowAt(slot);
            if (won.Contains(row))
            {
                if (row.isSpecial && ++dropped < Patience) continue;
                if (row.isSpecial || IsSingle(PrizeOf(row))) row = Rows[^1];
            }
            slots.Add(slot);
            won.Add(row);
            luckyPoint = row.isSpecial ? 0 : luckyPoint + LUCKY_COUNT;
            dropped = 0;
        }
        return (slots, won.ConvertAll(PrizeOf));
    }

    /// <summary>The player can have such a prize only once.</summary>
    static bool IsSingle(Item prize) => prize.type is TypeResources.Skin or TypeResources.PetSupport or TypeResources.Hero;

    /// <summary>Lays out other prizes: for free while there are chances, then for gems. False when the player can't pay.</summary>
    public bool Refresh()
    {
        var (wheel, free) = (this, new FreeRefreshes(Kind));
        if (free.turnFreeReset == 0)
            return Purchase.Try(new(Soul, Data.refreshPrice), ItemSources.RefreshLuckyPrize, $"{Kind}", () => wheel.LayOutOthers());
        free.Use();
        LayOutOthers();
        return true;
    }

    void LayOutOthers()
    {
        if (Packages > 1) Package = (Package + RandNumber.Random(1, Packages)) % Packages;
    }
}
