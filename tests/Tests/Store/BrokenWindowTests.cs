/*
 * Plays every deed of `PaidDeeds` on fresh players three times: left out, done with whole windows,
 * and done with windows that lose their references once something is paid or booked. `After`
 * prepares the player, does the deed and gives back the saved records as a list of strings. The
 * deed has to change that list, and the broken run has to end with the same entries as the whole
 * one. The second test uses the same runs to note which source files stand on the call stack when
 * the ledger moves, and holds them against the files that refer to `Purchase.Try` or
 * `Purchase.TryAll`.
 */
using System.Diagnostics;
using System.Reflection;
using static Game.TypeResources;

/// <summary>
/// What is paid is granted in the same step, by rules that need no window. All windows break in the moment in which the purse
/// first moves: price and goods are booked as if they were whole.
/// </summary>
public sealed class BrokenWindowTests
{
    static DataAccount Account => Hub.dataAccount!;

    public static TheoryData<string> All => [.. PaidDeeds.All.Keys];

    [Theory, MemberData(nameof(All))]
    public void Price_and_goods_are_booked_whatever_windows_do(string deed)
    {
        // Without the run that leaves the deed out, a deed that does nothing would pass, as its
        // whole and broken runs would be equal too.
        string[] before = After(deed, isDone: false, isBroken: false), whole = After(deed, isDone: true, isBroken: false);
        var broken = After(deed, isDone: true, isBroken: true);
        Assert.NotEqual(before, whole);
        // Compared both ways: the first text holds what the broken run lost, the second what it
        // has instead or too much. `Except` compares sets, so order and repeated entries don't
        // count.
        Assert.Equal(("", ""), (Only(whole, broken), Only(broken, whole)));

        static string Only(string[] these, string[] those) => string.Join(' ', these.Except(those));
    }

    /// <summary>PaidFight gives back what a fight cost, or a life in it; MarketTests buys single offers and kills the game.</summary>
    static readonly string[] Elsewhere =
    [
        "Arena/ArenaCosts.cs", "Battle/Modes/Campaign/ManagerPVEMode.Next.cs", "Battle/Modes/ManagerModeBase.Revive.cs", "Events/OneEach/EventLimitedSaleItemData.cs", "Events/PuppetShow/PuppetShow.cs",
    ];

    /// <summary>Whoever sells something has a line in `PaidDeeds`.</summary>
    [Fact]
    public void All_who_sell_are_tried()
    {
        HashSet<string> tried = [];
        // The ledger calls back while the seller's methods are still on the stack, so their files
        // can be read there. Paths are cut after "/src/Game/" to look like those of `CodeMap`; a
        // frame without a file becomes an empty text.
        foreach (var deed in PaidDeeds.All.Keys)
            After(deed, isDone: true, isBroken: false, () => tried.UnionWith(
                new StackTrace(fNeedFileInfo: true).GetFrames().Select(static frame => frame.GetFileName()?.Replace('\\', '/').Split("/src/Game/")[^1] ?? "")));
        var sellers = new CodeMap(static _ => 0).References()
            .Where(static reference => reference.Name is "Purchase.Try" or "Purchase.TryAll").Select(static reference => reference.File);
        var untried = sellers.Except(tried).Except(Elsewhere).ToList();
        Assert.True(untried.Count == 0, $"Add what these sell to PaidDeeds: {string.Join(", ", untried)}");
    }

