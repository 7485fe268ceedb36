/*
 * Builds the costume window with four tabs: three shelves of costume cards and a page of gear
 * looks. Costume makes the pages, pairs each with a tab, and stacks them at one place for the tabs
 * to switch. A shelf starts without cards; it gets a sample made from one of the two card
 * templates below and a grid sized to match. Looks makes two strips of icons, each tied to its own
 * MixWeapon.
 */
using static Content.Kit;

namespace Content;

/// <summary>Costumes on cards, with a page for those on sale, for owned ones and for all; and the looks of the gear.</summary>
static class CostumeWindow
{
    const float Width = 790, Height = 404, Middle = -62, Gap = 6;
    const int LooksEach = 5;

    /// <summary>How many cards stand in a row, and their size.</summary>
    static readonly (int PerLine, float Width, float Height) Large = (3, 256, 400), Small = (4, 190, 202);

    [Template("UI/Costume")]
    static SceneObject Costume()
    {
        var window = new ControlCostume();
        SceneObject[] pages =
        [
            Store(out window.store),
            Shelf(out window.wardrobe, CostumePage.Wardrobe, "no_costume_yet", "LargeCostume", Large),
            Shelf(out window.collection, CostumePage.Collection, "no_costume_yet", "Costume", Small),
            Looks(window),
        ];
        // Names and pages are paired by index, so a new tab needs its entry at the same position
        // in both arrays.
        string[] names = [ControlCostume.Store, ControlCostume.Wardrobe, ControlCostume.Collection, ControlCostume.Looks];
        // ToArray builds the tabs once; only the one at index 0, the store, starts selected.
        var tabs = names.Select((name, i) => Tab(window, name, pages[i], isFirst: i == 0)).ToArray();
        return Stall(window, OfferWindows.Tailor, Ribbon("costumes"),
            [Row(Near, tabs).With(new TabRow()).At(0, 164), .. pages.Select(page => page.At(0, Middle))]).KeysSay("keys_road");
    }

    static SceneObject Tab(ControlCostume window, string name, SceneObject page, bool isFirst)
    {
        var tab = new CostumeTab { window = window, tabName = name, content = page, isSelect = isFirst };
        // Kit has to be named, since Tab alone would find only this class's method.
        return Kit.Tab(out tab.button, name, tab.OnSelectTab, 150).With(tab);
    }

    /// <summary>The costumes on sale. The shop has this page, too.</summary>
    public static SceneObject Store(out CostumeShelf shelf) =>
        Shelf(out shelf, CostumePage.Store, "no_costume_for_sale", "LargeCostume", Large);

    static SceneObject Shelf(out CostumeShelf shelf, CostumePage page, string none, string card,
        (int PerLine, float Width, float Height) size)
    {
        // The card name must match one of the templates below, and the size must be that card's
        // size. With the gap of 6, three large cards take 3 * 262 = 786 and four small ones 4 *
        // 196 = 784 of the 790 available.
        shelf = new CostumeShelf
        {
            page = page,
            sampleItem = Assets.Get<SceneObject>("UI/Heroes/" + card)!,
            notiNone = Text(none, TextStyle.Body.Sized(22), width: 560, height: 90),
            content = new Grid
            {
                PerLine = size.PerLine,
                CellWidth = size.Width + Gap,
                CellHeight = size.Height + Gap,
                Pivot = new(0.5f, 1),
            },
        };
        // The grid is lowered by half a card: 200 for large cards, 101 for small ones.
        var cards = new SceneObject("Cards").At(0, -size.Height / 2).With(shelf.content);
        return new SceneObject("Page", Scroll(out _, Width, Height, sideways: false, cards), shelf.notiNone).With(shelf);
    }

    [Template("UI/Heroes/Costume")]
    static SceneObject SmallCard() => Card(Small.Width, Small.Height, 0.5f, TextStyle.Caption.Sized(18), 140, 40);

