using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The seasons, and what each has brought.</summary>
public sealed partial class ControlUILadder
{
    int currentSession;

    /// <summary>By this machine's calendar.</summary>
    DateTime start, end;

    /// <summary>Waits to be shown.</summary>
    PlayerRewardLadder? news;

    /// <summary>In seconds; below 1 when it has come.</summary>
    int cooldownTimeEnd => (int)(end - Clock.Utc).TotalSeconds;
    int cooldownTimeStart => (int)(start - Clock.Utc).TotalSeconds;

    string StartsIn => $"{Localize.GetLocalizedString("new_season_start_in")} {getHoursString(cooldownTimeStart)}";

    bool SeasonRuns => cooldownTimeStart < 1 && cooldownTimeEnd > 0;

    void StartPlayMode()
    {
        var staysHere = Navigator.StaysHere();
        Server.ModuleLadder.GetTimeEndLadder((code, times) =>
        {
            if (!staysHere()) Server.StopWaiting();
            else if (times == null || !TakeTimes(times)) Leave(UtilityGame.DisconnectServer);
            else if (SeasonRuns && Hero.lastSeasonLadder != currentSession) StartNewSeason(staysHere);
            else AskForGroup(staysHere);
        });
    }

    /// <summary>False when they can't be read.</summary>
    bool TakeTimes(TimeAndSesionLadder times)
    {
        if (!UtilityGame.TryReadTime(times.ti, out var now)
            || !UtilityGame.TryReadTime(times.ts, out var from)
            || !UtilityGame.TryReadTime(times.te, out var to)) return false;
        (currentSession, start, end) = (times.ss, Clock.Utc + (from - now), Clock.Utc + (to - now));
        return true;
    }

    void StartNewSeason(Func<bool> staysHere)
    {
        ServerModuleLadder.ForgetGroup();
        Server.ModuleLadder.GetRewardedLadder(Hero.GetPVPId(), (code, text) =>
        {
            if (!staysHere())
            {
                Server.StopWaiting();
                return;
            }
            if (code == Answer.Good && Records.TryRead<PlayerRewardLadder>(text, out var reward)) Take(reward);
            else if (code is (int)ErrorCode.Normal_Error or (int)ErrorCode.Server_User_Not_Exist) BeginSeason();
            AskForGroup(staysHere);
        });
    }

    /// <summary>Points and mark are saved together: the server would tell it again.</summary>
    void Take(PlayerRewardLadder reward)
    {
        using (SaveGuard.Hold())
        {
            if (!ResourcesUtil.Instance.AddResource(TypeResources.Resources, (int)TypeResourcesValue.LadderPoint, reward.lp,
                ItemSources.LadderSeasonReward, $"{reward.cr}", isSave: true, isBuy: false)) return;
            Hero.numTurnBattleLadderBuyOnSeason = 0;
            BeginSeason();
        }
        news = reward;
    }

    void BeginSeason()
    {
        ServerModuleLadder.ForgetStrangers();
        Hero.countDataBuyShopLadder = [];
        Hero.lastSeasonLadder = currentSession;
        Hub.SaveDataPlayer();
    }

    void ShowNews()
    {
        if (news is not { } reward) return;
        news = null;
        Menu.controlLadderReward?.UpdateInfo(reward, currentSession, start);
        Navigator.OpenPopupAndKeepParent(LadderReward);
    }

    /// <summary>Once a second. The season may end, or begin, while the player looks on.</summary>
    void Tick()
    {
        if (!IsOpened || group == null) return;
        if (SeasonRuns) timeToEnd.Text = getHoursString(cooldownTimeEnd);
        else Leave(cooldownTimeStart > 0 ? StartsIn : UtilityGame.SeasonHasEnded);
    }

    /// <summary>Short: the two largest parts of it.</summary>
    public static string getHoursString(int totalSecond)
    {
        var time = TimeSpan.FromSeconds(totalSecond);
        return time.Days > 0 ? $"{time.Days}d {time.Hours}h"
            : time.Hours > 0 ? $"{time.Hours}h {time.Minutes}m"
            : $"{time.Minutes}m {time.Seconds}s";
    }

    /// <summary>Nothing can be done here now.</summary>
    void Leave(string why)
    {
        Server.StopWaiting(() => PopupManager.Instance.OpenNotification(why));
        group = null;
        OpenMain();
        Navigator.CloseToNonePopup();
        ShowNews();
    }
}
