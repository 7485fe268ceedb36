namespace Game;

/// A wheel that chooses what is on sale.
public sealed class UserDataEventWeekendOffer
{
    const int Nothing = -1;

    public bool rollFreeTurn;
    /// What was won was bought itself, not what stands in for it.
    public bool isBuyOrigin;
    public int idPack = Nothing;
    /// Bought, and won.
    public int idBundle = Nothing, idBundleSpin = Nothing;
    public TimeEvent? timeEvent;
}
