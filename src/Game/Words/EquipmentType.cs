/*
 * Numbers the equipment slots from `None`, 0, to `Amulet`, 4.
 */
namespace Game;

public enum EquipmentType { None, Weapon, Armor, Ring, Amulet }
