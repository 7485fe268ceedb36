namespace LocalServer;

/// <summary>Carries out the orders of whoever runs the server. Some orders for real servers don't exist here.</summary>
sealed class AdminService : Service
{
    public static AdminBook Rules => Book<AdminBook>.Page;

    public override void Open(Server server)
    {
        server.On(Routes.Ban, form => Change(() => Rules.banned.Add(form["id"])));
        server.On(Routes.Unban, form => Change(() => Rules.banned.RemoveAll(id => id == form["id"])));
        server.On(Routes.LockServer, form => Change(() => Rules.isClosed = form["lock"] == $"{true}"));
        server.On(Routes.SetLock, form => Change(() => Rules.isLocked = form["lo"] == $"{true}"));
        server.On(Routes.SetVersion, form => Change(() => (Rules.currentVersion, Rules.forcedVersion) = (form.Number("cv"), form.Number("fv"))));
        server.On(Routes.SetArenaTime, form => Change(() => (Rules.weekStart, Rules.weekEnd) = (form["ts"], form["te"])));
        server.On(Routes.SetSession, form => Change(() => (Rules.weekStart, Rules.week) = (form["ti"], form.Number("ns"))));
        server.On(Routes.SetRewarded, form => Change(() => Rules.rewarded = form["rw"]));
        server.On(Routes.SetVersionText, form => Say(Rules.version = form["ve"]));
        server.On(Routes.SetVersionTextIos, form => Say(Rules.versionIos = form["ve"]));
        // Nothing to do, as boards are always computed when they are read.
        server.On(Routes.UpdateRankings, _ => new() { er = (int)ErrorCode.Server_Success });
        server.On(Routes.ResetDatabase, _ => Reset());
        // The same: settings are read whenever they are needed.
        server.On(Routes.ReloadConfig, _ => new());

        server.On(Routes.ArenaReward, _ => new() { rw = Rules.rewarded });
        server.On(Routes.ArenaVersion, _ => new() { ve = Rules.version });
        server.On(Routes.Version, _ => new() { cv = Rules.currentVersion, fv = Rules.forcedVersion });
        server.On(Routes.Lock, _ => new() { lo = Rules.isLocked });
    }

    static Answer Change(Action change)
    {
        change();
        return new();
    }

    static VersionData Say(string version) => new() { ve = version };

    /// <summary>Forgets all fighters and all orders. Copies of saves stay, as they belong to the players.</summary>
    static Answer Reset()
    {
        Book<ArenaBook>.Empty();
        Book<LadderBook>.Empty();
        Book<DuelBook>.Empty();
        Book<RankingBook>.Empty();
        Book<AdminBook>.Empty();
        return new();
    }
}
