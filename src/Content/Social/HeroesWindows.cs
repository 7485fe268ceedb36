using static Content.Kit;

namespace Content;

/// <summary>Heroes of two saves side by side, and those who had to make room.</summary>
static class HeroesWindows
{
    const float Wide = 350, High = 236;

    [Template("UI/Popup/ChangeHeroes")]
    static SceneObject ChangeHeroes()
    {
        var card = new ChangeHeroesCard();
        card.newer = Sheet("plate", 96, 32, Text("newer", TextStyle.Caption.Sized(17), width: 84, height: 26));
        return Window(card, "change_heroes", 780, 500,
            Side(out card.here, "heroes_here").At(-184, 76),
            Side(out card.there, "heroes_in_copy").At(184, 76),
            card.newer.At(300, 190),
            Text(out card.question, "", TextStyle.Body.Sized(22), width: 700, height: 32).At(0, -70),
            Text("change_heroes_says", TextStyle.Small.Sized(18), width: 700, height: 50).At(0, -112),
            Row(Apart,
                Button("no", card.CloseWithButton, Tone.Green, 180),
                Button("yes", card.Agree, Tone.Red, 180)).At(0, -180));
    }

    static SceneObject Side(out HeroesOfSave heroes, string title)
    {
        heroes = new();
        var side = Well(Wide, High,
            Text(title, TextStyle.Small.Sized(19), width: Wide - 40, height: 26).At(0, 94),
            Text(out heroes.owner, "", TextStyle.Heading, width: Wide - 40, height: 30).At(0, 62),
            Text(out heroes.heroes, "", TextStyle.Body.Sized(19), width: Wide - 40, height: 112).At(0, -14),
            Text(out heroes.played, "", TextStyle.Small, width: Wide - 30, height: 26).At(0, -94)).With(heroes);
        heroes.owner.Markup = false;
        return side;
    }

    [Template("UI/Popup/HeroesBefore")]
    static SceneObject Before()
    {
        const float step = 92;
        var card = new HeroesBeforeCard();
        var rows = new SceneObject("Rows");
        for (var i = 0; i < HeroesBefore.Most; i++) rows.Add(Save(card).At(0, -i * step));
        return Window(card, "heroes_before", 780, 500, rows.At(0, 150));
    }

    static SceneObject Save(HeroesBeforeCard card)
    {
        var row = new SetAsideRow { card = card, heroes = new() { between = ", " } };
        card.rows.Add(row);
        var save = Well(710, 84,
            Text(out row.heroes.owner, "", TextStyle.Heading.Sized(20), Left, 200, 26).At(-336, 20),
            Text(out row.heroes.played, "", TextStyle.Small, Right, 290, 26).At(160, 20),
            Text(out row.heroes.heroes, "", TextStyle.Body.Sized(18), Left, 480, 30).At(-336, -14),
            Button("heroes_back", row.BringBack, Tone.Blue, 160, 52).At(254, 0));
        row.heroes.owner.Markup = false;
        return save.With(row, row.heroes);
    }
}
