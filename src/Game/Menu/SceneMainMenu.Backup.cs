using System.Globalization;
using static Game.UtilityGame;

namespace Game;

/// <summary>Once a day the cloud gets a copy of the save, if the one there is this device's own.</summary>
public sealed partial class SceneMainMenu
{
    const string KeyTimeAutoBackup = "KeyTimeAutoBackup", KeyEnableRestore = "KeyEnableRestore", KeyNoticeRestore = "NoticeRestore";
    const string Device = "dataCreatePlayerObscured";

    /// <summary>As much of the device's record as tells when it was copied.</summary>
    sealed class CopiedAt
    {
        public ShortTimeInGame? tbd = null;
    }

    static SaveCloudManager Cloud => SaveCloudManager.Instance;

    static int DayOfCopy => int.Parse(ConvertTimeToString(Today.OfServer)[..8], CultureInfo.InvariantCulture);

    IEnumerator<Wait> AutoBackup()
    {
        do yield return OneSecond;
        while (Hub.NotLogged());
        if (!Hub.IsCorrectAccount() || IsCopiedToday || Preferences.Whole(KeyTimeAutoBackup) == DayOfCopy) yield break;
        Cloud.RestoreData(false, CompareCopy);
    }

    static bool IsCopiedToday => Hub.dataCreatePlayer!.timeBackupData is { } last && last.IsSameDay(Today.OfServer);

    void CompareCopy(BackupData? copy)
    {
        if (copy == null)
        {
            Cloud.BackupDataToServer(true, () => Preferences.Set(KeyTimeAutoBackup, DayOfCopy));
            Log.Info("first autobackup");
        }
        else if (Preferences.Whole(KeyEnableRestore) != 0)
        {
            if (IsOfThisDevice(copy)) Cloud.AutoBackupData();
        }
        else if (Preferences.Whole(KeyNoticeRestore) == 0) NoticeRestore();
    }

    /// <summary>It was made when this device made its last one.</summary>
    static bool IsOfThisDevice(BackupData copy)
    {
        copy.dt = StringCompressor.DecompressString(copy.dt);
        return Records.TryRead<AllDataSaving>(copy.dt, out var records)
            && records.listDataSaving.Find(record => record.key == Device) is { } device
            && Records.TryRead<CopiedAt>(device.value, out var copied)
            && Hub.dataCreatePlayer!.timeBackupData is { } last && new TimeInGame(copied.tbd) is var made
            && (made.Year, made.Month, made.Day) == (last.Year, last.Month, last.Day);
    }

    /// <summary>A copy that this device never made or fetched: the player decides, once.</summary>
    public void NoticeRestore()
    {
        Cancel(NoticeRestore);
        if (!TutorialUiManager.Instance.isPlaying
            && PopupManager.Instance.OpenNotification(Localize.GetLocalizedString("id_has_data_ask"), Cloud.RestoreAllData))
            Preferences.Set(KeyNoticeRestore, 1);
        else After(1, NoticeRestore);
    }
}
