/*
 * Builds ten cards, each with a portrait hanging from a bar, a reward and the ways to act on it.
 * Build makes the page with an empty array, Puppet fills one place of it and returns the card, and
 * the cards go into a scrolling grid. Way makes the claim and fight buttons. What a card shows at
 * a given moment is left to the EventRaidBotUIRow attached to it.
 */
using static Content.Kit;

namespace Content;

/// <summary>Ten puppets in two rows, each with his reward.</summary>
static class PuppetShowPage
{
    static readonly Guest CourtFool = new(new("court_fool", 1, "emblem_strings", 0xd9363e, 0xffd95e, "monster_45", "raid_bot_event_says"), "");

    const int Puppets = 10, PerRow = 5;
    const float Apart = 158, Width = 152, Height = 186, Gap = 5;

    [Template("UI/LimitedEvent/EventRaidBot")]
    static SceneObject Build()
    {
        // Two rows of cells fit exactly: 2 * (186 + 5) = 382, the same cell height as the grid
        // has. More than ten puppets would need scrolling.
        const float height = 2 * (Height + Gap);
        var page = new ControlUITabLimitedEventRaidBot
        {
            allRowEventRaidBot = new EventRaidBotUIRow[Puppets],
            grid = new Grid { PerLine = PerRow, CellWidth = Apart, CellHeight = Height + Gap, Pivot = new(0.5f, 0.5f) },
        };
        var puppets = Enumerable.Range(0, Puppets).Select(place => Puppet(page, out page.allRowEventRaidBot[place], place)).ToArray();
        return GuestPage.Build(CourtFool,
            Growing(out page.scroll, PerRow * Apart + 12, height, sideways: false, PerRow * Apart / 2 + 4, new SceneObject("Puppets", puppets).With(page.grid))
                .At(0, -61.5f)).With(page);
    }

    static SceneObject Puppet(ControlUITabLimitedEventRaidBot page, out EventRaidBotUIRow puppet, int place)
    {
        puppet = new EventRaidBotUIRow { page = page };
        // Ahead shifts the swing by 0.7 for every place, so puppet 0 starts at 0 and puppet 3 at
        // 2.1, and neighbours do not sway in step.
        var hanging = new SceneObject("Hanging", Image("puppet_bar", 72).At(0, -28), Portrait(out puppet.iconHero, 68).At(0, -70))
            .With(new Sway { Lean = 2.5f, Seconds = 3.2f, Ahead = place * 0.7f });
        // The claim button, the fight button, the level lock and the tick share one spot at (0,
        // -70). The row keeps a field for each of them, so that it can show the one that fits and
        // switch off the rest.
        var card = Card(Width, Height,
            hanging.At(-32, 88),
            Rewards.Small(out puppet.controlShowItemData, 54).At(40, 20),
            Text(out puppet.nameHero, "", TextStyle.Caption.Sized(16), width: Width - 12, height: 20).At(0, -23),
            Text(out puppet.levelHero, "", TextStyle.Small.Sized(14), width: Width - 12, height: 18).At(0, -39),
            Way(out _, "take_it", puppet.Claim, Tone.Green, out puppet.buttonClaim),
            Way(out puppet.fightLabel, "", puppet.OnClick, Tone.Blue, out puppet.buttonFight),
            puppet.objLevelRequired = Beside(4,
                Image("lock", 30),
                Text(out puppet.levelRequiredLabel, "", TextStyle.Caption.Sized(17))).At(0, -70),
            puppet.tick = Image("tick", 40).At(0, -70));
        // The name is shown letter for letter, so signs in it are not read as markup. The label
        // exists only after the card above has been built.
        puppet.nameHero.Markup = false;
        return Tappable(card, puppet.OnClick).With(puppet);
    }

    /// <summary>
    /// The label is handed out for a caller that sets its text later, as the fight button does with
    /// its empty key; the claim button has a fixed key and drops it.
    /// </summary>
    static SceneObject Way(out Label label, string key, Action press, Tone tone, out Button button) =>
        Button(Text(out label, key, TextStyle.Button.Sized(19), width: 124, height: 26), press, tone, 140, 44).Into(out button).At(0, -70);
}
