namespace Game;

/// <summary>Packs of heroes to choose from, for new players.</summary>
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
    /// <summary>A pack is being handed out right now.</summary>
    public bool isPurchase;
}
