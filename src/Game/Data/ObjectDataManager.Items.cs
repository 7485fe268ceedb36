/*
 * Looks up PVP data and pet support rows, asking Assets anew on each call.
 */
namespace Game;

public partial class ObjectDataManager
{
    public ManagerPVPData? managerPvpData => Assets.Get<ManagerPVPData>("Prefabs/PVPData");

    /// <summary>
    /// A missing table gives null.
    /// </summary>
    public PetSupportData? GetPetSuportData(int id) =>
        Assets.Get<DataPetSupport>("Data/PetSupportData")?.listPetSupportData.Find(pet => pet.id == id);
}
