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

    /// <summary>Asks about the copy of another computer.</summary>
    public void OfferOther()
    {
        if (other is { dt: not "" }) Offer(other, Seal, "id_has_data_ask");
        else RestoreAllData();
    }

    /// <summary>Asks whether to go on with this copy. One that can't be read changes nothing.</summary>
    public void Offer(BackupData backup, CopySeal seal, string question = "copy_ask")
    {
        try
        {
            var copy = new SavedCopy(seal.Open(backup.dt));
            if (!copy.Device.HasNumber(seal.Number)) throw new UnusableCopy(SavedCopy.Damaged);
            if (IsEmpty) Popups.OpenNotification(Format(GetRestoreDataSuccess, copy.Heroes), () => Restore(copy, backup.vd, seal));
            else ChangeHeroesCard.Ask(Localize.Text(question), copy, () => Restore(copy, backup.vd, seal),
                no: seal.Number == Device.GetSocialId() ? TellOfRest : null);
        }
        catch (UnusableCopy problem) { Tell(problem); }
    }

    /// <summary>There are no heroes here who could be lost.</summary>
    static bool IsEmpty => Device.listPlayerCreated.Count == 0;

    /// <summary>The player stays with his heroes. While another computer's copy lies there, none of them is made by itself.</summary>
    void TellOfRest()
    {
        if (!MayFetch) return;
        isToldOfOther = true;
        Popups.OpenNotification(Localize.Text("copies_rest"), isYesNo: false);
    }

    /// <summary>Replaces the save, and begins the game anew.</summary>
    public void Restore(SavedCopy copy, int version, CopySeal seal) => ChangeTo(copy, version, seal.Secret);

    /// <summary>Goes on with heroes who had to make room.</summary>
    public void BringBack(SetAside save)
    {
        try
        {
            var copy = new SavedCopy(save.packed);
            // The player has seen the copy that lies there now, and decides against it.
            var isSame = copy.Device.GetSocialId() == Device.GetSocialId();
            ChangeHeroesCard.Ask(Localize.Text("heroes_back_ask"), copy, () =>
                ChangeTo(copy, isSame ? Preferences.Whole(KeyVersionDataBackup) : save.version, save.secret, () => HeroesBefore.Remove(save)));
        }
        catch (UnusableCopy problem) { Tell(problem); }
    }

    /// <summary>Whoever goes to another profile leaves a last copy of this one.</summary>
    void ChangeTo(SavedCopy copy, int version, string secret, Action? writeMore = null)
    {
        if (!MayCopy || copy.Device.GetSocialId() == Device.GetSocialId()) GoOn();
        else
        {
            Popups.OpenWaiting(Waiting);
            AutoBackupData(GoOn, GoOn);
        }

        void GoOn()
        {
            try
            {
                GoOnWith(copy, version, () =>
                {
                    writeMore?.Invoke();
                    CopySecret.Own = secret;
                });
                ServerManager.Instance.BringStandings();
            }
            catch (UnusableCopy problem) { Popups.CloseWaiting(() => Tell(problem)); }
        }
    }

    static void Tell(UnusableCopy problem)
    {
        Popups.CloseNotificationPopUp(true);
        Popups.OpenNotification(Localize.Text(problem.Key), isYesNo: false);
    }

    void GoOnWith(SavedCopy copy, int version, Action? writeMore = null)
    {
        Replace(copy, version, writeMore);
        ForgetOther();
        mayRenewAt = 0;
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

    /// <summary>
    /// The copy is only saved once the game runs with it, together with the heroes who make room. Their ids stay taken: the server knows them.
    /// </summary>
    void Replace(SavedCopy copy, int version, Action? writeMore)
    {
        var slot = Hub.selectedSlotIndex;
        var own = IsEmpty ? null : new SetAside { packed = Packed(), secret = CopySecret.Own, version = Preferences.Whole(KeyVersionDataBackup) };
        try
        {
            Preferences.ReplaceAll(() =>
            {
                if (own != null) HeroesBefore.Add(own, copy.Descent);
                writeMore?.Invoke();
                copy.Write();
                Preferences.Set(KeyEnableRestore, TRUE);
                Preferences.Set(KeyVersionDataBackup, version);
                Load();
                GameCounter.Instance.LastPremiumUser = (TypePremiumUser)GameCounter.Instance.GetAccumulateSpentLevel();
            }, static key => MachineSettings.Has(key) || key.StartsWith(DataCreatePlayer.KeyKnownToOthers, StringComparison.Ordinal));
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Load();
            if (slot >= 0) Hub.SelectPlayerStartGame(slot);
            throw new UnusableCopy(SavedCopy.Damaged);
        }
    }

    static void Load()
    {
        Ledger.IsInitedDataPlayer = false;
        Hub.LoadPlayerCreated();
    }

    static string NoCopy(string folder) => folder == "" ? Localize.Text("copy_none") : Localize.Text("copy_none_in", Names.AsWritten(folder));
}
