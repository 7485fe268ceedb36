namespace Game;

/// <summary>The prizes of a week, by rank.</summary>
public sealed class ControlUILeaderBoardRewardPVP : AnimatorPanel
{
    public ItemUIRewardPVP itemReward = null!;
    public Grid grid = null!;
    public ScrollArea scroll = null!;

    /// <summary>One for each row of the prize table.</summary>
    readonly List<ItemUIRewardPVP> listItemRewadPVP = [];

    public void OnClickLeaderBoardRewardPVP()
    {
        var prizes = ObjectDataManager.Instance.managerPvpData.listPrizeRankWeekData;
        while (listItemRewadPVP.Count < prizes.Count) listItemRewadPVP.Add(SceneObject.Make(itemReward, grid.Object));
        foreach (var (row, prize) in listItemRewadPVP.Zip(prizes)) row.SetInfo(prize.minRank, prize.maxRank, prize.listPrizeResources);
        scroll.ToStart();
    }
}

/// <summary>The prize for a range of ranks.</summary>
public sealed class ItemUIRewardPVP : Component
{
    public Label lbTop = null!;
    public UIShowItemsData gridReward = null!;

    public void SetInfo(int minRank, int maxRank, List<Item> prizes)
    {
        var top = Localize.Text("top");
        lbTop.Text = minRank == maxRank ? $"{top} {minRank}" : $"{top} {minRank}-{UtilityGame.ConvertKMT(maxRank)}";
        gridReward.GenerateItems(new() { allItem = [.. prizes] });
    }
}

/// <summary>Tells the rank of the player's last week, and its prize, which he has got already.</summary>
public sealed class ControlUIPVPReward : AnimatorPanel
{
    const int LastRank = 10000, DaysAWeek = 7;

    public Label lbTitle = null!, lbDescription = null!, lbTime = null!, lbElo = null!;
    public UIShowItemsData gridReward = null!;

    /// <param name="weeks">How many weeks ago that week began.</param>
    /// <param name="week">The present week.</param>
    public void UpdateInfo(int rank, int weeks, ServerTime? week, int eloWeek, bool hasFought, List<Item> prizes)
    {
        var shown = rank > LastRank ? $"+{LastRank}" : $"{rank}";
        lbTitle.Text = UtilityGame.Format(UtilityGame.TopReward, shown);
        lbDescription.Text = UtilityGame.Format(hasFought ? UtilityGame.RewardDescription : Localize.Text("arena_looked_in"), shown);
        lbTime.Text = week != null && TimeText.TryRead(week.timeStart, out var now)
            ? Days(now.AddDays(-DaysAWeek * weeks), now.AddDays(-DaysAWeek * (weeks - 1))) : "";
        lbElo.Text = $"{eloWeek}";
        gridReward.GenerateItems(new() { allItem = [.. prizes] });
    }

    static string Days(DateTime start, DateTime end) => $"({Writing.Day(start, "d/M")} - {Writing.Day(end, "d/M")})";
}