    /// <summary>All that is saved of the player.</summary>
    static string[] After(string deed, bool isDone, bool isBroken, Action? moved = null)
    {
        using var player = Player.InMenu(level: 500);
        player.Win(stages: 15);
        foreach (var currency in (TypeResourcesValue[])[TypeResourcesValue.Gold, TypeResourcesValue.Soul, TypeResourcesValue.Skip, TypeResourcesValue.Stamina, TypeResourcesValue.CoinNormal, TypeResourcesValue.CoinRed, TypeResourcesValue.EventCoin])
            player.Put(currency, 100_000);
        player.Ledger.AddResource(Recipes, PaidDeeds.Soup, 1);
        player.Ledger.AddResource(Accessory, PaidDeeds.Soup, 2);
        // The amounts come from the recipe itself, so the soup can still be made when its table
        // changes.
        foreach (var material in AccessoriesHelper.GetRecipesData(PaidDeeds.Soup).materialsRequired) player.Ledger.AddResource(Materials, material.idMat, material.count);
        foreach (var piece in MainMenuController.Instance.EquipmentStatDict.Values) piece.LevelEquip.SetLevel(499);
        (player.Hero.skipTime, player.Hero.skipRoundTrickMode) = (700, 20);
        GameCounter.Instance.AddSpendLocalMoney(10_000);
        IAPManager.Instance.Store = new QuickStore(() => Move(isBroken));
        IAPManager.Instance.Init();
        player.Game.Run(1);
        PopupManager.Instance.CloseNotificationPopUp(true);
        if (isBroken) player.Game.Expect("");
        if (moved != null)
        {
            player.Ledger.Spent.Add(null, _ => moved());
            player.Ledger.Earned.Add(null, _ => moved());
        }
        // Listening starts only after the stock above is booked; otherwise filling the purse would
        // already break the windows.
        player.Ledger.Spent.Add(null, _ => Move(isBroken));
        player.Ledger.Earned.Add(null, _ => Move(isBroken));
        // Buttons swallow what goes wrong.
        try
        {
            // An error is caught only in the broken run, and then what is left of this block is
            // skipped. In the whole run it fails the test.
            if (isDone) PaidDeeds.All[deed](player);
            player.Game.Run(0.5);
            if (PopupManager.Instance.controlNotification is { IsOpen: true, ClickYes: not null } question) question.ClickBtnYes();
        }
        catch (Exception error) when (isBroken) { Log.Exception(error); }
        player.Game.Run(0.5);
        // Things know their kind once somebody has looked at them.
        foreach (var kind in Enum.GetValues<TypeResources>().Where(UtilityGame.IsItemInventory)) player.Ledger.GetItems(kind);
        // Cut at commas, so that a failure names single values and not whole records. The scene is
        // compared as well.
        return [Scenes.Current, .. new object[] { player.Device, Account, player.Hero }.SelectMany(static record => Records.Write(record).Split(','))];
    }

    /// <summary>
    /// Both runs seed the dice at the same moments, so what is rolled afterwards doesn't depend on
    /// how often a window has rolled before.
    /// </summary>
    static void Move(bool isBroken)
    {
        Dice.Seed(1);
        if (isBroken) Break();
    }

    /// <summary>No window finds anything that it has kept: labels, buttons, rows.</summary>
    static void Break()
    {
        // Climbs from each part's type to `Component`, because reflection doesn't list the private
        // fields of base classes. Only classes of the game's own assembly lose their fields, and
        // numbers, flags and other value types stay.
        foreach (var part in Scenes.FindAll<IWindow>(hidden: true).Cast<Component>().SelectMany(static window => window.Object.AllBelow<Component>(hidden: true)))
            for (var type = part.GetType(); type != typeof(Component); type = type!.BaseType)
                if (type!.Assembly == typeof(GameManager).Assembly)
                    foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                        if (!field.FieldType.IsValueType) field.SetValue(part, null);
    }

    /// <summary>Sells without a word.</summary>
    sealed class QuickStore(Action paid) : IStore
    {
        /// <summary>
        /// Null until `Open` has been called, so `Buy` may only come after it.
        /// </summary>
        Action<StorePurchase> handOver = null!;

        public bool IsReady => true;
        public void Open(IEnumerable<Product> products, Action<StorePurchase> bought) => handOver = bought;

        public void Buy(Product product)
        {
            // The windows break between payment and delivery, so the goods have to be granted
            // without them.
            paid();
            handOver(new(product.Id, "once"));
        }

        public void Confirm(StorePurchase purchase) { }
        public StorePrice? PriceOf(string product) => null;
        public bool HasReceipt(string product) => false;
    }
}
