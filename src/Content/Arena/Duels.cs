/*
 * Builds the duel window with two tabs: one with a search beside the followed heroes, the other
 * with the scores. The three lists come from the same List method, which makes a well, a text for
 * when nobody is there, and rows built by Hero. ControlUIDuelMode receives each list, label and
 * button, and its methods answer the presses.
 */
using static Content.Kit;

namespace Content;

/// <summary>Duels with anybody.</summary>
static class Duels
{
    const float Width = 1080, Height = 560, Column = 500, RowHeight = 74, Foot = -34;

    [Template("UI/DuelMode")]
    static SceneObject Build()
    {
        var duels = new ControlUIDuelMode();
        var tabs = Row(Near,
            Tab(out duels.buttonFight, "duel_fight", duels.FightTabOnClick, 170),
            Tab(out duels.buttonResult, "duel_scores", duels.ResultOnClick, 170)).With(new TabRow());
        // The chosen tab and the visible content are set separately, here and where resultContent
        // is switched off. Both must name the same tab, or the window opens with the wrong one
        // marked.
        duels.buttonFight.Value = true;
        duels.fightContent = new("Fight", Search(duels).At(-260, 0), Followed(duels).At(260, 0));
        // The score list is 1020 wide and covers both columns, which reach from -510 to 510. Its
        // lower edge, -38 - 190 = -228, matches that of the shorter lists, -68 - 160.
        duels.resultContent = new("Scores",
            List(out duels.showFriendResult, out duels.notFoundResult, 2 * Column + 20, 380).At(0, Foot - 4),
            Text(out duels.timeReset, "", TextStyle.Small, Right, 330, 26).At(Width / 2 - 40, 196));
        duels.resultContent.On = false;
        duels.buttonAdmin = Cheats.Word("Teams", duels.AdminMode, 130);
        return Window(duels, "feature_duel", Width, Height,
            tabs.At(0, 200), League.Note().At(-390, 200), duels.fightContent, duels.resultContent, duels.buttonAdmin.At(430, -250));
    }

    /// <summary>
    /// The search button reaches from 90 to 250, and the page buttons at 120 and 220 lie inside it.
    /// They would overlap if shown together, so the control gets all three.
    /// </summary>
    static SceneObject Search(ControlUIDuelMode duels) => new("Search",
        TextBox(out duels.nameSearch, "duel_name_hint", 330, ControlUIDuelMode.LongestName).At(-85, 138),
        Button("duel_search", duels.Search, width: 160, height: 56).Into(out duels.buttonSearch).At(170, 138),
        PageButton(duels.Back, back: true).Into(out duels.buttonBack).At(120, 138),
        PageButton(duels.Next).Into(out duels.buttonNext).At(220, 138),
        List(out duels.showFriendSearch, out duels.notHaveResult, Column, 320).At(0, Foot - 34),
        Text(out duels.numberSearchResult, "", TextStyle.Small, width: Column, height: 24).At(0, -244));

    static SceneObject Followed(ControlUIDuelMode duels) => new("Followed",
        Beside(Near, Image("star_full", 30), Text("duel_followed", TextStyle.Heading)).At(0, 138),
        List(out duels.showFriendFollower, out duels.notHaveFollower, Column, 320).At(0, Foot - 34));

    static SceneObject List(out ControlShowFriendList list, out Label nobody, float width, float height)
    {
        list = new();
        // The text is capped by the column: 420 wide in the lists of 500, and also in the score
        // list of 1020. The lambda carries the list's width into its rows, which are 460 or 980
        // wide.
        return Well(width, height,
            Text(out nobody, "", TextStyle.Body, width: Math.Min(width, Column) - 80, height: 100),
            Rows(out list.wrapInfo, width - 34, height - 12, RowHeight + 6, () => Hero(width - 40)).At(-6, 0)).With(list);
    }

    static SceneObject Hero(float width)
    {
        var row = new FriendInfoRow();
        // The card is measured from both edges, so portrait and name stay left and the buttons
        // right at either width. The two star buttons share the place at right - 38, one to follow
        // and one to stop, so only one of them should be visible.
        var (left, right) = (-width / 2, width / 2);
        var card = Card(width, RowHeight,
            Portrait(out row.iconHero, 66).At(left + 42, 0),
            Text(out row.nameHero, "", TextStyle.Caption.Sized(21), Left, 200, 28).At(left + 84, 13),
            Text(out row.levelHero, "", TextStyle.Small, Left, 130, 24).At(left + 84, -15),
            Text(out row.resultFight, "", TextStyle.Number.Sized(24), Right, 90, 30).At(right - 136, 0),
            Dot(out row.notiNew, on: false).At(left + 68, 22),
            IconButton("bin", row.HideOnClick, size: 52).Into(out row.buttonHide).At(right - 98, 0),
            IconButton("star_empty", row.OnClickSubcribe, size: 52).Into(out row.buttonSubcribe).At(right - 38, 0),
            IconButton("star_full", row.OnClickUnSubcribe, size: 52).Into(out row.buttonUnSubcribe).At(right - 38, 0));
        row.nameHero.Markup = false;
        return Tappable(card, row.OnClick).Into(out row.button).With(row);
    }
}
