namespace Game;

/// What a reward, price or requirement is. The numbers stand in saves and tables.
public enum TypeResources
{
    None,
    /// The id is a `TypeResourcesValue`.
    Resources,
    PowerUp,
    /// The id is the hero's, below zero the selected one; the amount is the skin's id.
    Skin,
    Accessory, Level, EventCoin, Materials,
    /// An id below zero is a random recipe of that rarity.
    Recipes,
    Cards, Crystals, KeyItem, Hero, FragmentAccessory,
    /// The id is the rarity.
    FragmentRarityAccessory,
    ChestItem,
    /// Any items of one kind and rarity; counted, never held.
    RarityItem,
    PetSupport, Random,
}

/// The currencies.
public enum TypeResourcesValue
{
    None = -1,
    Gold,
    /// Quests and the store call it gem.
    Soul,
    Skip, Stamina, LadderPoint, CoinNormal, CoinVip, EventCoin,
    /// Granted to the current hero, never held.
    EXP,
    CoinRed, Lantern, Pumpkin, HappyTree, KelvoCoin, NewJourneyPoint, SeashellCoin,
}
