namespace Game;

/// Packs of heroes to choose from, for new players.
public sealed class UserDataLegendarySquad
{
    public List<int> idHeroSelected = [], idPackBought = [];
    public int mostPopularId;
    /// The offer, and the same with the pause that follows.
    public TimeEvent timeEvent = new(), timeEventLoop = new();
    /// The window still has to open by itself, once.
    public bool isAutoShow;
    /// The offer runs, or its pause.
    public bool isValidEvent, isLoopEvent;
    /// A pack is being handed out right now.
    public bool isPurchase;
}
