/*
 * Ranks rarities upwards from `BASIC`, 0; rarity ids are these numbers.
 */
namespace Game;

public enum RarityType { BASIC, COMMON, ELITE, UNIQUE, LENGENDARY, RELIC, ANCIENT }
