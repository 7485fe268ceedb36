using System.Globalization;
using System.Security.Cryptography;
using static Game.UtilityGame;

namespace Game;

/// <summary>Copies go out one after the other: each has to name the one that it replaces.</summary>
public sealed partial class SaveCloudManager
{
    readonly Queue<Action> turns = [];

    /// <summary>A copy of another computer that the server has and this one doesn't know; 0 when there is none.</summary>
    public int OtherCopy { get; private set; }

    /// <summary>The player has heard of it. If he makes a copy now, it takes its place.</summary>
    bool isToldOfOther;

    /// <summary>The last copy isn't in the folder that the player has chosen: that can't be written.</summary>
    bool staysHere;

    /// <summary>The account as it is when its turn comes.</summary>
    public void BackupDataToServer(bool isAutom, Action? successCallBack = null, Action? failedCallBack = null)
    {
        if (IsWithoutAccount) return;
        turns.Enqueue(() => Send(isAutom, isKept =>
        {
            turns.Dequeue();
            if (turns.TryPeek(out var next)) next();
            (isKept ? successCallBack : failedCallBack)?.Invoke();
        }));
        if (turns.Count == 1) turns.Peek()();
    }

    void Send(bool isAuto, Action<bool> told, bool isSecond = false)
    {
        string copy;
        try
        {
            copy = Seal.Close(Packed());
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
                ForgetOther();
                staysHere = answer!.nf;
            }
            if (isKept || isSecond || answer is not { ti: not "" } other) told(isKept);
            else FindOwn(other, () => Send(isAuto, told, isSecond: true), () =>
            {
                TellOfOther(other, isAuto);
                told(false);
            });
        });
    }

    void ForgetOther()
    {
        OtherCopy = 0;
        isToldOfOther = false;
        Preferences.Delete(KeyMarkOfCopy);
    }

    /// <summary>An answer may have got lost: then the other copy is one that this computer has sent.</summary>
    void FindOwn(BackupResult other, Action own, Action strange) => ServerManager.Instance.RestoreData(Seal.Place, (_, copy) =>
    {
        if (copy?.vd == other.vd && IsOwn(copy))
        {
            Preferences.Set(KeyVersionDataBackup, copy.vd);
            own();
        }
        else strange();
    });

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

    /// <summary>Stands in all copies until one is known to be kept.</summary>
    public static string Mark
    {
        get
        {
            if (!Preferences.Has(KeyMarkOfCopy)) Preferences.Set(KeyMarkOfCopy, RandomNumberGenerator.GetHexString(16, lowercase: true));
            return Preferences.Text(KeyMarkOfCopy);
        }
    }

    /// <summary>Another computer has made a copy since: the player may want that one.</summary>
    void TellOfOther(BackupResult other, bool isAuto)
    {
        OtherCopy = other.vd;
        Preferences.Set(KeyEnableRestore, FALSE);
        if (isAuto) return;
        isToldOfOther = true;
        var time = TimeText.TryRead(other.ti, out var made)
            ? (made + (Clock.Local - Clock.Utc)).ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture) : "?";
        Popups.OpenNotification(Localize.Text("save_data_at_on_device", time, other.dv), isYesNo: false);
    }

    /// <summary>What this computer writes into its copies until it hears that one is kept.</summary>
    public const string KeyMarkOfCopy = "KeyMarkOfCopy";
}
