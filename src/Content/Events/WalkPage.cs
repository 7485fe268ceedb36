/*
 * Builds an event page with a row of hero buttons, the shelves of milestones under it, and a card
 * with the rule. All of them write their parts into one ControlTabLimitedEventLevel, which
 * GuestPage.Build receives by way of its fields and which is attached to the page at the end.
 */
using static Content.Kit;

namespace Content;

/// <summary>All kinds of heroes above, and below them the milestones of the chosen one.</summary>
static class WalkPage
{
    const int Milestones = 8;
    const float Apart = 84, Face = 64;

    public static SceneObject Build(Guest guest)
    {
        var page = new ControlTabLimitedEventLevel { allButtonSelectHero = new ButtonSelectHero[UtilityGame.MAX_HERO] };
        // ToArray runs the query at once, so all hero buttons are in the controller's array before
        // the page is put together. Hero 0 stands at x -340 and hero 3 at 3 * 84 - 340 = -88.
        var heroes = Enumerable.Range(0, UtilityGame.MAX_HERO)
            .Select(hero => Hero(page, out page.allButtonSelectHero[hero], hero).At(hero * Apart - 340, 106)).ToArray();
        page.eventObject = new SceneObject("Walk",
            new SceneObject("Heroes", heroes),
            GuestPage.Shelves(page, guest, Milestones, Milestones, new(64, 96, 0)).At(0, -46),
            GuestPage.Errand(page, "event_level_up_go").At(0, -180));
        page.ruleObject = Card(700, 330,
            Text("event_level_up_rule", TextStyle.Body.Sized(24), width: 640, height: 190).At(0, 48),
            BigButton("next", "", page.NextAfterRule, width: 230, height: 84).Into(out page.buttonNext).At(0, -106)).At(0, -60);
        return GuestPage.Build(guest, page.host, page.eventObject, page.ruleObject).With(page);
    }

    /// <summary>
    /// The button component is made first, because the arguments of Card store the marks in its
    /// fields. Tick, failed and currentEffect lie on nearly the same corner.
    /// </summary>
    static SceneObject Hero(ControlTabLimitedEventLevel page, out ButtonSelectHero button, int hero)
    {
        button = new ButtonSelectHero { controller = page, idHero = hero };
        var face = Card(Face + 12, Face + 12,
            button.effectSelected = Sheet("slot_chosen", Face + 18, Face + 18),
            Image(UtilityGame.GetSpriteHeroName(hero), Face),
            button.tick = Image("tick", 30).At(22, -20),
            button.failed = Image("milestone", 34).At(24, -20),
            button.currentEffect = Image("emblem_horseshoe", 34).At(22, -20));
        return Tappable(face.With(button), button.OnClick);
    }
}
