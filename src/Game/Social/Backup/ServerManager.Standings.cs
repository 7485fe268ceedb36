namespace Game;

/// <summary>
/// What the heroes have reached on the ladder and in the arena. Where each computer has a server of its own, the save holds it, too:
/// it leaves with them, and comes back with them.
/// </summary>
public partial class ServerManager
{
    /// <summary>As the server has packed it. Saves of earlier versions have none.</summary>
    const string KeyStandings = "Standings";

    /// <summary>How the ids begin by which servers know the heroes of this save. Where nothing stands they come from the free edition.</summary>
    const string KeyEdition = "Edition";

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
    /// <param name="before">The ids that they had.</param>
    public void HandOver(string before)
    {
        foreach (var key in Preferences.Keys(DataCreatePlayer.KeyKnownToOthers)) Preferences.Set(key, "");
        ServerModuleLadder.ForgetGroup();
        if (TravelFolder.Now != "") Tell(new(Routes.HandOver, ("id", before), ("to", Hub.dataCreatePlayer!.GetHeroIds(DataCreatePlayer.Edition))));
    }

    /// <summary>The heroes were played in the other edition, where they had other ids.</summary>
    public void ChangeEdition()
    {
        if (Preferences.Text(KeyEdition) == DataCreatePlayer.Edition) return;
        HandOver(Hub.dataCreatePlayer!.GetHeroIds(Preferences.Text(KeyEdition)));
        NoteEdition();
    }

    static void NoteEdition()
    {
        if (DataCreatePlayer.Edition == "") Preferences.Delete(KeyEdition);
        else Preferences.Set(KeyEdition, DataCreatePlayer.Edition);
    }

    /// <summary>Other heroes have come, with the ids that they had. The server hears it once the disk has them.</summary>
    public void BringStandings()
    {
        if (TravelFolder.Now == "" || Preferences.Text(KeyStandings) is not { Length: > 0 } standings) return;
        var (device, edition) = (Hub.dataCreatePlayer!, Preferences.Text(KeyEdition));
        var player = edition + device.GetIdAccount();
        Outbox.Add(new(Routes.BringStandings,
            ("ac", player), ("id", device.GetHeroIds(edition)), ("dt", standings), ("to", device.GetHeroIds(DataCreatePlayer.Edition)))
        {
            standingOf = player,
        });
        NoteEdition();
        After(0, SendAgain);
    }
}
