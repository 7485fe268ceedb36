namespace Game;

/// <summary>For who tests the game: goes on where another player stands, to see what he sees.</summary>
public sealed partial class SaveCloudManager
{
    const string KeyOwnSave = "OwnSave";

    /// <param name="id">As boards and reports name him. The own save is put aside meanwhile.</param>
    [Command]
    public void RestorePlayer(string id)
    {
        if (!Hub.isTest) return;
        ServerManager.Instance.RestoreData(id, isNotice: true, (copy, _) =>
        {
            if (copy != null) Popups.OpenLossQuestion($"RestorePlayer: {UtilityGame.AsWritten(id)}", () => Visit(copy));
        });
    }

    /// <summary>Nothing that is done there may reach his account.</summary>
    void Visit(BackupData backup)
    {
        var copy = new SavedCopy(backup.dt);
        copy.Device.isLoggedGoogle = false;
        copy.Device.idGoogle = "";
        GoOnWith(copy, 0, Preferences.Text(KeyOwnSave, Packed()));
    }

    [Command]
    public void RestoreOwn()
    {
        if (Hub.isTest && Preferences.Text(KeyOwnSave) is { Length: > 0 } own) GoOnWith(new(own), 0);
    }
}
