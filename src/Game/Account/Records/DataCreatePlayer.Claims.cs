using static Game.UtilityGame;

namespace Game;

/// <summary>What can be had once a day, or once at all.</summary>
public partial class DataCreatePlayer
{
    const int DailyRewards = 30;

    /// <summary>Does nothing but say so while the server's time is unknown.</summary>
    public void ClaimDailyReward()
    {
        if (!Stamp(ref timeCollect)) return;
        dayCollectR = Math.Min(dayCollectR + 1, DailyRewards);
    }

    public void TickSaleGemDaily() => Stamp(ref timeTickSaleGem);

    public void TickBonusGemDaily() => Stamp(ref timeTickBonusGem);

    static bool Stamp(ref TimeInGame time)
    {
        if (haveTimeServer) time = new(Today.Latest);
        else PopupManager.Instance.OpenNotification(DisconnectServer);
        return haveTimeServer;
    }

    public void SetFirstTimeEnterGame()
    {
        if (firstTimeEnterGame is { IsNever: false }) return;
        firstTimeEnterGame = new(Today.Now);
    }

    /// <summary>Since the last free video gift; a whole day when there was none.</summary>
    public TimeSpan GetTimeCDGift() => timeGift.IsNever ? TimeSpan.FromDays(1) : Clock.Local - timeGift.DateTime;
}
