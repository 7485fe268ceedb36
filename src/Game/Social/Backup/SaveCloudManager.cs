using static Game.UtilityGame;

namespace Game;

/// <summary>Keeps one copy of the save on the server, encrypted with the two numbers of the profile.</summary>
public sealed partial class SaveCloudManager : SingletonMonoDontDestroy<SaveCloudManager>
{
    CopySeal? seal;

    static PopupManager Popups => PopupManager.Instance;
    static DataCreatePlayer Device => Hub.dataCreatePlayer!;
    static LastPlayed Played => Hub.dataAccount!.Of<LastPlayed>();

    /// <summary>Kept, as it takes a moment to make.</summary>
    CopySeal Seal => seal is { } made && made.Number == Device.GetSocialId() && made.Secret == CopySecret.Own
        ? made : seal = new(Device.GetSocialId(), CopySecret.Own);

    /// <summary>Makes the seal in the background, so that the first copy doesn't halt the game.</summary>
    public void Prepare()
    {
        var own = Seal;
        Task.Run(() => own.Place);
    }

    /// <summary>Makes a copy for the player, and tells him how it went.</summary>
    public void BackupAllData(Action? successCallBack = null, Action? failedCallBack = null)
    {
        Popups.OpenWaiting(Waiting);
        BackupDataToServer(false, () =>
        {
            // Noted only now: without an answer there is no copy of today.
            Device.timeBackupData = new(Today.Now);
            Popups.CloseWaiting(() =>
            {
                Popups.OpenNotification(TravelFolder.Now == "" ? BackUpSuccess
                    : Localize.Text(StaysHere ? "copy_stays_here" : "copy_lies_in", Names.AsWritten(TravelFolder.Now)), isYesNo: false);
                successCallBack?.Invoke();
            });
        }, () => Popups.CloseWaiting(() =>
        {
            Popups.OpenNotification(BackUpNotSuccess, () => BackupAllData(successCallBack, failedCallBack));
            failedCallBack?.Invoke();
        }));
    }

    /// <summary>Makes a copy silently, after something that nobody wants to lose.</summary>
    public void AutoBackupData(Action? successCallBack = null, Action? failedCallBack = null)
    {
        if (!MayCopy) return;
        BackupDataToServer(true, () =>
        {
            Preferences.Set(KeyTimeAutoBackup, DayOfCopy);
            Preferences.Set(KeyEnableRestore, TRUE);
            successCallBack?.Invoke();
        }, failedCallBack);
    }

    /// <summary>There are heroes, and they belong to the profile that is signed in.</summary>
    static bool MayCopy => !Hub.isTest && Hub.dataCreatePlayer is { isLoggedGoogle: true, listPlayerCreated.Count: > 0 } && Hub.IsCorrectAccount();

    /// <summary>The day of the last silent copy, as yyyyMMdd.</summary>
    public static int DayOfCopy => int.Parse(ConvertTimeToString(Today.OfServer)[..8], System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>A server takes only one silent copy a day. Files are always renewed, so that the last hour isn't lost on another computer.</summary>
    public static bool IsCopiedToday => TravelFolder.Now == ""
        && (Preferences.Whole(KeyTimeAutoBackup) == DayOfCopy || Device.timeBackupData is { } last && last.IsSameDay(Today.OfServer));

    /// <summary>There is a copy of another computer to fetch.</summary>
    public static bool MayFetch => Preferences.Whole(KeyEnableRestore, TRUE) == FALSE;

    /// <summary>The account as it is now.</summary>
    string Packed()
    {
        GoOn();
        var all = new AllDataSaving();
        all.InitData();
        return StringCompressor.CompressString(Records.Write(all));
    }

    static bool IsWithoutAccount
    {
        get
        {
            if (Device.isLoggedGoogle) return false;
            Popups.CloseWaiting(() => Popups.OpenNotification(LoginToBackup, isYesNo: false));
            return true;
        }
    }
}
