/*
 * Guards the spin counters and reward ratios: setters ignore values out of range, and getters
 * apply the lower and upper bounds. For experience and gold, a permanent ratio competes with a
 * limited one, which Unexpired resets when its time is over. The bet ratios are stored as whole
 * percents and read as factors.
 */
using static Game.UtilityGame;

namespace Game;

/// <summary>What multiplies the player's rewards.</summary>
public partial class DataCreatePlayer
{
    const int MostForVideo = 10;

    public int LuckyPointNormal { get => _luckyPointNormal; set => SetPoints(ref _luckyPointNormal, value); }
    public int LuckyPointVip { get => _luckyPointVip; set => SetPoints(ref _luckyPointVip, value); }
    public int IdSpinNormal { get => _idSpinNormal; set => SetPoints(ref _idSpinNormal, value); }
    public int IdSpinVip { get => _idSpinVip; set => SetPoints(ref _idSpinVip, value); }

    static void SetPoints(ref int field, int value)
    {
        if (value >= 0) field = value;
    }

    /// <summary>The permanent ratio only rises.</summary>
    public int RatioExp
    {
        // The larger ratio counts, not the product: 2 for good and 3 for a while give 3, then 2
        // again.
        get => Math.Max(1, Math.Max(ratioExp, LimitedRatioExp));
        set => ratioExp = Math.Max(ratioExp, value);
    }

    public int RatioGold
    {
        get => Math.Max(1, Math.Max(ratioGold, LimitedRatioGold));
        set => ratioGold = Math.Max(ratioGold, value);
    }

    /// <summary>Ends at a time that stands in the preferences.</summary>
    public int LimitedRatioExp
    {
        get => Unexpired(ref limitedRatioExp, ExpiryDateLimitedExpRatio);
        set => SetAboveZero(ref limitedRatioExp, value);
    }

    public int LimitedRatioGold
    {
        get => Unexpired(ref limitedRatioGold, ExpiryDateLimitedGoldRatio);
        set => SetAboveZero(ref limitedRatioGold, value);
    }

    int Unexpired(ref int ratio, string expiryKey)
    {
        // Without a readable expiry the ratio stays in force. Once expired, the field and the
        // preference are cleared together, so later reads skip the lookup.
        if (ratio > 1 && Records.TryRead<TimeInGame>(Preferences.Text(expiryKey), out var expiry) && expiry.DateTime < Clock.Local)
        {
            ratio = 1;
            Preferences.Delete(expiryKey);
        }
        return ratio;
    }

    public float RatioBetLimit
    {
        // A stored 150 reads as 1.5, and anything below 100 as 1.
        get => Math.Max(1, ratioBetLimit / 100f);
        set => SetAboveZero(ref ratioBetLimit, Percent(value));
    }

    public float RatioBetLose
    {
        get => ratioBetLose / 100f;
        set => SetAboveZero(ref ratioBetLose, Percent(value));
    }

    public int MultiRewardVideo
    {
        // The limit applies on reading only: 25 is stored as 25 and read as 10.
        get => Math.Clamp(_multiRewardVideo, 1, MostForVideo);
        set => SetAboveZero(ref _multiRewardVideo, value);
    }

    /// <summary>
    /// The cast drops fractions of a percent: 0.005 becomes 0, which SetAboveZero then ignores.
    /// </summary>
    static int Percent(float ratio) => (int)(ratio * 100);

    static void SetAboveZero(ref int field, int value)
    {
        if (value > 0) field = value;
    }
}
