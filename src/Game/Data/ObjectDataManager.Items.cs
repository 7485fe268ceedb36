namespace Game;

public partial class ObjectDataManager
{
    public PetSupportData? GetPetSuportData(int id) =>
        Assets.Get<DataPetSupport>("Data/PetSupportData")?.listPetSupportData.Find(pet => pet.id == id);
}
