/*
 * Builds three templates for the arena's weekly prizes: a window with a scrolling list, one row of
 * that list, and the feast that hands over a prize. All loads the row through Assets by the path
 * that stands in Prize's Template attribute, and gives it to the control together with the grid
 * that lays the rows out.
 */
using static Content.Kit;

namespace Content;

/// <summary>The prizes of a week in the arena.</summary>
static class ArenaPrizes
{
    const float RowWidth = 560, RowHeight = 62, Gap = 2;

    [Template("UI/LeaderboardPVP")]
    static SceneObject All()
    {
        // Room for eight whole rows: 8 * 64 + 2 = 514. The 2 are the margin of Gap / 2 = 1 above
        // and below, set once Scroll has filled window.scroll.
        const float height = 8 * (RowHeight + Gap) + Gap;
        var window = new ControlUILeaderBoardRewardPVP
        {
            itemReward = Assets.Get<ItemUIRewardPVP>("UI/Items/ArenaPrize")!,
            grid = new Grid { PerLine = 1, CellHeight = RowHeight + Gap, EndsWithCells = true },
        };
        var rows = Scroll(out window.scroll, RowWidth + 56, height, sideways: false, new SceneObject("Rows").With(window.grid));
        window.scroll.Margin = Gap / 2;
        return Window(window, "arena_prizes", 640, 590, rows.At(0, -18));
    }

    /// <summary>
    /// This path is repeated in All, where Assets.Get looks it up. Change both together, or the
    /// list has no row to build from.
    /// </summary>
    [Template("UI/Items/ArenaPrize")]
    static SceneObject Prize()
    {
        var row = new ItemUIRewardPVP();
        var card = Card(RowWidth, RowHeight,
            Text(out row.lbTop, "", TextStyle.Heading.Sized(21), Left, 330, 30).At(20 - RowWidth / 2, 0),
            Rewards.Small(out row.gridReward, 54).At(RowWidth / 2 - 38, 0));
        return Arriving(card).With(row);
    }

    [Template("UI/RewardPVP")]
    static SceneObject OfTheWeek()
    {
        var window = new ControlUIPVPReward();
        return Feast(window, 0, ChestCrest(), Ribbon(out window.lbTitle, width: 390),
            BigButton("ok", "", window.Close, width: 256, height: 78),
            Text(out window.lbDescription, "", TextStyle.Body.Sized(22), width: 640, height: 34).At(0, 106),
            Rewards.Icons(out window.gridReward, 640).At(0, 4),
            Beside(Near,
                Text("arena_last_week", TextStyle.Small.Sized(20)),
                Text(out window.lbTime, "", TextStyle.Body),
                Text("arena_points", TextStyle.Small.Sized(20)),
                Text(out window.lbElo, "", TextStyle.Number)).At(0, -128));
    }
}
