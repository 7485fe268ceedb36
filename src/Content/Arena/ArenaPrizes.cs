using static Content.Kit;

namespace Content;

/// <summary>The prizes of a week in the arena.</summary>
static class ArenaPrizes
{
    const int Rows = 8;
    const float RowWidth = 560, RowHeight = 62;

    [Template("UI/LeaderboardPVP")]
    static SceneObject All()
    {
        var window = new ControlUILeaderBoardRewardPVP();
        var rows = Column(2, [.. Enumerable.Range(0, Rows).Select(_ => Prize(window))]);
        return Window(window, "arena_prizes", 640, 590, rows.At(0, -18));
    }

    static SceneObject Prize(ControlUILeaderBoardRewardPVP window)
    {
        var row = new ItemUIRewardPVP();
        window.listItemRewadPVP.Add(row);
        return Card(RowWidth, RowHeight,
            Text(out row.lbTop, "", TextStyle.Heading.Sized(21), Left, 330, 30).At(20 - RowWidth / 2, 0),
            Rewards.Small(out row.gridReward, 54).At(RowWidth / 2 - 38, 0)).With(row);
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
