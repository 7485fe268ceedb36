using static Game.UtilityGame;

namespace Game;

/// <summary>Brings the copy back: all of it, or nothing.</summary>
public sealed partial class SaveCloudManager
{
    const float UntilMenu = 2;

    /// <summary>The player sees that his copy is there, and decides.</summary>
    public void RestoreAllData()
    {
        Popups.OpenWaiting(Waiting);
        RestoreData(true,
            copy => Popups.CloseWaiting(() => Popups.OpenNotification(GetRestoreDataSuccess, () => Restore(copy))),
            null,
            () => Popups.CloseWaiting(() => Popups.OpenNotification(RestoreNotSuccess, RestoreAllData)));
    }

    /// <param name="callbackFail">The server has none, or doesn't give it.</param>
    /// <param name="callbackError">It doesn't answer.</param>
    public void RestoreData(bool isNotice, Action<BackupData> callbackSuccess, Action? callbackFail = null, Action? callbackError = null)
    {
        if (IsWithoutAccount) return;
        ServerManager.Instance.RestoreData(Device.GetSocialId(), isNotice, (copy, isSilent) =>
        {
            if (copy != null) callbackSuccess(copy);
            else (isSilent ? callbackError : callbackFail)?.Invoke();
        });
    }

    /// <summary>The game begins anew with the copy. Whatever is wrong with it leaves the save as it is.</summary>
    public void Restore(BackupData backup)
    {
        try
        {
            var copy = new SavedCopy(backup.dt);
            if (copy.Device.GetSocialId() != Device.GetSocialId()) throw new FormatException("restore_copy_not_yours");
            GoOnWith(copy, backup.vd);
        }
        catch (FormatException problem)
        {
            Popups.CloseNotificationPopUp(true);
            Popups.OpenNotification(Localize.GetLocalizedString(problem.Message), isYesNo: false);
        }
    }

    void GoOnWith(SavedCopy copy, int version, string putAside = "")
    {
        Replace(copy, version, putAside);
        Popups.OpenWaiting(Waiting);
        Hub.SetPropertyAgain();
        IAPManager.Instance.RestorePurchases();
        Popups.CloseNotificationPopUp(true);
        Hub.SelectPlayerStartGame(0);
        SceneController.Instance.LoadScence(NameScene.loadingMenu, true);
        TutorialUiManager.Instance.isTurnOffTutorial = true;
        After(UntilMenu, () => Popups.CloseWaiting());
    }

    /// <summary>Nothing reaches the disk before the new account runs.</summary>
    static void Replace(SavedCopy copy, int version, string putAside)
    {
        var slot = Hub.selectedSlotIndex;
        var prices = Preferences.Keys(AccumulateSpendData.KeyPrice).Select(static key => (Key: key, Price: Preferences.Real(key))).ToList();
        var texts = Preferences.Keys(AccumulateSpendData.KeyPriceText).Select(static key => (Key: key, Text: Preferences.Text(key))).ToList();
        try
        {
            Preferences.ReplaceAll(() =>
            {
                foreach (var (key, price) in prices) Preferences.Set(key, price);
                foreach (var (key, text) in texts) Preferences.Set(key, text);
                if (putAside != "") Preferences.Set(KeyOwnSave, putAside);
                copy.Write();
                Preferences.Set(KeyEnableRestore, TRUE);
                Preferences.Set(KeyVersionDataBackup, version);
                Load();
                GameCounter.Instance.LastPremiumUser = (TypePremiumUser)GameCounter.Instance.GetAccumulateSpentLevel();
            });
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Load();
            GameCounter.Instance.LoadValue();
            Hub.SelectPlayerStartGame(slot);
            throw new FormatException("restore_copy_damaged");
        }
    }

    static void Load()
    {
        ResourcesUtil.Instance.IsInitedDataPlayer = false;
        Hub.LoadPlayerCreated();
    }
}
