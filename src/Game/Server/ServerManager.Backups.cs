namespace Game;

/// <summary>Copies of saves.</summary>
public partial class ServerManager
{
    /// <summary>For whoever tests: takes the place of any copy.</summary>
    const int Newest = -1000;

    /// <param name="known">The number of the copy that this one replaces.</param>
    /// <param name="told">Whether the server keeps it, or which other one it has. Who offers another attempt is heard before the reason.</param>
    public void BackupData(bool isAuto, string id, string data, int known, Action<bool, BackupResult?> told) => AskProtected(Routes.Backup, data, (code, answer) =>
    {
        var isKept = code == Answer.Good;
        if (isKept) Preferences.Set(UtilityGame.KeyVersionDataBackup, answer!.vd);
        var other = !isKept && answer is { ti: not "" } ? answer : null;
        told(isKept, other);
        if (other == null && !isAuto) GetErrorCode(code);
    }, ("id", id), ("dt", data), Edition, ("vd", $"{(GameManager.Instance.isTest ? Newest : known)}"), ("dv", Application.Current.Host.Computer));

    /// <param name="told">The copy, or nothing; and whether the server is silent. It comes before the reason, too.</param>
    public void RestoreData(string id, bool isNotice, Action<BackupData?, bool> told) => AskProtected(Routes.Restore, id, (code, answer) =>
    {
        told(code == Answer.Good ? answer : null, code == Answer.Disconnected);
        if (isNotice && code != Answer.Good) GetErrorCode(code);
    }, ("id", id), Edition);

    static (string, string) Edition => ("bv", GameManager.Instance.isBuyVersion ? "1" : "0");
}
