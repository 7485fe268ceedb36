namespace Game;

/// <summary>How far the player is with the gifts for staying, which begin anew each day.</summary>
[Short("ioc=idOnlineGiftCurent tlr=timeInGameFromLastReceive")]
public sealed class UserDataOnlineGift
{
    /// <summary>The next gift, by position.</summary>
    public int idOnlineGiftCurent;
    /// <summary>Seconds of play since the last gift.</summary>
    [Ticks] public int timeInGameFromLastReceive;

    DataOnlineGift? Next => ObjectDataManager.Instance.onlinegiftData.listDataOnlineGift.ElementAtOrDefault(idOnlineGiftCurent);

    /// <summary>Seconds until the next gift; 0 when it can be taken, and when today's are all taken.</summary>
    public int Left => Math.Max(0, (Next?.TimeRequired ?? 0) - timeInGameFromLastReceive);

    public bool IsReady => Next != null && Left == 0;

    public void GoOn()
    {
        idOnlineGiftCurent++;
        timeInGameFromLastReceive = 0;
    }

    public void Restart() => idOnlineGiftCurent = timeInGameFromLastReceive = 0;
}
