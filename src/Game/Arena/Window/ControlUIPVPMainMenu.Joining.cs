using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Opens the arena, and pays the prize of the last week.</summary>
public sealed partial class ControlUIPVPMainMenu
{
    /// <summary>Shows the last week's prize, once the window is open.</summary>
    Action? prize;

    /// <summary>Opens the arena, from the menu or after a fight.</summary>
    public void CalculatorPanelPvpMainMenu() =>
        JoinHandshake.Try(ModeManager.Instance.RequireLevelToUnlockPVP, CalculatorPanelPvpMainMenu, GoOn);

    void GoOn()
    {
        var staysHere = Navigator.StaysHere();
        if (Server is { cooldownTime: < 1, isMaintain: false }) Server.GetTimeArena();
        Server.GetSessionInPVP(week =>
        {
            if (week > 0 && staysHere()) CheckSession(week, staysHere);
            else Server.StopWaiting();
        });
    }

    /// <summary>A new week begins only when the last one was paid. Without an answer from the server the next visit tries again.</summary>
    void CheckSession(int week, Func<bool> staysHere)
    {
        var last = Hero.sessionPVP;
        if (last == 0) last = Preferences.Whole(UtilityGame.Session + Hub.selectedSlotId);
        if (last > 0 && last < week && last != Preferences.Whole(UtilityGame.PaidWeek + Hub.selectedSlotId))
        {
            Server.GetLastRank(Hero.GetPVPId(), (code, rank) =>
            {
                // A second press may have brought it. Whoever has left the hall has it, too.
                if (code == Answer.Good && this.IsAlive() && Hero.sessionPVP != week) UpdateRewardPVP(rank + 1, last, week);
                UpdateLeaderBoard(staysHere);
            });
            return;
        }
        if (last != week) Hub.ResetDataSessionPVP(week);
        UpdateLeaderBoard(staysHere);
    }

    /// <summary>Pays the prize and begins the new week in one save.</summary>
    /// <param name="rank">Counts from 1.</param>
    /// <param name="last">The week of the prize: the last one in which the player was here.</param>
    void UpdateRewardPVP(int rank, int last, int week)
    {
        var (elo, hasFought, items) = (Hero.EloWeek, Hero.BattleCount > 0, Rules.PrizeOf(rank)?.listPrizeResources ?? []);
        if (items.Count == 0) Hub.ResetDataSessionPVP(week);
        else if (Gift.Take(Gift.Of(items), ItemSources.PVPSeasonReward, $"{rank}", () => Hub.ResetDataSessionPVP(week)))
            prize = () =>
            {
                Menu.controlUIPvpReward?.OpenOver(window => window.UpdateInfo(rank, week - last, Server.serverTime, elo, hasFought, items));
            };
        else return;
        GameCounter.Instance.TrySaveBestPVPRank(rank);
    }

    void UpdateLeaderBoard(Func<bool> staysHere) => Server.GetLeaderBoard(Hero.GetPVPId(), board => Server.StopWaiting(() =>
    {
        if (board == null || !staysHere()) return;
        controlLeaderBoard.UpdateDataTopUsers(board);
        controlLeaderBoard.UpdateUITopUser();
        ShowOnly(TypePVPPopup.Leaderboard);
        Navigator.OpenPopupAndCloseParent(PVPMainMenu);
        var shown = prize;
        prize = null;
        shown?.Invoke();
    }));
}
