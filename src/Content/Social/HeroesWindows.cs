/*
 * Builds the card that compares the heroes here with those in a copy before they are exchanged,
 * and the list of saves that were set aside. Both show a save through a HeroesOfSave, whose labels
 * are filled later: Side lays them out as a tall panel, Save as a low row with a button to bring
 * the save back. The cards hold these objects, and the buttons call the cards' and rows' own
 * methods.
 */
using static Content.Kit;

namespace Content;

/// <summary>Heroes of two saves side by side, and those who had to make room.</summary>
static class HeroesWindows
{
    const float Wide = 350, High = 262;

    [Template("UI/Popup/ChangeHeroes")]
    static SceneObject ChangeHeroes()
    {
        var card = new ChangeHeroesCard();
        card.newer = Sheet("plate", 96, 32, Text("newer", TextStyle.Caption.Sized(17), width: 84, height: 26));
        // The exchange cannot be missed as the risky choice: "no" is green and just closes, "yes"
        // is red and calls Agree. The sign for the newer save is built at the upper edge of the
        // right panel and kept in the card.
        return Window(card, "change_heroes", 780, 530,
            Side(out card.here, "heroes_here").At(-184, 78),
            Side(out card.there, "heroes_in_copy").At(184, 78),
            card.newer.At(300, 205),
            Text(out card.question, "", TextStyle.Body.Sized(22), width: 700, height: 32).At(0, -82),
            Text("change_heroes_says", TextStyle.Small.Sized(18), width: 700, height: 50).At(0, -124),
            Row(Apart,
                Button("no", card.CloseWithButton, Tone.Green, 180),
                Button("yes", card.Agree, Tone.Red, 180)).At(0, -194));
    }

    static SceneObject Side(out HeroesOfSave heroes, string title)
    {
        // Has to exist before the panel is built, as the labels below are written into its fields.
        heroes = new();
        var side = Well(Wide, High,
            Text(title, TextStyle.Small.Sized(19), width: Wide - 40, height: 26).At(0, 110),
            Text(out heroes.owner, "", TextStyle.Heading, width: Wide - 40, height: 30).At(0, 80),
            Text(out heroes.heroes, "", TextStyle.Body.Sized(19), width: Wide - 40, height: 104).At(0, 12),
            Text(out heroes.purse, "", TextStyle.Number.Sized(20), width: Wide - 40, height: 28).At(0, -56),
            Text(out heroes.played, "", TextStyle.Small, width: Wide - 30, height: 24).At(0, -84),
            Text(out heroes.saved, "", TextStyle.Small, width: Wide - 30, height: 24).At(0, -108)).With(heroes);
        heroes.owner.Markup = false;
        return side;
    }

    [Template("UI/Popup/HeroesBefore")]
    static SceneObject Before()
    {
        var card = new HeroesBeforeCard();
        // Rows stand 94 apart and are 88 high, which leaves 6 between them.
        return Window(card, "heroes_before", 780, 500, Rows(out card.rows, 720, 386, 94, () => Save(card)).At(-8, -8));
    }

    static SceneObject Save(HeroesBeforeCard card)
    {
        // The heroes get a single line of 26 here, against 104 in Side, so their names are parted
        // by a comma and a space.
        var row = new SetAsideRow { card = card, heroes = new() { between = ", " } };
        var save = Well(700, 88,
            Text(out row.heroes.owner, "", TextStyle.Heading.Sized(20), Left, 200, 24).At(-332, 26),
            Text(out row.heroes.played, "", TextStyle.Small, Right, 290, 24).At(156, 26),
            Text(out row.heroes.heroes, "", TextStyle.Body.Sized(18), Left, 488, 26).At(-332, 0),
            Text(out row.heroes.purse, "", TextStyle.Number.Sized(18), Left, 488, 26).At(-332, -26),
            Button("heroes_back", row.BringBack, Tone.Blue, 160, 52).At(252, 0));
        row.heroes.owner.Markup = false;
        // Both objects are attached: the row for its button, and its heroes for the labels.
        return save.With(row, row.heroes);
    }
}
