/*
 * Keeps the pack on sale and the purchases made from it, with one reset that renews both.
 */
namespace Game;

[Short("te=timeEvent be=boughtEvent", Stay = "Chosen anew: idpack")]
public sealed class UserDataEventSale : EventRecord
{
    const int Unknown = -1;

    /// <summary>
    /// Below zero means that no pack is chosen yet. LostProperty.Offers puts the planned one here
    /// when it is first read.
    /// </summary>
    public int idpack = Unknown;
    public List<RewardedExchange> boughtEvent = [];

    public int GetNumberBuy(int id) => RewardedExchange.Times(boughtEvent, id);

    public void AddBuyComplete(int id) => RewardedExchange.Count(boughtEvent, id);

    public void ClearData(int idPackNew)
    {
        idpack = idPackNew;
        boughtEvent = [];
        Preferences.Set(ControlUIEventNotice.KeyKnown, 0);
    }

    /// <summary>After the last pack comes the first one again. Purchases stay counted.</summary>
    public void TurnTo(int pack, int packs) => idpack = pack < packs ? pack : 0;
}
