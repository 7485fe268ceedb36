namespace Game;

/// <summary>What the player has looked at today: its dot is gone until tomorrow.</summary>
public sealed partial class ManagerFeatureMain
{
    const string KeyDaily = "DATA_DAILY";

    public DataDailyLocal dataDaiLyResetOnDay { get; private set; } = new();

    public void LoadDataLocalAccount()
    {
        if (Records.TryRead<DataDailyLocal>(Preferences.Text(KeyDaily), out var today)) dataDaiLyResetOnDay = today;
        else
        {
            dataDaiLyResetOnDay = new();
            SaveDataLocalAccount();
        }
    }

    public void SaveDataLocalAccount() => Preferences.SetRecord(KeyDaily, dataDaiLyResetOnDay);

    public void See(SeenOf page)
    {
        ref var seen = ref page(dataDaiLyResetOnDay);
        if (seen) return;
        seen = true;
        SaveDataLocalAccount();
    }

    void ForgetSeen()
    {
        dataDaiLyResetOnDay.ResetForNewDayLocal();
        SaveDataLocalAccount();
    }
}
