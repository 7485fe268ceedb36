namespace Game;

/// <summary>How often the prizes of a wheel can be changed for free. Used chances come back one after the other.</summary>
public readonly record struct FreeRefreshes(TypeLuckyPrize Wheel)
{
    static LuckyPrizeData Data => ObjectDataManager.Instance.luckyprizeData;
    static TimeSpan Pause => TimeSpan.FromSeconds(Data.timeRefreshFree);

    string KeyLeft => "TURNRESETLUCKYWHEEL" + Wheel;
    string KeySince => "TIMELASTRESETLUCKYWHEEL" + Wheel;

    int Saved => Math.Clamp(Preferences.Whole(KeyLeft, Data.freeRefreshMax), 0, Data.freeRefreshMax);

    /// <summary>When the wait for the next chance began.</summary>
    DateTime Since => TimeText.TryRead(Preferences.Text(KeySince), out var since) && since < Today.Now ? since : Today.Now;

    int Returned => Saved < Data.freeRefreshMax ? (int)Math.Min((Today.Now - Since) / Pause, Data.freeRefreshMax - Saved) : 0;

    public int turnFreeReset => Saved + Returned;

    /// <summary>How long until the next chance is back. 0 when all are there.</summary>
    public TimeSpan Wait => turnFreeReset == Data.freeRefreshMax ? default : Since + (Returned + 1) * Pause - Today.Now;

    public void Use()
    {
        var (left, since) = (turnFreeReset, turnFreeReset == Data.freeRefreshMax ? Today.Now : Since + Returned * Pause);
        Preferences.Set(KeyLeft, left - 1);
        Preferences.Set(KeySince, UtilityGame.ConvertTimeToString(since));
    }
}
