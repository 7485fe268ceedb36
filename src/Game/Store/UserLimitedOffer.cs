namespace Game;

/// <summary>Packs that are on offer for a while, and again after a pause.</summary>
public sealed class UserLimitedOffer
{
    const int Packs = 15, FirstAfterBattle = 9;

    /// <summary>By pack: it still has to be offered after a lost battle.</summary>
    public List<bool> openEndGames = [.. Enumerable.Range(0, Packs).Select(pack => pack >= FirstAfterBattle)];
    /// <summary>By pack: it was bought there.</summary>
    public List<bool> buyEndGames = [.. new bool[Packs]];
    /// <summary>What was bought since its pack is on offer, by id.</summary>
    public List<int> listBought = [];
    public List<UserDataPack> dataPackList = [];
}

public sealed class UserDataPack
{
    public int id;
    public TimeInGame timeStart = new();
    /// <summary>How often any of it was bought, ever.</summary>
    public int numberBuy;
    /// <summary>Seen since it is on offer.</summary>
    public bool viewed;
}
