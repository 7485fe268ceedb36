namespace Game;

/// <summary>A wheel that chooses what is on sale.</summary>
[Short("iog=isBuyOrigin ip=idPack rf=rollFreeTurn ir=idBundle pr=idBundleSpin te=timeEvent")]
public sealed class UserDataEventWeekendOffer : EventRecord
{
    const int Nothing = -1;

    public bool rollFreeTurn;
    /// <summary>What was won was bought itself, not what stands in for it.</summary>
    public bool isBuyOrigin;
    public int idPack = Nothing;
    /// <summary>Bought, and won.</summary>
    public int idBundle = Nothing, idBundleSpin = Nothing;
}
