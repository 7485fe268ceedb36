using static Content.Kit;

namespace Content;

/// <summary>The hero now, and the hero that he may become.</summary>
static class RebirthWindow
{
    const float Width = 960, Height = 590, Column = 410, ColumnHeight = 384, GiftHeight = 52;
    const int MostRebirths = 5;

    /// <summary>In the order of the god passives.</summary>
    static readonly string[] Gifts = ["sword_mastery", "magic_damage", "move_speed", "god_of_destruction"];

    [Template("UI/Rebirth")]
    static SceneObject Rebirth()
    {
        var rebirth = new ControlUIRebirth { price = new Price(), arrow = Image("arrow", 52) };
        var face = Beside(10,
            Text("rebirth", TextStyle.Button.Sized(28)),
            Image("soul", 38),
            Text(out _, "", TextStyle.Button.Sized(28)).With(rebirth.price));
        rebirth.way = Button(face, rebirth.RebirthOnClick, Tone.Purple, 320, 76);
        return Window(rebirth, "rebirth", Width, Height,
            Beside(Apart, State(out rebirth.current), rebirth.arrow, State(out rebirth.next)).At(0, 47), rebirth.way.At(0, -197),
            Text(out rebirth.needs, "", TextStyle.Small.Sized(19), width: 880, height: 28).At(0, -258));
    }

    static SceneObject State(out RebirthStateUI state)
    {
        state = new();
        var card = Card(Column, ColumnHeight,
            Portrait(out state.portrait, 104).At(-142, 118),
            Text(out state.nameChar, "", TextStyle.Heading.Sized(26), Left, 250, 34).At(-76, 150),
            Text(out state.levelText, "", TextStyle.Body, Left, 250, 28).At(-76, 118),
            Text(out state.titleRebirth, "", TextStyle.Reward.Sized(22), Left, 250, 30).At(-76, 86),
            Stars(out state.stars, MostRebirths, size: 22).At(-142, 58));
        state.nameChar.Markup = false;
        for (var i = 0; i < Gifts.Length; i++) card.Add(Gift(state, Gifts[i]).At(0, 15 - i * (GiftHeight + 3)));
        return card.With(state);
    }

    static SceneObject Gift(RebirthStateUI state, string icon)
    {
        var gift = new GodSkillView();
        state.listRebirthPassiveUI.Add(gift);
        return Well(Column - 24, GiftHeight,
            Image(icon, 42).At(-165, 0),
            Text(out gift.description, "", TextStyle.Body.Sized(18), Left, 310, GiftHeight - 8).At(-132, 0)).With(gift);
    }
}