    [Template("UI/Heroes/LargeCostume")]
    static SceneObject LargeCard()
    {
        const float ground = -72;
        var card = new CostumeCard
        {
            hero = new SkinPlayer(),
            tick = Image("tick", 44).At(92, 140),
        };
        // The frame of the keys leaves out the buttons: they are pressed apart.
        var figure = Tappable(new SceneObject("Figure",
            Image("rays", 330).At(0, 30),
            HeroFigure.Of(card.hero, 1).At(-12, ground),
            Sheet("shelf", 236, 30).At(0, ground - 14),
            Text(out card.txtName, "", TextStyle.Heading, width: 240, height: 30).At(0, ground - 43),
            card.tick).With(new Widget { Width = Large.Width, Height = 300, Pivot = new(0.5f, 0.42f) }), card.Select);
        // Price, wear, take off and wardrobe share one place, so CostumeCard must leave only one
        // on. The wide buttons span -191 to -135, while the tappable figure ends at -126 (0.42 *
        // 300 below its origin), so a press on them misses the figure.
        return new SceneObject("Costume",
            figure,
            PriceTags.Build(out card.price, card.BuyIap, card.BuyGem, 112, 56).At(0, -163),
            Button("wear", card.Equip, width: 190, height: 56).Into(out card.equipButton).At(0, -163),
            Button("take_off", card.UnEquip, Tone.Red, 190, 56).Into(out card.unEquipButton).At(0, -163),
            card.toWardrobe = Button("wardrobe", card.GoToWardrobe, width: 190, height: 56).At(0, -163))
            .With(new Widget { Width = Large.Width, Height = Large.Height }, card);
    }

    /// <summary>
    /// Here the buttons lie inside the tappable card, unlike on the large one. toWardrobe is not
    /// set here, so CostumeCard cannot count on having it.
    /// </summary>
    static SceneObject Card(float width, float height, float size, TextStyle name, float button, float buttonHeight)
    {
        // For the small card, 202 high with buttons of 40, foot is 20 + 8 - 101 = -73, which
        // leaves 8 below the buttons; the caption comes to -37 and the hero's feet to -17.
        var (foot, tall) = (buttonHeight / 2 + 8 - height / 2, buttonHeight);
        var (caption, ground) = (foot + tall / 2 + 16, foot + tall / 2 + 36);
        var card = new CostumeCard
        {
            hero = new SkinPlayer(),
            tick = Image("tick", 34).At(width / 2 - 24, height / 2 - 24),
        };
        return Tappable(Kit.Card(width, height,
            HeroFigure.Of(card.hero, size).At(0, ground),
            Text(out card.txtName, "", name, width: width - 16, height: 28).At(0, caption), card.tick,
            PriceTags.Build(out card.price, card.BuyIap, card.BuyGem, button * 0.56f, tall).At(0, foot),
            Button("wear", card.Equip, width: button, height: tall).Into(out card.equipButton).At(0, foot),
            Button("take_off", card.UnEquip, Tone.Red, button, tall).Into(out card.unEquipButton).At(0, foot)), card.Select).With(card);
    }

    static SceneObject Looks(ControlCostume window) => new("Page",
        Strip(out window.weapons, window, EquipmentType.Weapon, "weapon").At(0, 116),
        Strip(out window.armours, window, EquipmentType.Armor, "armour").At(0, -48),
        Text("looks_hint", TextStyle.Small.Sized(20), width: 700, height: 30).At(0, -176));

    static SceneObject Strip(out MixWeapon strip, ControlCostume window, EquipmentType type, string name)
    {
        strip = new MixWeapon { type = type, window = window };
        var icons = new SceneObject[LooksEach];
        // The id of an icon is its position, 0 to 4, and listIcon keeps the same order.
        for (var look = 0; look < LooksEach; look++)
        {
            var icon = new IconMix { id = look, mixWeapon = strip };
            icons[look] = Slot(out var cell).With(icon);
            cell.Button.Clicked.Add(icon.OnClick);
            icon.image = cell.Icon;
            icon.button = cell.Button;
            icon.locked = cell.Lock;
            icon.effectOnClick = cell.Chosen;
            icon.comes = cell.Count;
            (icon.comes.Width, icon.comes.Height) = (SlotSize - 16, 22);
            strip.listIcon.Add(icon);
        }
        return Kit.Card(Width, 148, Text(name, TextStyle.Heading, Left, 150, 30).At(-366, 0), Row(18, icons).At(90, 0)).With(strip);
    }
}
