using static Game.UtilityGame;

namespace Game;

/// <summary>Makes a silent copy of the save: once a day, or at each visit to the menu where copies are files.</summary>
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
            if (Cloud.OtherCopy != 0 && NoticedCopy != Cloud.OtherCopy && this.IsAlive()) NoticeRestore();
        });
    }

    /// <summary>Tells the player once of a copy that this computer has neither made nor fetched.</summary>
    public void NoticeRestore()
    {
        Cancel(NoticeRestore);
        if (Cloud.OtherCopy == 0) return;
        if (TutorialUiManager.Instance.isPlaying || !PopupManager.Instance.IsAllPopupClose())
        {
            After(1, NoticeRestore);
            return;
        }
        NoticedCopy = Cloud.OtherCopy;
        Cloud.OfferOther();
    }

    public const string KeyNoticeRestore = "NoticeRestore";

    /// <summary>The copy that the player was last told of. Each version tells him anew: the one before may have asked him to update.</summary>
    public static int NoticedCopy
    {
        get => Preferences.Whole(KeyNoticeRestore + GetVersion());
        private set => Preferences.Set(KeyNoticeRestore + GetVersion(), value);
    }
}
