using static Game.UtilityGame;

namespace Game;

/// <summary>What the player gets once a day, or a few times.</summary>
public partial class GameManager
{
    public const string keyDayGriftVideo = "DayGriftVideo", keyCountGriftVideo = "CountGriftVideo";

    const int FreeGifts = 5;

    bool _cdGrift;

    /// <summary>The next video gift has to wait. It stays false until today's first gifts are used up.</summary>
    public bool cdGift
    {
        get => _cdGrift;
        set => _cdGrift = value && Preferences.Whole(keyCountGriftVideo) > FreeGifts;
    }

    public void ClaimGift()
    {
        Preferences.Set(keyCountGriftVideo, Preferences.Whole(keyCountGriftVideo) + 1);
        dataCreatePlayer!.timeGift = new(Clock.Local);
        cdGift = true;
    }

    /// <summary>How long the player waits for the next gift.</summary>
    public TimeInGame CheckGift()
    {
        var period = ObjectDataManager.Instance.maxTimeCDGift.GetSecondTime();
        var elapsed = (long)dataCreatePlayer!.GetTimeCDGift().TotalSeconds;
        var waits = elapsed >= 0 && elapsed < period;
        cdGift = waits;
        if (!waits) return TimeInGame.Never;
        var left = period - (int)elapsed;
        return new(0, 0, 0, left / 3600, left % 3600 / 60, 0);
    }

    void ResetGiftsOnNewDay()
    {
        var today = int.Parse(ConvertTimeToString(Today.Here)[..8]);
        if (Preferences.Whole(keyDayGriftVideo) == today) return;
        Preferences.Set(keyDayGriftVideo, today);
        Preferences.Set(keyCountGriftVideo, 0);
    }

    public bool IsCollectedDailyReward() => IsToday(dataCreatePlayer!.timeCollect);
    public bool IsTickedSaleGemDaily() => IsToday(dataCreatePlayer!.timeTickSaleGem);
    public bool IsTickedBonusGemDaily() => IsToday(dataCreatePlayer!.timeTickBonusGem);

    /// <summary>Also true while the server's time is unknown: then nothing is offered.</summary>
    bool IsToday(TimeInGame time) =>
        isTest ? time.IsSameDay(Today.Here) : !haveTimeServer || time.IsSameDay(Today.OfServer);

    public void ClampDailyReward() => dataCreatePlayer!.ClaimDailyReward();

    public void TickSaleGemDaily() => dataCreatePlayer!.TickSaleGemDaily();

    public void TickBonusGemDaily() => dataCreatePlayer!.TickBonusGemDaily();
}
