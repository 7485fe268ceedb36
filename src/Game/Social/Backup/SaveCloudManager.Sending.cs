using System.Security.Cryptography;
using static Game.UtilityGame;

namespace Game;

/// <summary>Sends copies to the server, one after the other, as each has to name the one that it replaces.</summary>
public sealed partial class SaveCloudManager
{
    readonly Queue<Action> turns = [];

    /// <summary>A copy on the server that another computer has made, if it is known. Without its content if that didn't arrive.</summary>
    BackupData? other;

    /// <summary>Its number; 0 when there is none.</summary>
    public int OtherCopy => other?.vd ?? 0;

    /// <summary>The player knows of that copy, so the next one that he makes himself replaces it.</summary>
    bool isToldOfOther;

    /// <summary>Waits for its turn, and then takes the account as it is.</summary>
    public void BackupDataToServer(bool isAutom, Action? successCallBack = null, Action? failedCallBack = null)
    {
        if (IsWithoutAccount) return;
        InTurn(end => ServerManager.Instance.NoteStandings(() => Send(isAutom, isKept =>
        {
            end();
            (isKept ? successCallBack : failedCallBack)?.Invoke();
        })));
    }

    /// <param name="question">Calls its argument when it is answered.</param>
    void InTurn(Action<Action> question)
    {
        turns.Enqueue(() => question(() =>
        {
            turns.Dequeue();
            if (turns.TryPeek(out var next)) next();
        }));
        if (turns.Count == 1) turns.Peek()();
    }

    void Send(bool isAuto, Action<bool> told, bool isSecond = false)
    {
        string copy;
        var (played, copied) = (Played, Played.copied);
        try
        {
            if (played.IsAttended) played.copied = Clock.Utc.Ticks;
            copy = Seal.Close(Packed());
            Hub.dataAccount!.Of<Descent>().Copied();
            isBehind = false;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            told(false);
            return;
        }
        var known = isToldOfOther && !isAuto ? OtherCopy : Preferences.Whole(KeyVersionDataBackup);
        ServerManager.Instance.BackupData(isAuto, Seal.Place, copy, known, (isKept, answer) =>
        {
            if (isKept)
            {
                SetAsideOther(known);
                ForgetOther();
            }
            else played.copied = copied;
            if (TravelFolder.Now != "" && answer is not { ti: not "" }) Note(staysHere: !isKept || answer!.nf, isAuto);
            if (isKept || isSecond || answer is not { ti: not "" } strange) told(isKept);
            else FindOwn(strange, () => Send(isAuto, told, isSecond: true), copy =>
            {
                other = copy ?? new() { vd = strange.vd };
                TellOfOther(strange, isAuto);
                told(false);
            });
        });
    }

    void ForgetOther()
    {
        other = null;
        isToldOfOther = false;
        Preferences.Delete(KeyMarkOfCopy);
    }

    /// <summary>The heroes have another owner, of whose copies nothing is known yet.</summary>
    public void BeginAnew()
    {
        ForgetOther();
        foreach (var key in (string[])[KeyEnableRestore, KeyVersionDataBackup, KeyTimeAutoBackup]) Preferences.Delete(key);
        Device.timeBackupData = null;
        isBehind = true;
    }

    /// <summary>The strange copy may be one of this computer whose answer got lost.</summary>
    void FindOwn(BackupResult found, Action own, Action<BackupData?> strange) => ServerManager.Instance.RestoreData(Seal.Place, (_, copy) =>
    {
        if (copy?.vd == found.vd && IsOwn(copy))
        {
            Preferences.Set(KeyVersionDataBackup, copy.vd);
            own();
        }
        else strange(copy);
    });

    /// <summary>The player's own copy has just taken the place of another computer's, so that one stays here.</summary>
    void SetAsideOther(int replaced)
    {
        if (other is { dt: not "" } lost && lost.vd == replaced)
            HeroesBefore.Add(new() { packed = Seal.Open(lost.dt), secret = CopySecret.Own, version = replaced }, Hub.dataAccount!.Of<Descent>());
    }

    bool IsOwn(BackupData copy)
    {
        try
        {
            return new SavedCopy(Seal.Open(copy.dt)).Mark == Mark;
        }
        catch (FormatException)
        {
            return false;
        }
    }

    /// <summary>Marks all copies of this computer until the server has confirmed one.</summary>
    public static string Mark
    {
        get
        {
            if (!Preferences.Has(KeyMarkOfCopy)) Preferences.Set(KeyMarkOfCopy, RandomNumberGenerator.GetHexString(16, lowercase: true));
            return Preferences.Text(KeyMarkOfCopy);
        }
    }

    /// <summary>Tells the player of a copy that another computer has made, as he may want that one.</summary>
    void TellOfOther(BackupResult found, bool isAuto)
    {
        Preferences.Set(KeyEnableRestore, FALSE);
        if (isAuto) return;
        isToldOfOther = true;
        var time = TimeText.TryRead(found.ti, out var made) ? TimeText.DayAndHour(made) : "?";
        Popups.OpenNotification(Localize.Text("save_data_at_on_device", time, found.dv), isYesNo: false);
    }

    /// <summary>Holds the mark of copies that weren't confirmed yet.</summary>
    public const string KeyMarkOfCopy = "KeyMarkOfCopy";
}
