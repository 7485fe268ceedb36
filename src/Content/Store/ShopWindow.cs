/*
 * Builds the shop window, the pages behind its tabs and the package card. Shop makes one button
 * for each page that exists and leaves an empty Content object for the page. The three currency
 * pages come from one method that differs only by the kind it is given; they and the accessories
 * page use Shelves, while packages have a scrolling list of their own. Every page is made of plain
 * scene objects whose rules component is filled through out parameters and attached at the end.
 * The examples for the goods are fetched from other templates by path, so a renamed path must
 * change in both places.
 */
using static Content.Kit;

namespace Content;

/// <summary>The shop, and what lies on its shelves.</summary>
static class ShopWindow
{
    const float Width = 790, Height = 404, Middle = -54;

    /// <summary>The width of the card beside the shelves of the currencies.</summary>
    const float CardWidth = 214;

    /// <summary>
    /// The list's cells are higher than this by Near, which leaves the gap between two cards.
    /// </summary>
    const float PackageHeight = 148;

    static readonly StallKeeper PackRat = new("pack_rat", 1.75f, "soul", 0xff7a5c, 0xf4ead2, "monster_48", "pack_rat_says");

    /// <summary>
    /// The order here is the order of the buttons. The enum's name also forms the path by which
    /// Shop looks for the page.
    /// </summary>
    static readonly (TypeTabShop Tab, string Key)[] Tabs =
    [
        (TypeTabShop.Soul, "soul"),
        (TypeTabShop.Skip, "tickets"),
        (TypeTabShop.Stamina, "stamina"),
        (TypeTabShop.Accessories, "consumable"),
        (TypeTabShop.Package, "packages"),
        (TypeTabShop.Skin, "costumes"),
        (TypeTabShop.Invesment, "savings"),
    ];

    [Template("UI/Shop")]
    static SceneObject Shop()
    {
        var shop = new ControlUIShop { content = new("Content") };
        // A tab whose page isn't found gets no button. The array fixes the count, which the width
        // below depends on.
        var tabs = Tabs.Where(tab => Built.Has($"Shop/{tab.Tab}")).ToArray();
        // The 4 is the gap that Row gets below. Seven tabs get 790 / 7 - 4, about 109 each; with
        // five or fewer the limit of 142 applies.
        var width = Math.Min(142, Width / tabs.Length - 4);
        // This query is lazy and adds to shop.tabs as it runs, so it must be run just once, as the
        // spread in the last statement does. A second pass would add the rules again.
        var row = tabs.Select(tab =>
        {
            var rules = new TabShopData { shop = shop, typeTab = tab.Tab };
            shop.tabs.Add(rules);
            return Tab(out rules.chosen, tab.Key, rules.Select, width).With(rules);
        });
        var purse = new StorePurse();
        purse.plate = Sheet("plate", 224, 72,
            Text(out purse.money, "", TextStyle.Count.Sized(19), width: 204, height: 28).At(0, 19),
            Text("pocket_money_comes", TextStyle.Small.Sized(16), width: 208, height: 42).At(0, -12));
        return Stall(shop, PackRat, Ribbon("shop"), purse.plate.At(-278, 235), Row(4, [.. row]).With(new TabRow()).At(0, 166), shop.content.At(0, Middle)).With(purse);
    }

    [Template("UI/Shop/Soul")]
    static SceneObject Gems()
    {
        var page = Currency(TypeTabShop.Soul);
        // Currency has attached these rules to the page itself, so Get finds them there.
        page.Add(Wall(page.Get<TabShopResources>()!).At(266, 319));
        return page;
    }

    /// <summary>On the awning, above the time of a market.</summary>
    static SceneObject Wall(TabShopResources tab)
    {
        var way = tab.Offerwall = new ButtonWithNotification();
        return new SceneObject("Wall",
            Button(Text("free_gems", TextStyle.Button.Sized(18), width: 128, height: 26), way.OnClickButton, Tone.Blue, 150, 42).Into(out way.button),
            Dot(out way.notification).At(68, 14)).With(way);
    }

    [Template("UI/Shop/Skip")]
    static SceneObject Tickets() => Currency(TypeTabShop.Skip);

    [Template("UI/Shop/Stamina")]
    static SceneObject Stamina() => Currency(TypeTabShop.Stamina);

