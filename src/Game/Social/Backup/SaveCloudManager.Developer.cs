namespace Game;

/// <summary>Lets testers play on from another player's copy, to see what he sees.</summary>
public sealed partial class SaveCloudManager
{
    public const string KeyOwnSave = "OwnSave";

    /// <summary>Needs the two numbers of his profile, which he has told. The tester's own save is put aside.</summary>
    [TesterCommand("goes on with a player's copy, by the two numbers of his profile; the tester's own save is kept")]
    public void RestorePlayer(string id, string secret)
    {
        var seal = new CopySeal(id, secret);
        ServerManager.Instance.RestoreData(seal.Place, (code, copy) =>
        {
            if (copy == null) ServerManager.Instance.GetErrorCode(code);
            else Popups.OpenLossQuestion($"RestorePlayer: {Names.AsWritten(id)}", () => Visit(new(seal.Open(copy.dt))));
        });
    }

    /// <summary>Cuts the copy off from its account, so that nothing reaches that.</summary>
    void Visit(SavedCopy copy)
    {
        copy.Device.isLoggedGoogle = false;
        copy.Device.idGoogle = "";
        var own = Preferences.Text(KeyOwnSave, Packed());
        GoOnWith(copy, 0, () => Preferences.Set(KeyOwnSave, own));
    }

    [TesterCommand("goes back from a player's copy to the tester's own save")]
    public void RestoreOwn()
    {
        if (Preferences.Text(KeyOwnSave) is { Length: > 0 } own) GoOnWith(new(own), 0);
    }
}
