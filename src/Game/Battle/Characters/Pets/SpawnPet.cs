namespace Game;

/// The pets of one kind, ready to be called.
public sealed class SpawnPet(int idPet)
{
    public readonly int idPet = idPet;
    readonly SceneObject? pet = ObjectDataManager.Instance.GetPet(idPet)?.Object;

    public SceneObject? GetObject() => pet == null ? null : SmartPool.Spawn(pet, default);
}
