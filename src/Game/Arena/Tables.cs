/*
 * Offers the tables of arena and ladder as properties, each of which passes its own backing field
 * by reference to Table, together with the LoadResourceController method that loads it.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataRankLadder rankladderData => Table(ref field, static from => from.LoadRankLadder());
    public DataLadderShop laddershopData => Table(ref field, static from => from.LoadLadderShop());

    /// <summary>Opponents in the arena.</summary>
    public ManagerPVPData managerPvpData => Table(ref field, static from => from.LoadManagerPVP());
}

public sealed partial class LoadResourceController
{
    public DataRankLadder? LoadRankLadder() => Load<DataRankLadder>();
    public DataLadderShop? LoadLadderShop() => Load<DataLadderShop>();
    public ManagerPVPData? LoadManagerPVP() => Load<ManagerPVPData>();
}
