namespace Game;

/// <summary>A premium tier, and all that its members have.</summary>
public sealed class PremiumUserData
{
    public int id;

    /// <summary>How many lives a hero has in a battle. All but the first cost gems.</summary>
    public int slotReviveGem;

    /// <summary>More places in each bag.</summary>
    public int slotInventory;

    /// <summary>Factors on what other players get.</summary>
    public int multiplierLootMaterials, multiplierEXP, multiplierGold, multiplierDailyReward, multiplierBetValue, multiRewardVideo;

    /// <summary>The share of a lost bet that stays with the player.</summary>
    public float losePvpBetReduce;

    /// <summary>The hero may play by himself.</summary>
    public bool autoMode;

    /// <summary>Survival turns on sale each day, and the souls that one costs.</summary>
    public int turnSurvivalBuy, turnSurvivalPrice;

    /// <summary>The same for each raid.</summary>
    [Column("turnRaidBuy")] public int turnRaid;
    [Column("turnPrice")] public int priceTurn;

    /// <summary>Battles of a stage that may be skipped each day, on top of the stage's own.</summary>
    public int extraSkip;

    /// <summary>What comes by itself each day, and what is for sale once a day.</summary>
    public List<Item> items { get; }
    public List<Item> listItem { get; }
    public Item? pricePackage { get; }

    public PremiumUserData(TableRow row)
    {
        row.Fill(this);
        items = AccessoriesHelper.GetListItemFromDictionary(row, "dailyItem");
        listItem = row.Read("dailyPackage",
            cell => cell.Split('~', StringSplitOptions.RemoveEmptyEntries).Select(text => new Item(text)).ToList());
        if (listItem.Count > 0) pricePackage = row.Read("dailyPackagePrice", cell => new Item(cell));
    }

    /// <summary>What the player gets for what he has found.</summary>
    public ItemGroup Loot(Dictionary<TypeResources, Dictionary<int, int>> found)
    {
        var loot = new ItemGroup();
        foreach (var (kind, items) in found)
            foreach (var (id, quantity) in items)
                loot.allItem.Add(kind == TypeResources.Materials
                    ? Times(multiplierLootMaterials, new(kind, id, quantity))
                    : new(kind, id, quantity));
        return loot;
    }

    /// <summary>What the daily gift is for this player. There is only one of a jewel, costume or companion.</summary>
    public Item DailyGift(Item gift) =>
        gift.type is TypeResources.Skin or TypeResources.PetSupport or TypeResources.Hero or TypeResources.Accessory
            or TypeResources.FragmentAccessory or TypeResources.FragmentRarityAccessory
            ? gift
            : Times(multiplierDailyReward, gift);

    static Item Times(int factor, Item item) => new(item.type, item.id, (int)Math.Min((long)item.value * factor, int.MaxValue));

    /// <summary>The number that stands beside a right in the list.</summary>
    public int ValueOf(string right) => right switch
    {
        "x_starter_gift" => multiplierDailyReward,
        "x_gold_forever" => multiplierGold,
        "x_reward_video" => multiRewardVideo,
        "increase_material_number" => multiplierLootMaterials,
        "can_buy_turn_revive" => slotReviveGem,
        "can_buy_turn_in_raid" => turnRaid,
        "can_buy_turn_in_survival" => turnSurvivalBuy,
        "extra_skip" => extraSkip,
        "increase_slot_inventory" => slotInventory,
        "auto_mode_enable" => autoMode ? 1 : 0,
        _ => throw new FormatException($"Nobody knows the right \"{right}\"."),
    };
}

/// <summary>A line in the list of members' rights, and the tiers that have it.</summary>
public sealed class PremiumUserLocalize
{
    public int id;

    /// <summary>The key of its text.</summary>
    public string localize = "";

    /// <summary>Its picture, and how the number is written beside it. "" for a right without one.</summary>
    public string icon = "", amount = "";
    public bool normal, gold, platinum, diamond, luxury, supreme, bigBoss;

    public bool IsUnlockFeature(int tier) => tier switch
    {
        1 => gold,
        2 => platinum,
        3 => diamond,
        4 => supreme,
        5 => luxury,
        6 => bigBoss,
        _ => false,
    };
}
