using static Game.UtilityGame;

namespace Game;

/// <summary>Replaces the save with a copy: all of it, or nothing.</summary>
public sealed partial class SaveCloudManager
{
    const float UntilMenu = 2;

    /// <summary>Fetches the player's own copy.</summary>
    public void RestoreAllData()
    {
        if (!IsWithoutAccount) Fetch(Seal);
    }

    /// <summary>Fetches the copy of a profile. The player sees its heroes and decides.</summary>
    /// <param name="found">Runs when there is a copy to decide about.</param>
    public void Fetch(CopySeal seal, Action? found = null)
    {
        Popups.OpenWaiting(Waiting);
        ServerManager.Instance.RestoreData(seal.Place, (code, copy) => Popups.CloseWaiting(() =>
        {
            if (copy != null)
            {
                found?.Invoke();
                Offer(copy, seal);
            }
            else if (code == Answer.Disconnected) Popups.OpenNotification(RestoreNotSuccess, () => Fetch(seal, found));
            else if (code == (int)ErrorCode.Normal_Error) Popups.OpenNotification(
                TravelFolder.IsGone ? Localize.Text("copy_folder_none", Names.AsWritten(TravelFolder.Now)) : NoCopy(TravelFolder.Now), isYesNo: false);
            else ServerManager.Instance.GetErrorCode(code);
        }));
    }

    /// <summary>Asks whether to go on with this copy. One that can't be read changes nothing.</summary>
    public void Offer(BackupData backup, CopySeal seal)
    {
        try
        {
            var copy = new SavedCopy(seal.Open(backup.dt));
            if (copy.Device.GetSocialId() != seal.Number) throw new FormatException(SavedCopy.Damaged);
            Popups.OpenNotification(Format(GetRestoreDataSuccess, copy.Heroes), () => Restore(copy, backup.vd, seal));
        }
        catch (FormatException problem) { Tell(problem); }
    }

    /// <summary>Replaces the save, and begins the game anew.</summary>
    public void Restore(SavedCopy copy, int version, CopySeal seal)
    {
        try
        {
            GoOnWith(copy, version, () => CopySecret.Own = seal.Secret);
        }
        catch (FormatException problem) { Tell(problem); }
    }

    static void Tell(FormatException problem)
    {
        Popups.CloseNotificationPopUp(true);
        Popups.OpenNotification(Localize.Text(problem.Message), isYesNo: false);
    }

    void GoOnWith(SavedCopy copy, int version, Action? writeMore = null)
    {
        Replace(copy, version, writeMore);
        ForgetOther();
        SocialManager.Instance.Logout();
        Popups.OpenWaiting(Waiting);
        Hub.SetPropertyAgain();
        IAPManager.Instance.RestorePurchases();
        Popups.CloseNotificationPopUp(true);
        Hub.SelectPlayerStartGame(0);
        SceneController.Instance.LoadScence(NameScene.loadingMenu, true);
        TutorialUiManager.Instance.isTurnOffTutorial = true;
        After(UntilMenu, () => Popups.CloseWaiting());
    }

    /// <summary>The copy is only saved once the game runs with it.</summary>
    static void Replace(SavedCopy copy, int version, Action? writeMore)
    {
        var slot = Hub.selectedSlotIndex;
        try
        {
            Preferences.ReplaceAll(() =>
            {
                writeMore?.Invoke();
                copy.Write();
                Preferences.Set(KeyEnableRestore, TRUE);
                Preferences.Set(KeyVersionDataBackup, version);
                Load();
                GameCounter.Instance.LastPremiumUser = (TypePremiumUser)GameCounter.Instance.GetAccumulateSpentLevel();
            }, MachineSettings.Has);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Load();
            if (slot >= 0) Hub.SelectPlayerStartGame(slot);
            throw new FormatException(SavedCopy.Damaged);
        }
    }

    static void Load()
    {
        Ledger.IsInitedDataPlayer = false;
        Hub.LoadPlayerCreated();
    }

    static string NoCopy(string folder) => folder == "" ? Localize.Text("copy_none") : Localize.Text("copy_none_in", Names.AsWritten(folder));
}
