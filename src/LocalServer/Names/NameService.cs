namespace LocalServer;

/// <summary>Nobody is called like somebody else.</summary>
sealed class NameService : Service
{
    public override void Open(Server server)
    {
        server.On(Routes.RandomName, _ => new() { na = StrangersName() });
        server.On(Routes.CheckName, form => new() { er = CodeFor("", form["na"]) });
        server.On(Routes.TakeName, form => new() { er = CodeFor(form["id"], form["na"]) });
        server.On(Routes.Join, form => new() { er = MayJoin(form["id"], form["na"]), iad = Config.Instance is { AdminPassword: not "" } });
    }

    /// <summary>Nobody's of the league: those are the same people everywhere.</summary>
    public static string StrangersName()
    {
        var names = ObjectDataManager.Instance.allnameData.allName;
        return $"{Dice.Pick(names.firstName)} {Dice.Pick(names.lastName)}";
    }

    static int MayJoin(string id, string name) =>
        AdminService.Rules.isClosed ? (int)ErrorCode.Maintain
        : AdminService.Rules.banned.Contains(id) ? (int)ErrorCode.Normal_Error
        : CodeFor(id, name);

    static int CodeFor(string id, string name) =>
        UtilityGame.IsNameValid(name) && !IsTaken(id, name) ? Answer.Good : (int)ErrorCode.Change_Name;

    static bool IsTaken(string id, string name) =>
        People.Names.Contains(name, StringComparer.OrdinalIgnoreCase)
        || Book<LadderBook>.Page.players.Exists(player => player.hero.id != id && Same(player.hero.n, name));

    static bool Same(string a, string b) => a.Equals(b, StringComparison.OrdinalIgnoreCase);
}
