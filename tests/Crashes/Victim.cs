/*
 * Plays without pause on one save file until it is killed, and checks at each start what the last
 * life left behind. Play first compares the gear with the purse, then the tickets with the store's
 * receipts, then the three counters with each other, and prints the result as "found". After that
 * each frame changes all of these, lets the game step and prints "saved" with the number. Whoever
 * kills it compares the last "saved" with the next "found".
 */
using Content;
using StandIns;

/// <summary>
/// Counts in three records at once, buys gear for gold and tickets for practice money, a step each frame, and tells each number once it
/// is saved.
/// </summary>
static class Victim
{
    const int Purse = 1_000_000_000;

    const string Purchases = ".purchases", Tickets = "tickets_0";
    const int FramesEachPurchase = 7;
    static readonly TypeResourcesValue[] Currencies = [TypeResourcesValue.Soul, TypeResourcesValue.Gold];

    public static void Play(string file)
    {
        using var game = new Application(new Host { Content = GameContent.Sources, SaveFile = file });
        // Whatever isn't mere information goes out with "log " before it, so a reader can tell it
        // from "found" and "saved".
        game.Log.Output += line =>
        {
            if (!line.StartsWith("Info", StringComparison.Ordinal)) Console.WriteLine("log " + line);
        };
        Hub.Init();
        var isNew = Hub.dataCreatePlayer!.listPlayerCreated.Count == 0;
        if (isNew) FullAccount.Make();
        Hub.SelectPlayerStartGame(0);
        var store = new PracticeStore(file + Purchases);
        IAPManager.Instance.Store = store;
        IAPManager.Instance.Init();
        if (isNew) Empty();
        // Each receipt must have brought the same number of tickets. This holds because Empty
        // removed the first ones and switched off the bonus for a first purchase.
        var (tickets, paid) = (Ledger.GetResourceSkip, Receipts(file) * Products.Find(Tickets)!.Goods().allItem[0].value);
        // A new save skips the check of the gear, as its purse is only filled further down.
        Console.WriteLine("found " + (!isNew && !IsPaid() ? "gear that wasn't paid, or the other way round"
            : tickets != paid ? $"{tickets} tickets where {paid} were paid"
            : Found()));
        Hub.HeroLv.SetLevel(UtilityGame.MAX_HERO_LEVEL);
        var weapon = new Weapon();
        Refill(weapon);
        // Goes on from the number in the save, so numbers keep growing over many lives.
        for (var number = Count(0) + 1; ; number++)
        {
            Hub.dataCreatePlayer.timeAutoTotal = number;
            Hub.dataAccount!.userTrackingData.SessionPlay = number;
            Hub.currentDataPlayer!.skipTime = number;
            if (!weapon.Grow()) Refill(weapon);
            if (number % FramesEachPurchase == 0) store.Sell(Tickets);
            // The line below may only come after this step. A kill between the two leaves a save
            // one ahead of what was told, which is why Thief also accepts the next number.
            game.Step();
            Console.WriteLine($"saved {number}");
        }
    }

    /// <summary>The weapon is new again, and the purse full.</summary>
    static void Refill(Weapon weapon)
    {
        // Both change before the next step, as IsPaid needs level 0 to go with a full purse. Only
        // what is missing is added: with 600 spent, 600 come back.
        weapon.LevelEquip.SetLevel(0);
        foreach (var currency in Currencies)
            Ledger.AddResource(TypeResources.Resources, (int)currency, Purse - Held(currency));
    }

    /// <summary>No tickets, and none of them come twice.</summary>
    static void Empty()
    {
        Ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Skip, Ledger.GetResourceSkip);
        foreach (var known in Hub.dataAccount!.boughtData.listUserDataBuy) known.isFirstBuySkip = false;
    }

    static int Receipts(string file) =>
        File.Exists(file + Purchases)
            ? File.ReadAllLines(file + Purchases).Count(line => line.StartsWith("bought ", StringComparison.Ordinal) && line.EndsWith(' '))
            : 0;

    static long Held(TypeResourcesValue currency) => currency == TypeResourcesValue.Soul ? Ledger.GetResourceSoul : Ledger.GetResourceGold;

    /// <summary>What is gone from the purse is in the weapon.</summary>
    static bool IsPaid()
    {
        // The price of the whole way from a new weapon to the present level. If that is 300 gold,
        // 999,999,700 must be left; a currency that the price doesn't name must be untouched.
        var price = new Weapon().PriceTo(Hub.currentDataPlayer!.itemWeapon.level);
        return Array.TrueForAll(Currencies, currency => Purse - Held(currency) == (price.Find(part => part.id == (int)currency)?.value ?? 0));
    }

    /// <summary>
    /// One number from each record: 0 is the device, 1 the account, and anything else the hero.
    /// </summary>
    static int Count(int record) => record switch
    {
        0 => Hub.dataCreatePlayer!.timeAutoTotal,
        1 => Hub.dataAccount!.userTrackingData.SessionPlay,
        _ => Hub.currentDataPlayer!.skipTime,
    };

    /// <summary>The number, or all three when the records don't agree.</summary>
    static string Found() =>
        Count(0) == Count(1) && Count(1) == Count(2) ? $"{Count(0)}" : $"{Count(0)}/{Count(1)}/{Count(2)}";
}
