namespace Game;

/// <summary>A line of the arena's board.</summary>
public sealed class ControlUIItemLeaderboardPVP : Component
{
    const int LastRank = 10000;

    public Label lbRank = null!, lbName = null!, lbLevel = null!, lbElo = null!, lbTotalBattle = null!, lbWinRating = null!;

    /// <summary>Only the first three have it.</summary>
    public Label? nameRebirth;

    /// <summary>The others have this instead of a hero.</summary>
    public TesterNote? note;

    DataPlayerInGamePlay? dataPlayerInGamePlay;
    BaseUserLeaderBoard user = new();

    public void UpdateUIInfo(BaseUserLeaderBoard user, DataPlayerInGamePlay? hero)
    {
        (dataPlayerInGamePlay, this.user) = (hero, user);
        note?.Know(user.na, user.id);
        lbRank.Text = user.rk < 0 ? "" : user.rk > LastRank ? $"{LastRank}+" : $"{user.rk + 1}";
        lbName.Text = Names.Plain(user.na);
        lbLevel.Text = $"{user.lv + 1}";
        lbElo.Text = $"{user.el}";
        lbTotalBattle.Text = $"{user.bc}";
        lbWinRating.Text = NumberText.WonShare(user.wr, user.bc);
        if (nameRebirth != null) ControlUIModeBase.UpdateRebirthData(nameRebirth, hero?.lr ?? 0);
    }

    /// <summary>Shows how the hero is built. He can't be fought from here.</summary>
    public void OnClick()
    {
        TesterNote.Tell(user.na, user.id);
        if (dataPlayerInGamePlay is { } hero)
            this.PostEvent(EventID.ShowFightData, new ViewFightData(hero, null) { isCanFight = false, isKeepParent = true });
    }
}
