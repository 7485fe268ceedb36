using static Game.UtilityGame;

namespace Game;

/// <summary>Copies of the save, as the player asks for them.</summary>
public sealed partial class LoginGameService
{
    /// <summary>A server takes one copy a day, which replaces the one before.</summary>
    public void BackUp()
    {
        if (!haveTimeServer) Tell(DisconnectServer);
        else if (!Hub.IsCorrectAccount()) AskForOwner(Localize.Text("backup_diffirent_account"), BackUp);
        else if (!Hub.isTest && TravelFolder.Now == "" && Hub.dataCreatePlayer!.timeBackupData is { } last && last.IsSameDay(Today.OfServer))
            Tell(LimitTimeBackUp);
        else PopupManager.Instance.OpenNotification(NotiBackUp,
            () => SaveCloudManager.Instance.BackupAllData(() =>
            {
                Preferences.Set(KeyEnableRestore, TRUE);
                copied.Send();
            }, copied.Send));
    }

    /// <summary>Sent when a copy was made, or has failed.</summary>
    public readonly Notice copied = new();

    public void Restore() => SaveCloudManager.Instance.RestoreAllData();

    static void Tell(string text) => PopupManager.Instance.OpenNotification(text, isYesNo: false);
}
