using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The way in: who may fight, and what the last week has brought.</summary>
public sealed partial class ControlUIPVPMainMenu
{
    /// <summary>The prize of the last week, until the window is there.</summary>
    Action? prize;

    public void CalculatorPanelPvpMainMenuCloseAllPopup()
    {
        Navigator.CloseToNonePopup();
        CalculatorPanelPvpMainMenu();
    }

    public void CalculatorPanelPvpMainMenu()
    {
        var required = ModeManager.Instance.RequireLevelToUnlockPVP;
        if (!Hub.HeroLv.IsUnlockRequiredLevel(required - 1))
            Popups.OpenNotification(UtilityGame.Format(UtilityGame.TryPlayPVPMode, required));
        else if (Hub.NotLogged())
            Popups.OpenNotification(UtilityGame.LoginGoogle, actionClose: () => Navigator.OpenPopupAndKeepParent(Login));
        else if (!Hub.IsCorrectAccount()) Popups.OpenNotification(UtilityGame.OtherAccount);
        else
        {
            Popups.OpenWaiting(UtilityGame.Waiting);
            Server.CheckValidJoinPVP(Hero.GetPVPId(), Hero.namePVP, Enter);
        }
    }

    void Enter(int answer)
    {
        var code = (ErrorCode)answer;
        if (code == ErrorCode.Change_Name || code != ErrorCode.Disconnect && Hero.namePVP == "")
            Popups.CloseWaiting(() => Navigator.OpenPopupAndCloseParent(InputNamePVP));
        else if (code == ErrorCode.Success) GoOn();
        else
            Refuse(code switch
            {
                ErrorCode.Version_Old => UtilityGame.UpdateVersion,
                ErrorCode.Maintain => UtilityGame.ServerMaintain,
                _ => UtilityGame.DisconnectServer,
            });
    }

    static void Refuse(string why) => Popups.CloseWaiting(() => Popups.OpenNotification(why));

    void GoOn()
    {
        if (!Hero.IsNamePVPEqualNamePlayer())
        {
            Hero.Name = Hero.namePVP;
            Hub.GetDataCreatePlayerInfo(Hub.selectedSlotId)?.Name = Hero.namePVP;
            Hub.SaveDataToLocal();
        }
        if (Server is { cooldownTime: < 1, isMaintain: false }) Server.GetTimeArena();
        Server.GetSessionInPVP(CheckSession);
    }

    /// <summary>A new week begins when the last one has been paid. Where the server can't tell the rank, the next visit asks again.</summary>
    void CheckSession(int week)
    {
        Popups.OpenWaiting(UtilityGame.Waiting);
        var last = Hero.sessionPVP;
        if (last == 0) last = Preferences.Whole(UtilityGame.Session + Hub.selectedSlotId);
        if (last == week) UpdateLeaderBoard();
        else if (last == 0 || last > week)
        {
            Hub.ResetDataSessionPVP(week);
            UpdateLeaderBoard();
        }
        else
            Server.GetLastRank(Hero.GetPVPId(), (code, rank) =>
            {
                if (code == Answer.Good) UpdateRewardPVP(rank + 1, week);
                Popups.OpenWaiting(UtilityGame.Waiting);
                UpdateLeaderBoard();
            });
    }

    /// <summary>The prize and the new week are saved together: a killed game has both, or neither.</summary>
    /// <param name="rank">Counts from 1.</param>
    void UpdateRewardPVP(int rank, int week)
    {
        var (elo, items) = (Hero.EloWeek, Rules.PrizeOf(rank)?.listPrizeResources ?? []);
        if (items.Count == 0) Hub.ResetDataSessionPVP(week);
        else if (Gift.Take(Gift.Of(items), ItemSources.PVPSeasonReward, $"{rank}", () => Hub.ResetDataSessionPVP(week)))
            prize = () =>
            {
                SceneMainMenu.Instance.controlsUI.controlPVPReward?.UpdateInfo(rank, Server.serverTime, elo, items);
                Navigator.OpenPopupAndKeepParent(RewardPVP);
            };
        else return;
        GameCounter.Instance.TrySaveBestPVPRank(rank);
    }

    public void UpdateLeaderBoard() => Server.GetLeaderBoard(Hero.GetPVPId(), (_, board) => Popups.CloseWaiting(() =>
    {
        controlLeaderBoard.UpdateDataTopUsers(board);
        controlLeaderBoard.UpdateUITopUser();
        ShowOnly(TypePVPPopup.Leaderboard);
        Navigator.OpenPopupAndCloseParent(PVPMainMenu);
        var shown = prize;
        prize = null;
        shown?.Invoke();
    }));
}
