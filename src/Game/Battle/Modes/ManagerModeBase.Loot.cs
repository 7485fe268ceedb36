namespace Game;

/// <summary>What lies on the field, and the ways to let something fall there.</summary>
public partial class ManagerModeBase
{
    /// <summary>In the order in which they fell.</summary>
    public readonly List<SceneObject> listCoinInGame = [];

    public readonly List<PickupInGame> listPickup = [];

    /// <summary>Brambles, fire and the like.</summary>
    public readonly List<DamageControllerTrapMap5> listHurtingGround = [];

    /// <summary>Not every mode has it.</summary>
    public FieldLoot? fieldLoot;

    public void DropGold(int value, Vector2 rangeCoin, Vector3 position) => fieldLoot?.DropGold(value, rangeCoin, position);
    public void DropGoldAccessory(PlayerController hero, Vector3 position) => fieldLoot?.DropGoldAccessory(hero, position);
    public BonusInGame? DropBonus(Vector3 position, bool isSure) => fieldLoot?.DropBonus(position, isSure);
    public BonusInGame? CreateBonus(int bonusId, Vector3 position) => fieldLoot?.CreateBonus(bonusId, position);
    public BonusInGame? DropReward() => fieldLoot?.DropReward();
    public void CreateAccessory(Item item, Vector3 position) => fieldLoot?.CreateAccessory(item, position);
}
