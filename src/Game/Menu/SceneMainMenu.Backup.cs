using static Game.UtilityGame;

namespace Game;

/// <summary>Once a day the cloud gets a copy of the save, if the one there is this device's own.</summary>
public sealed partial class SceneMainMenu
{
    static SaveCloudManager Cloud => SaveCloudManager.Instance;

    IEnumerator<Wait> AutoBackup()
    {
        do yield return OneSecond;
        while (Hub.NotLogged());
        if (!Hub.IsCorrectAccount() || IsCopiedToday || Preferences.Whole(KeyTimeAutoBackup) == SaveCloudManager.DayOfCopy) yield break;
        Cloud.RestoreData(false, CompareCopy, () => Cloud.AutoBackupData());
    }

    static bool IsCopiedToday => Hub.dataCreatePlayer!.timeBackupData is { } last && last.IsSameDay(Today.OfServer);

    void CompareCopy(BackupData copy)
    {
        if (Preferences.Whole(KeyEnableRestore) != 0)
        {
            if (IsOfThisDevice(copy)) Cloud.AutoBackupData();
        }
        else if (Preferences.Whole(KeyNoticeRestore) == 0) NoticeRestore();
    }

    /// <summary>It was made when this device made its last one.</summary>
    static bool IsOfThisDevice(BackupData copy)
    {
        try
        {
            return new SavedCopy(copy.dt).Device.timeBackupData is { } made && Hub.dataCreatePlayer!.timeBackupData is { } last
                && (made.Year, made.Month, made.Day) == (last.Year, last.Month, last.Day);
        }
        catch (FormatException)
        {
            return false;
        }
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
