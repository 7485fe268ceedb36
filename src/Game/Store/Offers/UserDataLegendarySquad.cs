namespace Game;

/// <summary>Packs of heroes to choose from, for new players.</summary>
[Short("""
    ihs=idHeroSelected ipb=idPackBought mpi=mostPopularId te=timeEvent tel=timeEventLoop ias=isAutoShow ive=isValidEvent ile=isLoopEvent
    ipc=isPurchase
    """)]
public sealed class UserDataLegendarySquad
{
    public List<int> idHeroSelected = [], idPackBought = [];
    public int mostPopularId;
    /// <summary>The offer, and the same with the pause that follows.</summary>
    public TimeEvent timeEvent = new(), timeEventLoop = new();
    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow;
    /// <summary>The offer runs, or its pause.</summary>
    public bool isValidEvent, isLoopEvent;
    /// <summary>A pack is being handed out right now, of whatever kind.</summary>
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

    /// <summary>For good: the player has company.</summary>
    public void Stop() => isAutoShow = isValidEvent = isLoopEvent = false;

    /// <summary>Also after weeks without a visit, and after a clock that ran ahead.</summary>
    public void KeepTime(DateTime now)
    {
        if (timeEvent.timeStart == "") return;
        if (now > timeEventLoop.EndTime || now < UtilityGame.ConvertStringTime(timeEvent.timeStart)) Stop();
        else if (isValidEvent && now >= timeEvent.EndTime) End();
    }
}