    static SceneObject Currency(TypeTabShop kind)
    {
        // The example is the offer that Shelves builds under this path.
        var tab = new TabShopResources { typeTabShop = kind, example = Assets.Get<ItemUIShop>("UI/Items/Currency")! };
        // Card and shelves share the width: the card reaches from -395 to -181, the shelves from
        // -175 to 395, which leaves a gap of 6. Three offers to a board then have 570 / 3 = 190
        // each.
        return new SceneObject("Page",
            MarketTag(tab).At(300, 276),
            Pick(tab).At((CardWidth - Width) / 2, -6),
            Shelves.Build(out tab.shelves, Width - CardWidth - 6, Height, 3, 190).At(CardWidth / 2 + 3, -6)).With(tab);
    }

    /// <summary>
    /// The tag is both stored in the rules and returned for the page, so both hold the same object.
    /// </summary>
    static SceneObject MarketTag(TabShopResources tab) => tab.marketTag = Sheet("plate", 170, 38,
        Image("emblem_moon", 30).At(-64, 0),
        Text(out tab.marketTime, "", TextStyle.Caption.Sized(18), width: 124, height: 24).At(14, 0));

    [Template("UI/Shop/Accessories")]
    static SceneObject Things()
    {
        var tab = new UITabAccessories { example = Assets.Get<ItemUIShopAccessories>("UI/Items/BagOffer")! };
        return Shelves.Build(out tab.grid, Width, Height, 4).With(tab);
    }

    [Template("UI/Shop/Skin")]
    static SceneObject Costumes()
    {
        var tab = new TabSkinController();
        return new SceneObject("Page", CostumeWindow.Store(out tab.skinsItem).At(0, -14)).With(tab);
    }

    [Template("UI/Shop/Package")]
    static SceneObject Packages()
    {
        // The upper pivot goes with a list that fills from the top, one package to a line.
        var tab = new ControlUIPackage
        {
            example = Assets.Get<ItemUIPackage>("UI/Items/Package")!,
            listPackages = new Grid { PerLine = 1, CellWidth = Width, CellHeight = PackageHeight + Near, Pivot = new(0.5f, 1) },
        };
        return Scroll(out _, Width, Height, sideways: false, new SceneObject("Packages").With(tab.listPackages)).With(tab);
    }

    [Template("UI/Items/Package")]
    static SceneObject Package()
    {
        var package = new ItemUIPackage();
        return Card(Width - 10, PackageHeight,
            Image(out package.icon, "chest", 92).At(-306, 14),
            Text(out package.txtName, "", TextStyle.Heading.Sized(21), width: 160, height: 28).At(-306, -52),
            Rewards.Icons(out package.items, 440).At(8, -2),
            PriceTags.Build(out package.price, package.ClickBuyPackage, package.ClickBuyPackage, 140, 60).At(306, 0)).With(package);
    }

    /// <summary>
    /// The featured package has the same rules class as a card in the package list, but a tall
    /// layout. Its goods and price belong to those rules, while the notes below the goods belong to
    /// the tab.
    /// </summary>
    static SceneObject Pick(TabShopResources tab)
    {
        const float inside = CardWidth - 24;
        var package = tab.pick = new ItemUIPackage();
        // The three notes at -90 take the same place, so only one of them can be shown at a time.
        return Sheet("panel_gold", CardWidth, 376,
            Text(out package.txtName, "", TextStyle.Title.Sized(24), width: inside, height: 34).At(0, 159),
            new SceneObject("Icon", Image(out package.icon, "chest", 96)) { Scale = new(0.84f) }.At(0, 98),
            Rewards.Pairs(out package.items, 56).At(0, -4),
            tab.ofTheWeek = Text("pick_of_the_week", TextStyle.Key.Sized(17), width: inside, height: 40).At(0, -90),
            tab.firstThing = Text("once_as_first_purchase", TextStyle.Key.Sized(17), width: inside, height: 40).At(0, -90),
            Text(out tab.obstacle, "", TextStyle.Key.Sized(17), width: inside, height: 40).At(0, -90),
            PriceTags.Build(out package.price, package.ClickBuyPackage, package.ClickBuyPackage, inside, 56).At(0, -148)).With(package);
    }
}
