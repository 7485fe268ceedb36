using System.Globalization;
using System.Security.Cryptography;
using static Game.UtilityGame;

namespace Game;

/// <summary>Sends copies to the server, one after the other, as each has to name the one that it replaces.</summary>
public sealed partial class SaveCloudManager
{
    readonly Queue<Action> turns = [];

    /// <summary>The number of a copy on the server that another computer has made; 0 when there is none.</summary>
    public int OtherCopy { get; private set; }

    /// <summary>The player knows of that copy, so the next one that he makes himself replaces it.</summary>
    bool isToldOfOther;

    /// <summary>The last copy couldn't be written into the folder that the player has chosen.</summary>
    bool staysHere;

    /// <summary>Waits for its turn, and then takes the account as it is.</summary>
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

    /// <summary>The strange copy may be one of this computer whose answer got lost.</summary>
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

    /// <summary>Holds the mark of copies that weren't confirmed yet.</summary>
    public const string KeyMarkOfCopy = "KeyMarkOfCopy";
}
