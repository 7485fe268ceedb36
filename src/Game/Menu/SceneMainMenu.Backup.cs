using static Game.UtilityGame;

namespace Game;

/// <summary>Once a day the cloud gets a copy of the save, if the one there is known here.</summary>
public sealed partial class SceneMainMenu
{
    static SaveCloudManager Cloud => SaveCloudManager.Instance;

    IEnumerator<Wait> AutoBackup()
    {
        do yield return OneSecond;
        while (Hub.NotLogged());
        if (!Hub.IsCorrectAccount() || IsCopiedToday && Preferences.Whole(KeyEnableRestore) != FALSE) yield break;
        Cloud.AutoBackupData(null, () =>
        {
            if (Cloud.OtherCopy != 0 && Preferences.Whole(KeyNoticeRestore) != Cloud.OtherCopy && this.IsAlive()) NoticeRestore();
        });
    }

    static bool IsCopiedToday => Preferences.Whole(KeyTimeAutoBackup) == SaveCloudManager.DayOfCopy
        || Hub.dataCreatePlayer!.timeBackupData is { } last && last.IsSameDay(Today.OfServer);

    /// <summary>A copy that this computer never made or fetched: the player decides, once.</summary>
    public void NoticeRestore()
    {
        Cancel(NoticeRestore);
        if (!TutorialUiManager.Instance.isPlaying
            && PopupManager.Instance.OpenNotification(Localize.GetLocalizedString("id_has_data_ask"), Cloud.RestoreAllData))
            Preferences.Set(KeyNoticeRestore, Cloud.OtherCopy);
        else After(1, NoticeRestore);
    }
}
