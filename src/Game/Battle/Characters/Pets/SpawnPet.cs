namespace Game;

/// <summary>The pets of one kind, ready to be called.</summary>
public sealed class SpawnPet
{
    readonly SceneObject? pet;

    public SpawnPet(int idPet)
    {
        pet = ObjectDataManager.Instance.GetPet(idPet)?.Object;
        if (pet != null) SmartPool.Preload(pet, 1);
    }

    public SceneObject? GetObject() => pet == null ? null : SmartPool.Spawn(pet, default);
}
