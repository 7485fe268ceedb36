namespace LocalServer;

/// <summary>Keeps names unique.</summary>
sealed class NameService : Service
{
    public override void Open(Server server)
    {
        server.On(Routes.RandomName, _ => new() { na = StrangersName() });
        server.On(Routes.CheckName, form => new() { er = CodeFor("", "", form["na"]) });
        server.On(Routes.TakeName, form => new() { er = CodeFor(form["id"], form["ac"], form["na"]) });
        server.On(Routes.Join, form => new()
        {
            er = MayJoin(form), iad = Config.Instance is { AdminPassword: not "" }, ban = AdminService.Rules.banned.Contains(form["id"]),
        });
        server.On(Routes.Farewell, form => Forget(form["id"]));
    }

    /// <summary>Forgets a deleted hero. His results on the boards stay.</summary>
    static Answer Forget(string id)
    {
        Book<LadderBook>.Page.players.RemoveAll(player => player.hero.id == id);
        Book<ArenaBook>.Page.players.RemoveAll(player => player.id == id);
        Book<DuelBook>.Page.scores.RemoveAll(score => score.id_1 == id || score.id_2 == id);
        return new();
    }

    /// <summary>A made-up name. Those of the league are left out, as these are always the same people.</summary>
    public static string StrangersName()
    {
        var names = ObjectDataManager.Instance.allnameData.allName;
        return $"{Dice.Pick(names.firstName)} {Dice.Pick(names.lastName)}";
    }

    static int MayJoin(Form form) =>
        AdminService.Rules.isClosed ? (int)ErrorCode.Maintain
        : AdminService.Rules.banned.Contains(form["id"]) ? (int)ErrorCode.Normal_Error
        : CodeFor(form["id"], form["ac"], form["na"]);

    static int CodeFor(string id, string account, string name) =>
        UtilityGame.IsNameValid(name) && !IsTaken(id, account, name) ? Answer.Good : (int)ErrorCode.Change_Name;

    /// <summary>Taken by another player. Heroes of one player may share a name; their ids begin with his.</summary>
    static bool IsTaken(string id, string account, string name) =>
        People.Names.Contains(name, StringComparer.OrdinalIgnoreCase)
        || Book<LadderBook>.Page.players.Exists(player => player.hero.id != id && Same(player.hero.n, name)
            && (account == "" || !player.hero.id.StartsWith(account, StringComparison.Ordinal)));

    static bool Same(string a, string b) => a.Equals(b, StringComparison.OrdinalIgnoreCase);
}
