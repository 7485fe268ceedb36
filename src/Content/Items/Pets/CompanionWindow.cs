/*
 * Builds the window of companion cards, the card itself and the window with one companion's
 * details. The main window takes its card from the "UI/Items/Companion" template, which Card
 * supplies, and scrolls copies of it sideways. Cards and details share Buttons, so the rules for
 * buying, equipping and sending home sit in one PetSupportButtons per view. SmallCompanions.Art
 * sets how many cells go in a line and, through its sorted ids, the order of the figures in the
 * details.
 */
using static Content.Kit;

namespace Content;

/// <summary>Companions on cards, with a page for those on sale, for owned ones and for all.</summary>
static class CompanionWindow
{
    /// <summary>
    /// A cell is 254 + 8 = 262 wide, so the view of 786 shows exactly three. A change to the card
    /// or the gap carries through to the grid, the view and its margin.
    /// </summary>
    const float CardWidth = 254, CardGap = 8, Width = 3 * (CardWidth + CardGap), Height = 360, Middle = -8, Foot = -228;

    [Template("UI/PetSupport")]
    static SceneObject PetSupport()
    {
        // PerLine equals the number of companions in Art, so that the cards and the dots each stay
        // in a single line. A fixed number here would break the line once more companions are
        // added.
        var window = new ControlPetSupport
        {
            itemPetSupport = Assets.Get<SceneObject>("UI/Items/Companion")!, temppoint = Image("pip_dark", 20),
            container = new Grid { PerLine = SmallCompanions.Art.Count, CellWidth = CardWidth + CardGap, CellHeight = Height },
            gridpoint = new Grid { PerLine = SmallCompanions.Art.Count, CellWidth = 28, CellHeight = 28, Pivot = new(0.5f, 0.5f) },
            centerOnChild = new Pager { Fills = true },
        };
        // The grid and the pager sit on the same object, the one that is scrolled.
        var cards = new SceneObject("Cards").With(window.container, window.centerOnChild);
        var view = Scroll(out var area, Width, Height, sideways: true, cards);
        area.Centred = true;
        // Half the gap, 4, is what a card leaves free at each side of its cell.
        area.Margin = CardGap / 2;
        return SideWindow(window, "companions",
            Row(6,
                Tab(out window.btnShop, "companions_shop", window.TabStoreClick, 170),
                Tab(out window.btnCage, "companions_cage", window.TabCageClick, 170),
                Tab(out window.btnCollection, "companions_all", window.TabCollectionClick, 170)).With(new TabRow()).At(0, 208),
            view.At(0, Middle),
            PageButton(window.PrevClick, back: true).Into(out window.btnPrev).At(-170, Foot),
            PageButton(window.NextClick).Into(out window.btnNext).At(170, Foot),
            new SceneObject("Dots").With(window.gridpoint).At(0, Foot),
            Text(out window.NoneText, "", TextStyle.Body.Sized(22), width: 560, height: 90).At(0, Middle),
            window.noneYet = Strangers(window).At(0, Middle));
    }

    /// <summary>Three companions and a button to the shop, for players without any.</summary>
    static SceneObject Strangers(ControlPetSupport window)
    {
        // Starts hidden; the caller keeps it in window.noneYet so that it can be switched on.
        var view = new SceneObject("Strangers", Button("companions_shop", window.TabStoreClick, Tone.Green, 230, 64).At(0, -98)) { On = false };
        for (var i = 0; i < 3; i++)
        {
            // For i from 0 to 2 the pictures stand at -170, 0 and 170 and use the sprites "1", "2"
            // and "3". The dark colour keeps them from looking like companions already owned.
            view.Add(Thumbnail(out var stranger).At((i - 1) * 170, 104));
            (stranger.Sprite, stranger.Colour) = ($"{i + 1}", Colour.Of(0x33488c));
        }
        return view;
    }

