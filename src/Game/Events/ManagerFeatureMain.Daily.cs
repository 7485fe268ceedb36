namespace Game;

/// <summary>What the player has looked at today: its dot is gone until tomorrow.</summary>
public sealed partial class ManagerFeatureMain
{
    const string KeyDaily = "DATA_DAILY";

    public DataDailyLocal dataDaiLyResetOnDay => Preferences.Keep<DataDailyLocal>(KeyDaily);

    public void See(SeenOf page) => page(dataDaiLyResetOnDay) = true;

    void ForgetSeen() => dataDaiLyResetOnDay.ResetForNewDayLocal();
}
