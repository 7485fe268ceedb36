namespace Game;

/// <summary>The offer of several heroes for new players, and what the player chose.</summary>
[Short("""
    ihs=idHeroSelected ipb=idPackBought mpi=mostPopularId te=timeEvent tel=timeEventLoop ias=isAutoShow ive=isValidEvent ile=isLoopEvent
    ipc=isPurchase
    """)]
public sealed class UserDataLegendarySquad
{
    public List<int> idHeroSelected = [], idPackBought = [];
    public int mostPopularId;
    /// <summary>The time of the offer, and the same time with the pause after it.</summary>
    public TimeEvent timeEvent = new(), timeEventLoop = new();
    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow;
    /// <summary>The offer runs; the pause runs.</summary>
    public bool isValidEvent, isLoopEvent;
    /// <summary>The goods of some purchase are being handed out right now.</summary>
    public bool isPurchase;

    public void Begin(DateTime now, DateTime end, DateTime endOfPause)
    {
        idHeroSelected.Clear();
        timeEvent = new() { timeStart = UtilityGame.ConvertTimeToString(now), timeEnd = UtilityGame.ConvertTimeToString(end) };
        timeEventLoop = new() { timeStart = timeEvent.timeStart, timeEnd = UtilityGame.ConvertTimeToString(endOfPause) };
        (isAutoShow, isValidEvent, isLoopEvent) = (true, true, false);
    }

    /// <summary>The pause begins.</summary>
    public void End() => (isValidEvent, isLoopEvent) = (false, true);

    /// <summary>Ends offer and pause.</summary>
    public void Stop() => isAutoShow = isValidEvent = isLoopEvent = false;

    /// <summary>Ends what is over, even after weeks without a visit. A start in the future was stamped by a clock that ran ahead.</summary>
    public void KeepTime(DateTime now)
    {
        if (timeEvent.timeStart == "") return;
        if (now > timeEventLoop.EndTime || now < UtilityGame.ConvertStringTime(timeEvent.timeStart)) Stop();
        else if (isValidEvent && now >= timeEvent.EndTime) End();
    }
}
