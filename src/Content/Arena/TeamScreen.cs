/*
 * Builds the parts that a fight between two teams adds to the battle screen: a column of heroes at
 * each side, a button to leave, and the dialog shown at the end. Columns and Over both store what
 * they build in the given ControlUITeamBattle, and its handlers answer the buttons.
 */
using static Content.Kit;

namespace Content;

/// <summary>The screen of a fight between two teams, and its result.</summary>
static class TeamScreen
{
    const float CardSize = 62;

    public static SceneObject Columns(ControlUITeamBattle screen)
    {
        var teams = new SceneObject("Teams",
            Column(out screen.team1, 0).AtScreen(0, 1, 24, -222),
            Column(out screen.team2, 1).AtScreen(1, 1, -24, -222),
            IconButton("back", screen.OnClickEnd).AtScreen(0, 0, 54, 54));
        // This must come after the tree is built, because the out parameters create the two
        // TeamColumn objects there.
        screen.team1.isLeft = true;
        return screen.teamContainer = teams;
    }

    /// <summary>
    /// The pivot is 0 for the left team and 1 for the right, so each column grows from its own
    /// screen edge towards the middle.
    /// </summary>
    static SceneObject Column(out TeamColumn team, float pivot)
    {
        team = new() { card = new() };
        var card = Card(team.card);
        // The one card made here starts hidden and is reached through team.card.
        card.On = false;
        return new SceneObject("Team", card).With(new Widget { Pivot = new(pivot, 0.5f) }, new Line { Gap = 8 }, team);
    }

    static SceneObject Card(TeamCard card)
    {
        // At 62 + 12 = 74 the mark sticks out by 6 on each side of the card.
        card.current = Sheet("slot_chosen", CardSize + 12, CardSize + 12);
        card.beaten = Image("close", 30);
        var name = Text(out card.name, "", TextStyle.Count.Sized(16), width: CardSize + 8, height: 40);
        (card.name.Markup, card.name.Align) = (false, new(0.5f, 1));
        return Tappable(Sheet("slot_blue", CardSize, CardSize,
            Image(out card.face, "", CardSize * 0.8f, CardSize * 0.8f),
            card.current,
            card.beaten,
            Text(out card.level, "", TextStyle.Count).At(18, -20),
            name.At(0, -CardSize / 2 - 22)), card.OnClick).With(card);
    }

    public static SceneObject Over(ControlUITeamBattle screen) =>
        Dialog(out screen.PanelOverTeamBattle, Ribbon("teams_over", 420), 620, 260,
            Text("teams_over_ask", TextStyle.Body.Sized(24), width: 540, height: 70).At(0, 30),
            Row(Apart,
                Button("leave", screen.NextClick, width: 150),
                Button("switch_sides", screen.OnClickSwitch, width: 200),
                Button("replay", screen.Replay, Tone.Green, 180)).At(0, -62));
}
