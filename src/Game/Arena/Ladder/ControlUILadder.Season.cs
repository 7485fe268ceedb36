namespace Game;

/// <summary>The seasons of the ladder, and the prize of the last one.</summary>
public sealed partial class ControlUILadder
{
    /// <summary>How long until the season ends, or until it begins: one of them is shown.</summary>
    public Label timeToEnd = null!, timeToStart = null!;
    public SceneObject untilEnd = null!, untilStart = null!;

    int currentSession;

    /// <summary>The window was opened before the season has begun.</summary>
    bool waits;

    DateTime start, end;

    /// <summary>The season's first day by the server's clock. `start` may lie a moment before it.</summary>
    DateTime firstDay;

    /// <summary>News to show when the window is ready: the last season's prize, and that a fight was broken off and lost.</summary>
    PlayerRewardLadder? news;
    bool isFightLeft;

    /// <summary>Seconds until the season ends, or begins.</summary>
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

    /// <summary>Tells the server of a fight that was broken off, before it is asked for the turns that are left.</summary>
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

    /// <summary>False when the times can't be read.</summary>
    bool TakeTimes(TimeAndSesionLadder times)
    {
        if (!TimeText.TryRead(times.ti, out var now)
            || !TimeText.TryRead(times.ts, out var from)
            || !TimeText.TryRead(times.te, out var to)) return false;
        (currentSession, firstDay, start, end) = (times.ss, from, Today.Now + (from - now), Today.Now + (to - now));
        return true;
    }

    void StartNewSeason(Func<bool> staysHere)
    {
        ServerModuleLadder.ForgetGroup();
        Server.ModuleLadder.GetRewardedLadder(Hero.GetPVPId(), (code, text) =>
        {
            // A second press may have brought it. Whoever has left the hall has it, too: in the next season the server doesn't tell it again.
            var isNew = this.IsAlive() && Hero.lastSeasonLadder != currentSession;
            if (isNew && code == Answer.Good && Records.TryRead<PlayerRewardLadder>(text, out var reward))
            {
                if (LadderSeason.Take(reward, currentSession)) news = reward;
            }
            else if (isNew && code is (int)ErrorCode.Normal_Error or (int)ErrorCode.Server_User_Not_Exist) LadderSeason.Begin(currentSession);
            if (staysHere()) AskForGroup(staysHere);
            else Server.StopWaiting();
        });
    }

    void ShowNews()
    {
        if (isFightLeft) PopupManager.Instance.OpenNotification(Localize.Text("ladder_fight_left"));
        isFightLeft = false;
        if (news is not { } reward) return;
        news = null;
        Menu.controlUiLadderReward?.OpenOver(window => window.UpdateInfo(reward, currentSession, firstDay));
    }

    void ShowTimes()
    {
        waits = cooldownTimeStart > 0;
        (untilEnd.On, untilStart.On) = (!waits, waits);
        allBeaten.On = !waits && group!.ldtu.Count > 0 && group.ldtu.TrueForAll(IsBeaten);
        fightButton.Object.On = !waits && !allBeaten.On;
        Tick();
    }

    /// <summary>Runs each second, as the season may end or begin while the window is open.</summary>
    void Tick()
    {
        if (!IsOpened || group == null) return;
        if (waits && cooldownTimeStart > 0) timeToStart.Text = TimeText.Left(TimeSpan.FromSeconds(cooldownTimeStart));
        else if (waits) Leave(Localize.Text("new_season_started"));
        else if (cooldownTimeEnd > 0) timeToEnd.Text = TimeText.Left(TimeSpan.FromSeconds(cooldownTimeEnd));
        else Leave(Localize.Text("season_has_ended"));
    }

    /// <summary>Says why, and closes the ladder.</summary>
    void Leave(string why)
    {
        Server.StopWaiting(() => PopupManager.Instance.OpenNotification(why));
        group = null;
        // Closes the sale of turns, as they would be worth nothing.
        PopupManager.Instance.popupBuyTurn?.Close();
        OpenMain();
        Navigator.CloseToNonePopup();
        ShowNews();
    }
}
