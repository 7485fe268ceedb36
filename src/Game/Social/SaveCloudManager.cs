namespace Game;

/// <summary>Keeps a copy of the save in the cloud. This one has none, and says so at once.</summary>
public partial class SaveCloudManager : SingletonMonoDontDestroy<SaveCloudManager>
{
    /// <summary>The copy that is kept; nothing when there was none yet.</summary>
    public virtual void RestoreData(bool isNotice, Action<BackupData?> callbackSuccess, Action? callbackFail = null, Action? callbackError = null) => callbackFail?.Invoke();

    public virtual void BackupDataToServer(bool isAutom, Action? successCallBack = null, Action? failedCallBack = null) => failedCallBack?.Invoke();

    /// <summary>The game begins anew with the copy.</summary>
    public virtual void RestoreAllData() { }

    public void AutoBackupData(Action? successCallBack = null, Action? failedCallBack = null)
    {
        if (!GameManager.Instance.isTest) BackupDataToServer(true, successCallBack, failedCallBack);
    }

    /// <summary>After something that nobody wants to lose.</summary>
    public void BackupIfSignedIn()
    {
        if (!GameManager.Instance.NotLogged() && GameManager.Instance.IsCorrectAccount()) AutoBackupData();
    }
}

/// <summary>A copy as the cloud has it, packed.</summary>
public sealed class BackupData
{
    public int er, vd;
    public string dt = "";
}

/// <summary>What is in a copy: each record under the name of its save.</summary>
public sealed class AllDataSaving
{
    public List<DataSaving> listDataSaving = [];
}

public sealed class DataSaving
{
    public string key = "", value = "";
}
