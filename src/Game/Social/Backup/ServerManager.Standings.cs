namespace Game;

/// <summary>
/// What the heroes have reached on the ladder and in the arena. Where each computer has a server of its own, the save holds it, too:
/// it leaves with them, and comes back with them.
/// </summary>
public partial class ServerManager
{
    /// <summary>As the server has packed it. Saves of earlier versions have none.</summary>
    const string KeyStandings = "Standings";

    /// <summary>Notes it in the save, which will be packed. While the server hasn't heard of new heroes yet, the save knows better.</summary>
    public void NoteStandings(Action then)
    {
        var heroes = Hub.dataCreatePlayer;
        if (TravelFolder.Now == "" || Outbox.letters.Exists(static letter => letter.path == Routes.BringStandings.Path || letter.path == Routes.HandOver.Path)) then();
        else Ask(Routes.Standings, (code, answer) =>
        {
            // Others may have come since the question.
            if (code == Answer.Good && heroes == Hub.dataCreatePlayer) Preferences.Set(KeyStandings, answer!.dt);
            then();
        }, Account);
    }

    /// <summary>The heroes have another owner, so they have other ids. What they have reached stays theirs.</summary>
    public void HandOver(List<string> before, List<string> now)
    {
        foreach (var key in Preferences.Keys(DataCreatePlayer.KeyKnownToOthers)) Preferences.Set(key, "");
        ServerModuleLadder.ForgetGroup();
        if (TravelFolder.Now != "") Tell(new(Routes.HandOver, ("id", string.Join(' ', before)), ("to", string.Join(' ', now))));
    }

    /// <summary>Other heroes have come. The server hears it once the disk has them.</summary>
    public void BringStandings()
    {
        if (TravelFolder.Now == "" || Preferences.Text(KeyStandings) is not { Length: > 0 } standings) return;
        var player = Hub.dataCreatePlayer!;
        var heroes = string.Join(' ', player.listPlayerCreated.Select(slot => player.GetHeroId(slot.indexCreate)));
        Outbox.Add(new(Routes.BringStandings, Account, ("id", heroes), ("dt", standings)) { standingOf = Account.Item2 });
        After(0, SendAgain);
    }
}
