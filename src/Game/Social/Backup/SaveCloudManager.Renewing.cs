namespace Game;

/// <summary>Copies that are files follow the save: on another computer the player finds what lies on this disk.</summary>
public sealed partial class SaveCloudManager
{
    /// <summary>Seconds from one copy to the next, as the folder may lie on a stick.</summary>
    const double Pause = 3, PauseAfterFailure = 30;

    /// <summary>The save has changed since the last copy.</summary>
    bool isBehind;
    double mayRenewAt;

    static bool IsFighting => ManagerModeBase.Instance is { isFinishGame: false };

    /// <summary>Not over another computer's copy: that one is asked about.</summary>
    static bool IsRenewing => TravelFolder.Now != "" && !MayFetch && MayCopy;

    protected override void OnCreated()
    {
        Application.Current.Preferences.News.Add(this, key => isBehind = isBehind || MachineSettings.Leaves(key));
        Ledger.Spent.Add(this, static price =>
        {
            // Coins of events also go by themselves.
            if (price is { Type: TypeResources.Resources, Id: <= (int)TypeResourcesValue.Stamina }) Played.Act();
        });
        Every(1, 1, TellInQuiet, real: true);
    }

    protected override void OnFrame(float dt)
    {
        if (Hub.dataAccount == null) return;
        GoOn();
        if ((isBehind || StaysHere) && Clock.Real >= mayRenewAt && turns.Count == 0 && IsRenewing && !IsFighting) Renew();
    }

    /// <summary>The player goes on with these heroes.</summary>
    void GoOn()
    {
        if (IsFighting) Played.Act();
        Played.GoOn();
        if (isBehind && Played.IsPlaying) Hub.dataAccount!.Of<Descent>().GoOn();
    }

    void Renew()
    {
        mayRenewAt = Clock.Real + (StaysHere ? PauseAfterFailure : Pause);
        // The key takes a moment to make.
        if (!Seal.IsMade) Prepare();
        else if (isBehind || !TravelFolder.IsGone) AutoBackupData(null, () =>
        {
            isBehind = true;
            mayRenewAt = Clock.Real + PauseAfterFailure;
        });
    }
}
