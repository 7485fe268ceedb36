namespace Game;

/// <summary>What a reward, price or requirement is. The numbers stand in saves and tables.</summary>
public enum TypeResources
{
    None,
    /// <summary>The id is a `TypeResourcesValue`.</summary>
    Resources,
    PowerUp,
    /// <summary>The id is the hero's, below zero the selected one; the amount is the skin's id.</summary>
    Skin,
    Accessory, Level, EventCoin, Materials,
    /// <summary>An id below zero is a random recipe of that rarity.</summary>
    Recipes,
    Cards, Crystals, KeyItem, Hero, FragmentAccessory,
    /// <summary>The id is the rarity.</summary>
    FragmentRarityAccessory,
    ChestItem,
    /// <summary>Any items of one kind and rarity; counted, never held.</summary>
    RarityItem,
    PetSupport, Random,
}

/// <summary>The currencies.</summary>
public enum TypeResourcesValue
{
    None = -1,
    Gold,
    /// <summary>Quests and the store call it gem.</summary>
    Soul,
    Skip, Stamina, LadderPoint, CoinNormal, CoinVip, EventCoin,
    /// <summary>Granted to the current hero, never held.</summary>
    EXP,
    CoinRed, Lantern, Pumpkin, HappyTree, KelvoCoin, NewJourneyPoint, SeashellCoin,
}
