namespace Game;

/// <summary>The player's turn of the umbrella.</summary>
[Short("iog=isBuyOrigin ip=idPack rf=rollFreeTurn ir=idBundle pr=idBundleSpin te=timeEvent")]
public sealed class UserDataEventWeekendOffer : EventRecord
{
    const int Nothing = -1;

    public bool rollFreeTurn;
    /// <summary>The player has bought the offer itself, not the one that replaces it.</summary>
    public bool isBuyOrigin;
    public int idPack = Nothing;
    /// <summary>The offer that was bought, and the place where the umbrella stopped.</summary>
    public int idBundle = Nothing, idBundleSpin = Nothing;
}
