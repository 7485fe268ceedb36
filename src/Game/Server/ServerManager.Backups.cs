namespace Game;

/// <summary>Copies of saves.</summary>
public partial class ServerManager
{
    /// <summary>For testers: replaces any copy.</summary>
    const int Newest = -1000;

    /// <param name="known">The number of the copy that this one replaces.</param>
    /// <param name="told">Gets whether the server has kept the copy, and its answer. It is called before the player is told why not.</param>
    public void BackupData(bool isAuto, string id, string data, int known, Action<bool, BackupResult?> told) => AskProtected(Routes.Backup, data, (code, answer) =>
    {
        var isKept = code == Answer.Good;
        if (isKept) Preferences.Set(UtilityGame.KeyVersionDataBackup, answer!.vd);
        told(isKept, answer);
        if (!isAuto && (isKept || answer is not { ti: not "" })) GetErrorCode(code);
    }, ("id", id), ("dt", data), Edition, ("vd", $"{(Hub.isTest ? Newest : known)}"), ("dv", Application.Current.Host.Computer));

    /// <param name="told">Gets the result code, and the copy if there is one.</param>
    public void RestoreData(string id, Action<int, BackupData?> told) =>
        AskProtected(Routes.Restore, id, (code, answer) => told(code, code == Answer.Good ? answer : null), ("id", id), Edition);

    static (string, string) Edition => ("bv", Hub.isBuyVersion ? "1" : "0");
}
