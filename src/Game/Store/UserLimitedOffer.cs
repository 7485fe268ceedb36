namespace Game;

/// Packs that are on offer for a while, and again after a pause.
public sealed class UserLimitedOffer
{
    const int Packs = 15, FirstAfterBattle = 9;

    /// By pack: it still has to be offered after a lost battle.
    public List<bool> openEndGames = [.. Enumerable.Range(0, Packs).Select(pack => pack >= FirstAfterBattle)];
    /// By pack: it was bought there.
    public List<bool> buyEndGames = [.. new bool[Packs]];
    /// What was bought since its pack is on offer, by id.
    public List<int> listBought = [];
    public List<UserDataPack> dataPackList = [];
}

public sealed class UserDataPack
{
    public int id;
    public TimeInGame timeStart = new();
    /// How often any of it was bought, ever.
    public int numberBuy;
    /// Seen since it is on offer.
    public bool viewed;
}
