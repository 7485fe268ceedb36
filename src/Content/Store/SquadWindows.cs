/*
 * Builds the two windows of the squad offer: Squad shows three packs side by side, and Choice
 * shows the heroes to pick from, with the price below. Both use the same stall keeper and title,
 * so they look like one shop. Cards are made in a loop, and the rules of each are kept in an array
 * of the window at the card's index.
 */
using static Content.Kit;

namespace Content;

/// <summary>Windows for several heroes at once: how many, and then which ones.</summary>
static class SquadWindows
{
    /// <summary>
    /// Hero ids start at 1, so a card's index is its hero's id less one.
    /// </summary>
    const int Packs = 3, FirstHero = 1;
    const float Middle = -48, CardWidth = 246, HeroWidth = 146;

    static readonly StallKeeper Fiddler =
        new("moon_fiddler", 1.2f, "squad", 0x7a4a8c, 0xf2d479, "monster_13", "legendary_squad_says");

    [Template("UI/LegendarySquad")]
    static SceneObject Squad()
    {
        var window = new ControlUILegendarySquad { listPack = new LegendarySquadPack[Packs] };
        var cards = new SceneObject[Packs];
        // Pack creates the rules and writes them into the window's slot, so the window and the
        // card share one object.
        for (var i = 0; i < Packs; i++) cards[i] = Pack(out window.listPack[i]);
        return Stall(window, Fiddler, Ribbon("legendary_squad_title", 380),
            Text(out window.txtTime, "", TextStyle.Body, Kit.Right, 440, 28).At(386, 164),
            Button("how", window.Rule, width: 44, height: 42).At(-368, 168),
            Row(Near, cards).At(0, Middle));
    }

    static SceneObject Pack(out LegendarySquadPack pack)
    {
        pack = new LegendarySquadPack();
        // The seal's middle lies at 24 - 123 = -99, which is 24 inside the card's left edge.
        return Sheet("panel_gold", CardWidth, 356,
            Image("squad", 124).At(0, 84),
            Text(out pack.txtNumber, "", TextStyle.Title.Sized(28), width: CardWidth - 30, height: 38).At(0, 0),
            Text("legendary_squad_choose", TextStyle.Key, width: CardWidth - 30, height: 26).At(0, -32),
            OfferWindows.Struck(out pack.txtOriginPrice).At(0, -70),
            Button(Text(out pack.txtPrice, "", TextStyle.Button), pack.OnClickSelect, width: 190).At(0, -126),
            OfferWindows.Seal(out pack.txtDiscount).At(24 - CardWidth / 2, 148)).With(pack);
    }

    [Template("UI/LegendarySquadSelect")]
    static SceneObject Choice()
    {
        var window = new ControlUILegendarySquadSelect();
        // MAX_HERO itself is not an id here: if it were 6, there would be five cards, for the ids
        // 1 to 5.
        var heroes = new SceneObject[UtilityGame.MAX_HERO - FirstHero];
        window.legenadarySquadSelectHeros = new LegenadarySquadSelectHero[heroes.Length];
        // The id must be set before Hero runs, as the banner, the picture and the name are all
        // chosen by it.
        for (var i = 0; i < heroes.Length; i++)
            heroes[i] = Hero(window.legenadarySquadSelectHeros[i] = new() { id = i + FirstHero, window = window });
        return Stall(window, Fiddler, Ribbon("legendary_squad_title", 380),
            Row(Near, heroes).At(0, 12),
            Text(out window.txtSelect, "", TextStyle.Body.Sized(26), Left, 400, 40).At(-376, -200),
            PriceTags.Build(out window.price, window.OnClickBuy, window.OnClickBuy, 230, 72).At(250, -200));
    }

    static SceneObject Hero(LegenadarySquadSelectHero hero)
    {
        // The frame for a chosen hero is 12 larger than the card in both directions, so it stands
        // out by 6 on every side.
        var card = Card(HeroWidth, 290,
            hero.selectObject = Sheet("slot_chosen", HeroWidth + 12, 302),
            Image("banner_hero" + hero.id, 112).At(0, 36),
            Image(out hero.picture, UtilityGame.GetSpriteHeroName(hero.id), 104).At(0, 44),
            Text("hero_name_" + hero.id, TextStyle.Caption, width: HeroWidth - 12, height: 28).At(0, -70),
            hero.owned = Text("offer_bought", TextStyle.Small, width: HeroWidth - 16, height: 44).At(0, -108));
        return Tappable(card, hero.ClickSelectHero).With(hero);
    }
}
