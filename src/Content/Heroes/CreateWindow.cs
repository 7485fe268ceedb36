/*
 * Builds the part of the camp where a new hero is made: a row of kinds, the figure, a card with
 * strengths, and the buttons. Build creates the ControlUICreateCharacter, stores it in the camp
 * and passes it to the helpers, which fill its fields. The chosen kind is shared through one
 * DataIndex, held by the controller and by each banner.
 */
using static Content.Kit;

namespace Content;

/// A new hero: his kind, his name, and what he may cost.
static class CreateWindow
{
    const int LongestName = 15;
    /// <summary>
    /// The name box, the trade buttons and the notice all lie at Foot on the card, as alternatives
    /// to each other.
    /// </summary>
    const float Width = 400, Height = 420, Foot = -152, BarWidth = 160, BarHeight = 18;

    public static SceneObject Build(SelectCharacterManager camp)
    {
        var create = camp.createCharacter = new ControlUICreateCharacter { playerDataIndex = new DataIndex(), skinPlayer = Camp.Heroes() };
        // Every banner gets the same DataIndex, so a choice made on one can be seen by all. The
        // order comes from sortCreateCharacter, and an id need not equal its place in the row.
        var kinds = Row(4, [.. UtilityGame.sortCreateCharacter.Select(id => Kind(id, create.playerDataIndex))]);
        create.btnNext = BigButton("create_hero", "sword", create.Next, width: 290);
        create.unlock = Sheet("plate", 380, 56, Text(out create.txtUnlock, "", TextStyle.Warning.Sized(21), width: 340, height: 44));
        camp.buttonBack = IconButton("back", camp.ShowSelect);

        return new SceneObject("Create",
            new SceneObject("Figures", create.skinPlayer).At(Camp.Middle, Camp.Ground),
            Card(create).AtScreen(1, 0, -226, 340),
            kinds.AtScreen(0, 0, 370, 76),
            create.btnNext.AtScreen(1, 0, -168, 60),
            create.unlock.AtScreen(1, 0, -226, 76),
            camp.buttonBack.AtScreen(0, 1, 50, -46))
            .With(create.playerDataIndex, new ChooseByKeys { group = kinds }, create);
    }

    static SceneObject Kind(int id, DataIndex chosen)
    {
        var kind = new ItemCharacter { idHero = id, dataIndex = chosen };
        var banner = Banner.Of(out _, out var face, out var button, id);
        button.Clicked.Add(kind.ButtonEquip);
        // A kind that is not here stays in the row and can still be pressed; just its face is
        // veiled.
        if (!ControlUICreateCharacter.IsHere(id)) face.Colour = Camp.Veil;
        kind.locked = Image("lock", 34).At(33, 2);
        kind.effectSelect = Image("banner_chosen", Banner.Width, Banner.Height);
        banner.Add(Banner.Line(out var name, -29, TextStyle.Caption.Sized(17)));
        name.Text = UtilityGame.GetSpriteHeroName(id);
        banner.Add(kind.locked);
        banner.Add(kind.effectSelect);
        return banner.With(kind);
    }

    /// <summary>
    /// Info and stats are stored in the controller and also attached to the card. The bars are
    /// built first, since they hand their fills to stats.
    /// </summary>
    static SceneObject Card(ControlUICreateCharacter create)
    {
        var info = create.info = new InfoCreateCharacter();
        // The bounds for the width of a fill: at least 18, as wide as it is high, and at most 160,
        // the whole bar.
        var stats = create.stats = new StatsCreateCharacter { minWidth = BarHeight, maxWidth = BarWidth };
        var bars = Column(2, Strength("damage", out stats.damage), Strength("defence", out stats.defense), Strength("health", out stats.hp),
            Strength("attack_speed", out stats.attackSpeed), Strength("move_speed", out stats.moveSpeed));
        create.notYet = Text("hero_not_yet", TextStyle.Body.In(0xffc27a), width: 330, height: 70);
        return Sheet("panel", Width, Height,
            Text(out info.descriptCharacter, "", TextStyle.Body, width: 340, height: 84).At(0, 118),
            bars.At(0, -14),
            Name(create).At(0, Foot), Trade(create).At(0, Foot), create.notYet.At(0, Foot),
            Ribbon(out info.nameCharacter, "", Width).At(0, Height / 2 - 8)).With(info, stats);
    }

    static SceneObject Name(ControlUICreateCharacter create)
    {
        var box = TextBox(out create.ipNamePlayer, "name_hint", 276, LongestName);
        // Entering the name does the same as pressing the next button.
        create.ipNamePlayer.Entered.Add(create.Next);
        // The dice answer to Camp.New, as does the gem button in Trade. Both lie at the same
        // place, so just one of the two rows should be on at a time.
        return create.ipName = Row(Near, box, IconButton("dice", create.OnClickRandomButton, size: 58).ByKey(Camp.New));
    }

    static SceneObject Trade(ControlUICreateCharacter create)
    {
        var purchase = create.purchaseCharacter = new PurchaseCharacter();
        purchase.btnBuyGem = Button(Text(out purchase.txtGem, "", TextStyle.Button.Sized(28)), create.OnClickBuyGem, Tone.Purple, 165).ByKey(Camp.New);
        create.btnTry = Button("try_hero", create.OnClickTry, width: 165).Confirms();
        // The wrapper has a Widget with a fixed size, which gives the row something to measure,
        // and it carries the purchase component.
        return Row(Near, create.btnTry, new SceneObject("Price", purchase.btnBuyGem).With(new Widget { Width = 165, Height = 64 }, purchase));
    }

    /// <summary>
    /// Hands out the Widget of the fill, so that its width can be changed later to show a value.
    /// </summary>
    static SceneObject Strength(string key, out Widget fill)
    {
        var inside = Sheet("fill_gold", BarWidth, BarHeight).At(-BarWidth / 2, 0);
        fill = inside.Get<Widget>()!;
        // With the pivot on the left edge, and that edge at -80 in the bar, the fill grows to the
        // right and its start stays in place.
        fill.Pivot = new(0, 0.5f);
        // The frame is 168 wide and centred at 165 - 80 - 4 = 81, so it ends at 165, the right
        // edge of the 330 wide row.
        return new SceneObject(key,
            Text(key, TextStyle.Body.Sized(19), Left, 160, 26).At(-165, 0),
            Sheet("bar", BarWidth + 8, BarHeight + 8, inside).At(165 - BarWidth / 2 - 4, 0)).With(new Widget { Width = 330, Height = 28 });
    }
}
