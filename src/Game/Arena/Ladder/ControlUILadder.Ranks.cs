namespace Game;

/// <summary>Shows the hero's rank and his way to the next one.</summary>
public sealed partial class ControlUILadder
{
    const int SomeWins = 10, ManyWins = 40;

    public RankLamps ranks = null!;
    public Label myRank = null!, nextRank = null!, winsToNext = null!;
    public Bar progressRankup = null!;

    /// <summary>The hero's power, to hold against that of his opponents.</summary>
    public Label myBattlePoint = null!;

    /// <summary>A rank that this season's wins have earned is lit at once. The hero gets it when the season ends.</summary>
    void FillProgress()
    {
        var standing = group!.pdt;
        var (reached, wins) = Ranks.Climb(standing.rk, standing.wi);
        ranks.Begin(0);
        ranks.Show(Ranks.Way(standing.rk, standing.wi), MyRank);
        var needed = Ranks.WinsAfter(reached);
        myRank.Text = Ranks.GetLadderRankByRank(reached).rankName;
        nextRank.Text = needed == null ? "" : Ranks.GetLadderRankByRank(reached + 1).rankName;
        winsToNext.Text = needed == null ? $"{group.ldid.Count}" : $"{wins}/{needed}";
        myBattlePoint.Text = $"{Localize.Text("your_power")} :sword: [FFFFFF]{UtilityGame.ConvertKMT(Hub.GetBattlePoint())}[-]";
        progressRankup.Value = needed is { } all ? (float)wins / all : 1;
        ((Picture)progressRankup.Fill!).Sprite = standing.wi < SomeWins ? "fill_grey" : standing.wi < ManyWins ? "fill_blue" : "fill_gold";
    }
}
