/// <summary>Once a day the cloud gets a copy, if what lies there is this device's own.</summary>
public class BackupTests
{
    /// <summary>What lies in the cloud, and what was sent there.</summary>
    sealed class Cloud : SaveCloudManager
    {
        public BackupData? Copy;
        public int Sent, Asked;

        public override void RestoreData(bool isNotice, Action<BackupData?> callbackSuccess, Action? callbackFail = null, Action? callbackError = null)
        {
            Asked++;
            callbackSuccess(Copy);
        }

        public override void BackupDataToServer(bool isAutom, Action? successCallBack = null, Action? failedCallBack = null)
        {
            Sent++;
            successCallBack?.Invoke();
        }
    }

    static BackupData CopyOf(DateTime day) => new()
    {
        dt = StringCompressor.CompressString(Records.Write(new AllDataSaving
        {
            listDataSaving = [new() { key = "dataCreatePlayerObscured", value = $$$"""{"tbd":{"d":{{{day.Day}}},"mo":{{{day.Month}}},"y":{{{day.Year}}}}}""" }],
        })),
    };

    /// <summary>Days since the last copy was made here, and since the one in the cloud was; -1 for none.</summary>
    [Theory]
    [InlineData(-1, -1, false, 1, false)]
    [InlineData(-1, 1, false, 0, true)]
    [InlineData(1, 1, true, 1, false)]
    [InlineData(1, 30, true, 0, false)]
    [InlineData(31, 31, true, 1, false)]
    [InlineData(0, 1, true, 0, false)]
    public void Only_its_own_copy_is_replaced(int here, int there, bool known, int sent, bool asks)
    {
        using var game = Headless.Start(1, [new Inline(("Managers/SaveCloudManager", () => new SceneObject("Cloud").With(new Cloud()))), .. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        var (hub, cloud, today) = (GameManager.Instance, (Cloud)SaveCloudManager.Instance, Clock.Utc);
        cloud.Copy = there < 0 ? null : CopyOf(today.AddDays(-there));
        hub.CreateHero(0, "Alden");
        hub.SelectPlayerStartGame(0);
        hub.dataCreatePlayer!.timeBackupData = here < 0 ? null : new(today.AddDays(-here));
        Preferences.Set("KeyEnableRestore", known ? 1 : 0);
        game.Load("mainMenu");
        game.Run(2);
        Assert.Equal(0, cloud.Asked);
        hub.dataCreatePlayer.isLoggedGoogle = true;
        game.Run(2);
        Assert.Equal((sent, asks), (cloud.Sent, PopupManager.Instance.IsNotificationOpening()));
    }
}
