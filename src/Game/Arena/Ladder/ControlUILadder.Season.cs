namespace Game;

/// <summary>The seasons, and what each has brought.</summary>
public sealed partial class ControlUILadder
{
    /// <summary>Until the season ends, or while it is still to come, until it begins: one of them is shown.</summary>
    public Label timeToEnd = null!, timeToStart = null!;
    public SceneObject untilEnd = null!, untilStart = null!;

    int currentSession;

    /// <summary>The season was still to come when the window opened.</summary>
    bool waits;

    DateTime start, end;

    /// <summary>Wait to be shown: what the last season has brought, and that a fight without an end counts as lost.</summary>
    PlayerRewardLadder? news;
    bool isFightLeft;

    /// <summary>In seconds; below 1 when it has come.</summary>
    int cooldownTimeEnd => (int)(end - Today.Now).TotalSeconds;
    int cooldownTimeStart => (int)(start - Today.Now).TotalSeconds;

    string StartsIn => $"{Localize.Text("new_season_start_in")} {TimeText.Left(TimeSpan.FromSeconds(cooldownTimeStart))}";

    bool SeasonRuns => cooldownTimeStart < 1 && cooldownTimeEnd > 0;

    void StartPlayMode()
    {
        var staysHere = Navigator.StaysHere();
        Server.ModuleLadder.GetTimeEndLadder((code, times) =>
        {
            if (!staysHere()) Server.StopWaiting();
            else if (times == null || !TakeTimes(times)) Leave(UtilityGame.DisconnectServer);
            else if (Hero.ladderFight != 0) Settle(staysHere);
            else if (SeasonRuns && Hero.lastSeasonLadder != currentSession) StartNewSeason(staysHere);
            else AskForGroup(staysHere);
        });
    }

    /// <summary>A fight that was left without an end is lost. The server hears so before it tells the turns.</summary>
    void Settle(Func<bool> staysHere)
    {
        var season = Hero.ladderFight;
        Hero.ladderFight = 0;
        ServerModuleLadder.ForgetGroup();
        Server.ModuleLadder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = Hero.GetPVPId(), ss = season }), _ =>
        {
            isFightLeft = season == currentSession;
            if (staysHere()) StartPlayMode();
            else Server.StopWaiting();
        });
    }

    /// <summary>False when they can't be read.</summary>
    bool TakeTimes(TimeAndSesionLadder times)
    {
        if (!TimeText.TryRead(times.ti, out var now)
            || !TimeText.TryRead(times.ts, out var from)
            || !TimeText.TryRead(times.te, out var to)) return false;
        (currentSession, start, end) = (times.ss, Today.Now + (from - now), Today.Now + (to - now));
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
            if (code == Answer.Good && Records.TryRead<PlayerRewardLadder>(text, out var reward))
            {
                if (LadderSeason.Take(reward, currentSession)) news = reward;
            }
            else if (code is (int)ErrorCode.Normal_Error or (int)ErrorCode.Server_User_Not_Exist) LadderSeason.Begin(currentSession);
            AskForGroup(staysHere);
        });
    }

    void ShowNews()
    {
        if (isFightLeft) PopupManager.Instance.OpenNotification(Localize.Text("ladder_fight_left"));
        isFightLeft = false;
        if (news is not { } reward) return;
        news = null;
        Menu.controlLadderReward?.OpenOver(window => window.UpdateInfo(reward, currentSession, start));
    }

    void ShowTimes()
    {
        waits = cooldownTimeStart > 0;
        (untilEnd.On, untilStart.On, fightButton.Object.On) = (!waits, waits, !waits);
        Tick();
    }

    /// <summary>Once a second. The season may end, or begin, while the player looks on.</summary>
    void Tick()
    {
        if (!IsOpened || group == null) return;
        if (waits && cooldownTimeStart > 0) timeToStart.Text = TimeText.Left(TimeSpan.FromSeconds(cooldownTimeStart));
        else if (waits) Leave(Localize.Text("new_season_started"));
        else if (cooldownTimeEnd > 0) timeToEnd.Text = TimeText.Left(TimeSpan.FromSeconds(cooldownTimeEnd));
        else Leave(Localize.Text("season_has_ended"));
    }

    /// <summary>Nothing can be done here now.</summary>
    void Leave(string why)
    {
        Server.StopWaiting(() => PopupManager.Instance.OpenNotification(why));
        group = null;
        // Turns of a season that is over are worth nothing.
        PopupManager.Instance.popupBuyTurn?.Close();
        OpenMain();
        Navigator.CloseToNonePopup();
        ShowNews();
    }
}
