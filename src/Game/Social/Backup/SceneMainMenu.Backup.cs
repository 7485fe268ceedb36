using static Game.UtilityGame;

namespace Game;

/// <summary>The cloud gets a copy of the save, if the one there is known here: once a day, or at each visit where copies are files.</summary>
public sealed partial class SceneMainMenu
{
    static SaveCloudManager Cloud => SaveCloudManager.Instance;

    IEnumerator<Wait> AutoBackup()
    {
        do yield return OneSecond;
        while (Hub.NotLogged());
        if (!Hub.IsCorrectAccount() || SaveCloudManager.IsCopiedToday && !SaveCloudManager.MayFetch) yield break;
        Cloud.AutoBackupData(null, () =>
        {
            if (Cloud.OtherCopy != 0 && Preferences.Whole(KeyNoticeRestore) != Cloud.OtherCopy && this.IsAlive()) NoticeRestore();
        });
    }

    /// <summary>A copy that this computer never made or fetched: the player decides, once.</summary>
    public void NoticeRestore()
    {
        Cancel(NoticeRestore);
        if (!TutorialUiManager.Instance.isPlaying
            && PopupManager.Instance.OpenNotification(Localize.Text("id_has_data_ask"), Cloud.RestoreAllData))
            Preferences.Set(KeyNoticeRestore, Cloud.OtherCopy);
        else After(1, NoticeRestore);
    }

    public const string KeyNoticeRestore = "NoticeRestore";
}
