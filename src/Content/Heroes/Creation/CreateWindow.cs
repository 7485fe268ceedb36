/*
 * Makes the scene tree for creating a hero and ties its pieces to ControlUICreateCharacter, which
 * gets its labels, buttons and text box through fields filled here. Build makes the controller
 * first, because the helpers need it, then places their results against the edges of the screen.
 * Card in turn calls Name and Trade, whose rows share one place. The camp manager passed in
 * receives the controller and two buttons on the way. The controller is attached to the root last,
 * when its fields are filled.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window for a new hero: his kind, his name and his price.</summary>
static class CreateWindow
{
    /// <summary>
    /// PlainForm takes this limit too, so both forms accept names of the same length.
    /// </summary>
    public const int LongestName = 15;
    /// <summary>
    /// Name, Trade and the notYet text stand at this same height on the card, so they cover each
    /// other unless at most one is on.
    /// </summary>
    const float Width = 400, Height = 420, Foot = -152;

    /// <summary>The middle of the hero, between his skills and his card.</summary>
    const float Middle = -128;

    public static SceneObject Build(SelectCharacterManager camp)
    {
        // One DataIndex is made here and handed to each banner, so a choice made through one can
        // be seen from the others.
        var create = camp.createCharacter = new ControlUICreateCharacter { playerDataIndex = new DataIndex(), skinPlayer = Camp.Heroes() };
        var kinds = Row(4, [.. UtilityGame.sortCreateCharacter.Select(id => Kind(id, create.playerDataIndex))]);
        create.btnNext = BigButton("create_hero", "sword", create.Next, width: 290);
        create.purse = Purse(create);
        create.unlock = Sheet("plate", 380, 56, Text(out create.txtUnlock, "", TextStyle.Warning.Sized(21), width: 340, height: 44));
        // Above his card: before the sky some of them raise a staff.
        create.shared = Text("heroes_share", TextStyle.Body.Sized(20), Right, 700, 56);
        camp.buttonBack = IconButton("back", camp.ShowSelect);

        camp.buttonElsewhere = Button("heroes_elsewhere", ProfileWindow.AskForCopy, Tone.Blue, 290, 52);

        // Offsets count from the chosen edge of the screen. The card's middle is 360 above the
        // bottom, so its lower edge is at 360 - 210 = 150; the purse, 44 high at 118, ends at 140
        // and leaves a gap of 10.
        var window = new SceneObject("Create",
            new SceneObject("Figures", create.skinPlayer).At(Middle, Camp.Ground),
            Skills(create).AtScreen(0, 0.5f, 150, 8),
            Card(create).AtScreen(1, 0, -226, 360),
            kinds.AtScreen(0, 0, 370, 86),
            create.btnNext.AtScreen(1, 0, -168, 89),
            create.purse.AtScreen(1, 0, -226, 118),
            create.unlock.AtScreen(1, 0, -226, 60),
            camp.buttonElsewhere.AtScreen(0, 1, 180, -46),
            create.shared.AtScreen(1, 1, -30, -46),
            camp.buttonBack.AtScreen(0, 1, 50, -46))
            .ScreenLedByKeys(KeyLine.Back);
        // The KeyLine is looked up in the finished tree, so this must stay after ScreenLedByKeys.
        window.Below<KeyLine>()!.exit = camp.buttonBack;
        return window.With(create.playerDataIndex, create);
    }

    static SceneObject Kind(int id, DataIndex chosen)
    {
        var kind = new ItemCharacter { idHero = id, dataIndex = chosen };
        var banner = Banner.Of(out _, out var face, out var button, id);
        button.Clicked.Add(kind.ButtonEquip);
        // The veil is set once, while building; nothing in this class lifts it if IsHere changes
        // later.
        if (!ControlUICreateCharacter.IsHere(id)) face.Colour = Camp.Veil;
        kind.locked = Image("lock", 34).At(33, 2);
        kind.effectSelect = Image("banner_chosen", Banner.Width, Banner.Height);
        banner.Add(Banner.Line(out _, -29, TextStyle.Caption.Sized(17), $"hero_name_{id}"));
        banner.Add(kind.locked);
        banner.Add(kind.effectSelect);
        return banner.With(kind);
    }

    static SceneObject Skills(ControlUICreateCharacter create) =>
        Sheet("panel", 262, 366, SkillWheel.Build(out create.skills, null, 232, size: 0.95f).At(0, 66));

    static SceneObject Card(ControlUICreateCharacter create)
    {
        var info = create.info = new InfoCreateCharacter();
        var bars = Strengths.Build(out create.stats);
        create.notYet = Text("hero_not_yet", TextStyle.Body.In(0xffc27a), width: 330, height: 70);
        return Sheet("panel", Width, Height,
            Text(out info.descriptCharacter, "", TextStyle.Body, width: 340, height: 84).At(0, 118),
            bars.At(0, -14),
            Name(create).At(0, Foot), Trade(create).At(0, Foot), create.notYet.At(0, Foot),
            Ribbon(out info.nameCharacter, "", Width).At(0, Height / 2 - 8)).With(info, create.stats);
    }

    static SceneObject Name(ControlUICreateCharacter create)
    {
        var box = TextBox(out create.ipNamePlayer, "name_hint", 276, LongestName);
        create.ipNamePlayer.LeavesArrows = true;
        // Entered and btnNext lead to the same Next, so a check of the name belongs there and not
        // in one of the two.
        create.ipNamePlayer.Entered.Add(create.Next);
        // ipName is the whole row, box and dice, while ipNamePlayer is only the box. The dice
        // share the key Camp.New with the gem button in Trade, so the two rows must not be on
        // together.
        return create.ipName = Row(Near, box, IconButton("dice", create.OnClickRandomButton, size: 58).ByKey(Camp.New));
    }

    /// <summary>What pays the prices on the card.</summary>
    static SceneObject Purse(ControlUICreateCharacter create)
    {
        var purse = new StorePurse();
        purse.plate = Text(out purse.money, "", TextStyle.Count.Sized(20));
        return Sheet("plate", 380, 44, Beside(24, Text(out create.txtGems, "", TextStyle.Count.Sized(20)), purse.plate)).With(purse);
    }

    static SceneObject Trade(ControlUICreateCharacter create)
    {
        var purchase = create.purchaseCharacter = new PurchaseCharacter();
        const float width = 112;
        purchase.btnBuyGem = Button(Hire(out purchase.txtGem), create.OnClickBuyGem, Tone.Purple, width).ByKey(Camp.New);
        purchase.btnBuyGem.Add(Text(out purchase.txtFirst, "", TextStyle.Warning.Sized(19), width: width, height: 24).At(0, 44));
        purchase.btnBuyIap = Button(Hire(out purchase.txtPrice), create.OnClickBuyIap, width: width).Costs();
        purchase.btnBuyIap.Add(purchase.salePrice = OfferWindows.Struck(out purchase.txtSalePrice, 0xf4ead2, 0.7f).At(0, 40));
        create.btnTry = Button("try_hero", create.OnClickTry, width: width).Confirms();
        var price = Beside(4, Image("ticket", 30), Text(out create.txtPriceTry, "", TextStyle.Button));
        create.btnTryPrice = Button(price, create.OnClickTryPrice, width: width);
        // Both try buttons are built, but the one with a price starts off, so btnTry shows until
        // the controller swaps them.
        create.btnTryPrice.On = false;
        var paid = Beside(4, Image("ticket", 34), Text(out create.txtPriceTryEffect, "", TextStyle.Gain.Sized(24)));
        paid.On = false;
        // Keys are time, x and y: the ticket rises from 40 to 96 above the middle of btnTry in 0.3
        // seconds.
        create.animEffectTryPrice = new(new MotionState("Pay", 0.3f).Move(paid, (0, 0, 40), (0.3f, 0, 96)));
        create.btnTry.Add(paid.With(create.animEffectTryPrice));
        return Beside(Near, create.btnTry, create.btnTryPrice, Beside(Near, purchase.btnBuyIap, purchase.btnBuyGem).With(purchase));

        static SceneObject Hire(out Label price) => new("Hire",
            Text("hire", TextStyle.Caption.Sized(16), width: width - 16, height: 20).At(0, 14),
            Text(out price, "", TextStyle.Button, width: width - 12, height: 32).At(0, -9));
    }
}
