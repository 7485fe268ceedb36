namespace Game;

public partial class ObjectDataManager
{
    /// <summary>Opponents in the arena.</summary>
    public ManagerPVPData? managerPvpData => Assets.Get<ManagerPVPData>("Prefabs/PVPData");
}
