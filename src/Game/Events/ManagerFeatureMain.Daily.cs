namespace Game;

/// <summary>Which pages the player has opened today. Their dots are off until tomorrow.</summary>
public sealed partial class ManagerFeatureMain
{
    const string KeyDaily = "DATA_DAILY";

    public DataDailyLocal dataDaiLyResetOnDay => Preferences.Keep<DataDailyLocal>(KeyDaily);

    public void See(SeenOf page) => page(dataDaiLyResetOnDay) = true;

    void ForgetSeen() => dataDaiLyResetOnDay.ResetForNewDayLocal();
}
