using System.Globalization;
using static Game.UtilityGame;

namespace Game;

/// <summary>Copies of saves.</summary>
public partial class ServerManager
{
    /// <summary>For whoever tests: takes the place of any copy.</summary>
    const int Newest = -1000;

    /// <summary>Another device's copy that the player has heard of. If he makes one now, it takes its place.</summary>
    int toldOf;

    /// <param name="told">Whether the server keeps it. Who offers another attempt is heard before the reason.</param>
    public void BackupData(bool isAuto, string id, string data, Action<bool> told) => AskProtected(Routes.Backup, data, (code, answer) =>
    {
        if (code == Answer.Good) Preferences.Set(KeyVersionDataBackup, answer!.vd);
        var other = code != Answer.Good && answer is { ti: not "" } ? answer : null;
        if (other != null) TellOfOther(other, isAuto);
        told(code == Answer.Good);
        if (other == null && (!isAuto || code == Answer.Good)) GetErrorCode(code);
    }, ("id", id), ("dt", data), Edition, ("vd", $"{Known(isAuto)}"),
        ("dv", Application.Current.Host.Device));

    int Known(bool isAuto) =>
        GameManager.Instance.isTest ? Newest : Math.Max(Preferences.Whole(KeyVersionDataBackup), isAuto ? 0 : toldOf);

    /// <summary>Another device has made a copy since: the player may want that one.</summary>
    void TellOfOther(BackupResult other, bool isAuto)
    {
        if (isAuto) return;
        toldOf = other.vd;
        var time = ConvertStringTime(other.ti) + (Clock.Local - Clock.Utc);
        PopupManager.Instance.OpenNotification(Format(Localize.GetLocalizedString("save_data_at_on_device"),
            time.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture), other.dv), isYesNo: false);
        Preferences.Set(KeyEnableRestore, FALSE);
    }

    /// <param name="told">The copy, or nothing; and whether the server is silent. It comes before the reason, too.</param>
    public void RestoreData(string id, bool isNotice, Action<BackupData?, bool> told) => AskProtected(Routes.Restore, id, (code, answer) =>
    {
        told(code == Answer.Good ? answer : null, code == Answer.Disconnected);
        if (isNotice && code != Answer.Good) GetErrorCode(code);
    }, ("id", id), Edition);

    static (string, string) Edition => ("bv", GameManager.Instance.isBuyVersion ? "1" : "0");
}
