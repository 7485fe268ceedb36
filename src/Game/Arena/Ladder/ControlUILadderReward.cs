namespace Game;

/// <summary>Tells the prize of a season.</summary>
public sealed class ControlUILadderReward : AnimatorPanel
{
    const int DaysAWeek = 7, SeasonsAWeek = 3, DaysASeason = 2;

    public Picture oldRank = null!, newRank = null!;
    /// <summary>Shown to whoever has climbed.</summary>
    public SceneObject climbedFrom = null!;
    public Label lbOldRank = null!, lbNewRank = null!, lbTime = null!, lbTotalWin = null!, lbReward = null!;

    static DataRankLadder Ranks => ObjectDataManager.Instance.rankladderData;

    /// <param name="timeStart">The start of the present season.</param>
    public void UpdateInfo(PlayerRewardLadder reward, int currentSession, DateTime timeStart)
    {
        (lbOldRank.Text, lbNewRank.Text) = (Ranks.GetLadderRankByRank(reward.lrr).rankName, Ranks.GetLadderRankByRank(reward.cr).rankName);
        (oldRank.Sprite, newRank.Sprite) = (SpriteOf(reward.lrr), SpriteOf(reward.cr));
        climbedFrom.On = reward.lrr != reward.cr;
        lbTotalWin.Text = $"{reward.lw}";
        lbReward.Text = $"+{reward.lp}";
        lbTime.Text = Days(reward.lsr, currentSession, timeStart);
    }

    public static string SpriteOf(int rank) => $"rank_{Math.Clamp(rank, 0, Ranks.listRankLadder.Count - 1)}";

    /// <summary>The first and the last day of a season. Seasons begin on Mondays, Wednesdays and Fridays.</summary>
    public static string Days(int season, int currentSession, DateTime timeStart)
    {
        var monday = timeStart.AddDays(-FirstDay(currentSession));
        return $"({Day(FirstDay(season))} - {Day(FirstDay(season + 1) - 1)})";

        string Day(int day) => Writing.Day(monday.AddDays(day), "dd/MM");
    }

    static int FirstDay(int season) => season / SeasonsAWeek * DaysAWeek + season % SeasonsAWeek * DaysASeason;
}
