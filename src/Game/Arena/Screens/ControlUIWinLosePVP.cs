namespace Game;

/// <summary>The result of an arena fight: points, and the prize for a row of wins.</summary>
public sealed class ControlUIWinLosePVP : VersusResult
{
    public Label lbName = null!, lbLevel = null!, nameRebirth = null!;
    public Label lbOldElo = null!, lbRewardElo = null!, lbRewardEloLose = null!, lbCurrentElo = null!;
    public Label lbWinRating = null!, lbTotalBattle = null!, lbNumWinStreak = null!, lbRewardWinStreak = null!;

    /// <summary>What a lost bet has cost. Hidden when there was none.</summary>
    public SceneObject lostBet = null!;
    public Label lbLostGold = null!, lbLostSoul = null!;

    /// <summary>The row of wins with its prize; the other one is shown when the week pays no more.</summary>
    public SceneObject winStreakObj = null!, winStreakMaxNotice = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLosePVP)data;
        Show(result.IsWin);
        ShowHero(result.IsWin);
        ControlUIModeBase.UpdateRebirthData(nameRebirth, control.dataHero.lr);
        lbName.Text = result.Name;
        lbLevel.Text = $"{result.Level + 1}";
        lostBet.On = result.LostGold + result.LostSoul > 0;
        (lbLostGold.Text, lbLostSoul.Text) = ($"-{result.LostGold}", $"-{result.LostSoul}");
        lbOldElo.Text = $"{result.OldElo}";
        (lbRewardElo.Text, lbRewardEloLose.Text) = ($"+{result.RewardElo}", $"-{result.RewardElo}");
        lbCurrentElo.Text = $"{result.Elo}";
        lbWinRating.Text = NumberText.Percent(result.WinRating, "0.0");
        lbTotalBattle.Text = $"{result.TotalBattle}";
        lbNumWinStreak.Text = $"{result.WinStreak}";
        lbRewardWinStreak.Text = $"+{result.StreakReward}";
        var isOver = result.StreakReward == 0;
        winStreakObj.On = result.IsWin && !isOver;
        winStreakMaxNotice.On = isOver;
    }
}
