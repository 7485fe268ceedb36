/*
 * Builds the page where a hero is chosen and the milestones are followed. Hero makes one face per
 * hero and ties it to the page through controller, and GuestPage.Steps sets the row of faces into
 * the usual page of steps. The rule is a card added on top afterwards, with a button that calls
 * NextAfterRule.
 */
using static Content.Kit;

namespace Content;

/// <summary>All kinds of heroes above, and below them the milestones of the chosen one.</summary>
static class LongWalkPage
{
    static readonly Guest CartHorse = new(new("cart_horse", 1, "emblem_horseshoe", 0x8f5a3c, 0xf1e3c4, "event_level_up_host", "event_level_up_says"), "emblem_horseshoe") { Head = "7" };

    const int Milestones = 8;
    /// <summary>
    /// The frame of a chosen face is 64 + 18 = 82 wide, which still fits the step of 84.
    /// </summary>
    const float Apart = 84, Face = 64;

    [Template("UI/LimitedEvent/EventLevelChallenges")]
    static SceneObject Build()
    {
        var page = new ControlTabLimitedEventLevel { allButtonSelectHero = new ButtonSelectHero[UtilityGame.MAX_HERO] };
        // The place in allButtonSelectHero equals idHero. The row starts at -340 whatever MAX_HERO
        // is, so a larger number makes it longer on the right.
        var heroes = Enumerable.Range(0, UtilityGame.MAX_HERO)
            .Select(hero => Hero(page, out page.allButtonSelectHero[hero], hero).At(hero * Apart - 340, 106)).ToArray();
        var stall = GuestPage.Steps(CartHorse, Milestones, page, "event_level_up_go", new SceneObject("Heroes", heroes));
        // This takes the last child the stall has now, so it must come before the rule is added,
        // or eventObject would be the rule itself.
        page.eventObject = stall.Children[^1];
        page.ruleObject = Card(700, 330,
            Text("event_level_up_rule", TextStyle.Body.Sized(24), width: 640, height: 190).At(0, 48),
            BigButton("next", "", page.NextAfterRule, width: 230, height: 84).Into(out page.buttonNext).At(0, -106)).At(0, -60);
        stall.Add(page.ruleObject);
        return stall;
    }

    static SceneObject Hero(ControlTabLimitedEventLevel page, out ButtonSelectHero button, int hero)
    {
        button = new ButtonSelectHero { controller = page, idHero = hero };
        // The assignments inside the call give the button the very objects that are placed on the
        // card. The tick, the failed mark and the horseshoe share the lower right corner.
        var face = Card(Face + 12, Face + 12,
            button.effectSelected = Sheet("slot_chosen", Face + 18, Face + 18),
            Image(UtilityGame.GetSpriteHeroName(hero), Face),
            button.tick = Image("tick", 30).At(22, -20),
            button.failed = Image("milestone", 34).At(24, -20),
            button.currentEffect = Image("emblem_horseshoe", 34).At(22, -20));
        return Tappable(face.With(button), button.OnClick);
    }
}