    [Template("UI/Items/Companion")]
    static SceneObject Card()
    {
        // The chosen mark is made apart from the tree so that it can be switched off before the
        // card is built; it has the same size as the card.
        var card = new ItemPetSupport { chosen = Sheet("slot_chosen", CardWidth, Height - 8) };
        card.chosen.On = false;
        // Kit must be named here. The method Card of this class hides the one that the static
        // using brings in, so a plain Card(...) would not compile.
        return Tappable(Kit.Card(CardWidth, Height - 8,
            Text(out card.txtName, "", TextStyle.Heading, width: CardWidth - 24, height: 32).At(0, 152),
            Image("rays", 170).At(0, 78),
            Thumbnail(out card.spritePetSupport).At(0, 78),
            Text(out card.txtDescribe, "", TextStyle.Small.Sized(18), width: CardWidth - 20, height: 124).At(0, -50),
            Buttons(out card.buttons, CardWidth - 40, 52).At(0, -144),
            card.chosen), card.ShowDetail).With(card);
    }

    static SceneObject Thumbnail(out Picture picture)
    {
        picture = new Picture { Atlas = Assets.Get<Atlas>("PetSupport/Thumbnail/PetSupportAtlas"), Width = 112, Height = 112 };
        return new SceneObject("Companion").With(picture);
    }

    /// <summary>
    /// Makes the five things one can do with a companion and their shared rules, which go out to
    /// the caller and are attached to the returned object too.
    /// </summary>
    static SceneObject Buttons(out PetSupportButtons buttons, float width, float height)
    {
        var rules = buttons = new PetSupportButtons { price = new Price() };
        // The gem label is not kept, hence the discard. Its text is reached through rules.price,
        // the Price component attached to it.
        var gems = Beside(6, Image("soul", height * 0.6f), Text(out _, "", TextStyle.Button).With(rules.price));
        var money = Text(out rules.txtBuyByIAP, "", TextStyle.Button, width: width - 28, height: height - 16);
        SceneObject[] all =
        [
            Button(gems, rules.BuyByResources, Tone.Purple, width, height).Into(out rules.buyByResources),
            Button(money, rules.BuyByIAP, Tone.Blue, width, height).Costs().Into(out rules.buyByIAP),
            Button("take_along", rules.Equip, width: width, height: height).Into(out rules.equip),
            Button("send_home", rules.UnEquip, Tone.Red, width, height).Into(out rules.unEquip),
            Button("companion_how", rules.ShowInfo, width: width, height: height).Into(out rules.info),
        ];
        // None of the buttons is given a place of its own, so they lie on top of one another. They
        // start off, and more than one switched on would overlap.
        foreach (var button in all) button.On = false;
        return new SceneObject("Buttons", all).With(rules);
    }

    [Template("UI/PetSupportDetail")]
    static SceneObject PetSupportDetail()
    {
        const float width = 860, height = 520, view = 340, viewHeight = 400, across = -214;
        // The figures are made at once and stand on the same spot. Art.Values runs in order of id,
        // so the first child is the companion with the lowest id.
        var detail = new ControlPetSupportDetail
        {
            petContainer = new SceneObject("Companions", [.. SmallCompanions.Art.Values.Select(Floating)]),
        };
        var pages = new TabRow();
        var buttons = Buttons(out detail.buttons, 240, 68);
        // Sets the buttons of the detail window apart from those on the cards, which are built by
        // the same method but do not get Confirms.
        foreach (var button in buttons.Children) button.Confirms();
        // The arrows flank the view: its centre is -214 and half its width 170, so with 6 more
        // they stand at -390 and -38.
        var window = Window(detail, Ribbon(out detail.txtName, width: 400), width, height,
            Well(view, viewHeight, Image("rays", 330).At(0, 10), detail.petContainer.At(0, -110)).At(across, -14),
            PageButton(detail.ShowPrevPet, back: true).Into(out detail.btnPrev).At(across - view / 2 - 6, -14),
            PageButton(detail.ShowNextPet).Into(out detail.btnNext).At(across + view / 2 + 6, -14),
            Text(out detail.txtDescribe, "", TextStyle.Body, width: 360, height: 250).At(206, 40),
            buttons.At(206, -166));
        // The two arrows exist only after Window has been built, because its arguments set btnPrev
        // and btnNext. Reading them earlier would find no buttons.
        pages.Previous = detail.btnPrev.Get<TapArea>();
        pages.Next = detail.btnNext.Get<TapArea>();
        return window.With(pages);
    }

    static SceneObject Floating(string art) => new SceneObject(art).With(new Figure { Art = "Figures/" + art, Clip = "idle", Loop = true });
}
