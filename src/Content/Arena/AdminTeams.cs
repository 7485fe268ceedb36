/*
 * Builds a window for making up two teams of five heroes, with a search and its list of found
 * heroes on the left, the teams on the right, and a list of results in the same place as the
 * teams. Build creates one ControlUIDuelModeAdmin, and the helpers fill its fields through out
 * parameters while the tree is put together. Hero makes the common row for found heroes, team
 * members and the held piece; the found rows and Member then add their own buttons. What the
 * buttons do lies in the control and in the row objects, whose methods are passed along as
 * handlers.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window that lets testers, and whoever runs the server, put heroes into two teams. Its texts aren't translated.</summary>
static class AdminTeams
{
    const float Width = 1120, Height = 570, RowHeight = 66, SearchWidth = 430, TeamWidth = 296, ListHeight = 366, Foot = -28;
    const int ATeam = 5;

    [Template("UI/DuelModeAdmin")]
    static SceneObject Build()
    {
        var admin = new ControlUIDuelModeAdmin();
        var ribbon = Ribbon(out var title);
        title.Text = "Team battle";
        // One more hero row, as wide as a team member's (276). It belongs to the window instead of
        // a list, starts switched off and is added as the last child. The ! counts on Card having
        // put a Picture on the row; without one this method fails here.
        var held = Hero(out admin.held, TeamWidth - 20);
        held.On = false;
        held.Get<Picture>()!.Depth = 1;
        // The results cover both teams exactly: the teams reach from 64 - 148 = -84 to 380 + 148 =
        // 528, and the results, 612 wide around 64 + 148 + 10 = 222, do the same. Whoever changes
        // the gap of 20 must change it here and in Results.
        return Window(admin, ribbon, Width, Height,
            TextBox(out admin.nameSearch, "duel_name_hint", 302, ControlUIDuelMode.LongestName).At(-381, 192),
            Button("duel_search", admin.Search, width: 120, height: 56).At(-162, 192),
            Well(SearchWidth, ListHeight,
                Rows(out admin.searchResultContainer, SearchWidth - 34, ListHeight - 12, RowHeight + 6, Found).At(-6, 0)).At(-317, Foot),
            PageButton(admin.Back, back: true).At(-500, -244),
            Found(admin).At(-317, -238),
            PageButton(admin.Next).At(-134, -244),
            Team(out admin.containerTeamBlue, "Blue", 0x9cc8ff).At(64, Foot),
            Team(out admin.containerTeamRed, "Red", 0xff9c8c).At(64 + TeamWidth + 20, Foot),
            Results(out admin.results).At(64 + TeamWidth / 2 + 10, Foot),
            Button("duel_fight", admin.OnClickBtnFight, Tone.Green, 200).Into(out admin.buttonFight).At(222, -244),
            Button(Plain("Results", TextStyle.Button), admin.OnClickResults, width: 150).Into(out admin.buttonResults).At(422, -244),
            held);
    }

    /// <summary>How many were found. A finger that is drawn along there turns the page: in the list it drags a hero.</summary>
    static SceneObject Found(ControlUIDuelModeAdmin admin)
    {
        var swipe = new TestSwipeNextBack();
        swipe.moveBack.Add(admin.Back);
        swipe.moveNext.Add(admin.Next);
        return new SceneObject("Found", Text(out admin.txtResult, "", TextStyle.Small, width: 290, height: 24))
            .With(new Widget { Width = 300, Height = 56 }, new TapArea(), swipe);
    }

    /// <summary>
    /// Rows is given this method itself and not a finished piece, so it takes no parameters and
    /// makes a new row object on each call. The other Found, which takes the control, is called
    /// once for the line below the list.
    /// </summary>
    static SceneObject Found()
    {
        const float width = SearchWidth - 40;
        var piece = Hero(out var row, width);
        // Half the row is 195, so the buttons stand at 107 and 161. Each is 48 wide, which leaves
        // 6 between them and 10 to the edge.
        piece.Add(Join(row.JoinBlue, Tone.Blue).At(width / 2 - 88, 0));
        piece.Add(Join(row.JoinRed, Tone.Red).At(width / 2 - 34, 0));
        return Tappable(piece, row.OnViewDetail);
    }

    static SceneObject Join(Action press, Tone tone) => Button(Plain("+", TextStyle.Button), press, tone, 48, 50);

    static SceneObject Team(out AdminTeam team, string name, int colour)
    {
        team = new() { rows = new InfoRowDuelModeAdminDragDrop[ATeam] };
        var places = new SceneObject[ATeam];
        // ATeam / 2 divides whole numbers and gives 2, so the places run from 2 * 71 = 142 down to
        // -142, with the third row in the middle. An even ATeam would put the rows off centre.
        for (var i = 0; i < ATeam; i++) places[i] = Member(out team.rows[i]).At(0, (ATeam / 2 - i) * (RowHeight + 5));
        var title = Plain(name, TextStyle.Heading.In(colour)).At(0, ListHeight / 2 + 22);
        return Well(TeamWidth, ListHeight, [title, .. places]).With(new TapArea(), team);
    }

    /// <summary>Where the teams are else.</summary>
    static SceneObject Results(out ControlShowResultAdmin results)
    {
        const float width = 2 * TeamWidth + 20;
        results = new();
        return Well(width, ListHeight,
            Rows(out results.container, width - 34, ListHeight - 12, RowHeight + 6, Result).At(-6, 0)).With(results);
    }

    static SceneObject Result()
    {
        // Negative distances from the middle of the row: face is 38 - 286 = -248 and text 74 - 286
        // = -212. The opponent's half uses the same two with the sign turned, so both halves stay
        // mirrored.
        const float width = 2 * TeamWidth - 20, face = 38 - width / 2, text = 74 - width / 2;
        var row = new ResultDuelAdmin();
        var card = Card(width, RowHeight,
            Portrait(out row.iconHero, 58).At(face, 0),
            Text(out row.nameHero, "", TextStyle.Caption.Sized(19), Left, 140, 26).At(text, 12),
            Text(out row.levelHero, "", TextStyle.Small, Left, 130, 22).At(text, -14),
            Text(out row.resultFight, "", TextStyle.Clock.Sized(28), width: 110, height: 40),
            Text(out row.nameOpponents, "", TextStyle.Caption.Sized(19), Right, 140, 26).At(-text, 12),
            Text(out row.levelOpponents, "", TextStyle.Small, Right, 130, 22).At(-text, -14),
            Portrait(out row.iconOpponents, 58).At(-face, 0));
        // Names are shown as written, without reading markup in them. The labels exist only after
        // Card's arguments have run, so this can't move further up.
        row.nameHero.Markup = row.nameOpponents.Markup = false;
        return card.With(row);
    }

    static SceneObject Member(out InfoRowDuelModeAdminDragDrop row)
    {
        const float width = TeamWidth - 20;
        var piece = Hero(out row, width);
        // Leave sits on a picture inside the row, while a press on the row itself opens the
        // details.
        piece.Add(Tappable(Image("close", 42), row.Leave).At(width / 2 - 32, 0));
        return Tappable(piece, row.OnViewDetail);
    }

    static SceneObject Hero(out InfoRowDuelModeAdminDragDrop row, float width)
    {
        // The row object is created before the card because the calls below store their labels and
        // picture in its fields.
        row = new();
        var card = Card(width, RowHeight,
            Portrait(out row.iconHero, 58).At(38 - width / 2, 0),
            Text(out row.nameHero, "", TextStyle.Caption.Sized(19), Left, 140, 26).At(74 - width / 2, 12),
            Text(out row.levelHero, "", TextStyle.Small, Left, 130, 22).At(74 - width / 2, -14));
        row.nameHero.Markup = false;
        return card.With(row);
    }
}
