using static Game.TypeResources;

namespace Game;

/// <summary>Whether combining a pair has worked, and what came back if not.</summary>
public sealed record Joined(bool Works, ItemGroup Returned);

/// <summary>Two of the same jewel, which become one that does more, if it works.</summary>
/// <param name="Lost">Nothing until it is chosen.</param>
/// <param name="Help">A card or a crystal, or nothing.</param>
public readonly record struct JewelPair(ItemAccessories Grows, ItemAccessories? Lost, ItemAccessories? Help)
{
    /// <summary>Cards by id. When combining fails, card 0 saves the level, card 1 also half of the materials, and card 2 the second jewel instead.</summary>
    const int ReturnsMaterials = 1, NoCard = -1;

    /// <summary>Works so much more often, as a share. Players aren't told: only testers set it.</summary>
    public float rateWatchVideo { get; init; }

    AccessoryData Row => AccessoriesHelper.GetAccessoryData(Grows.idItem);
    UpgradeAccessoryData Steps => AccessoriesHelper.GetUpgradeAccessoryData(Row.rarity);

    int Card => Help?.type == Cards ? Help.idItem : NoCard;

    /// <summary>0 where there is no next level.</summary>
    public Item Price(TypeResourcesValue currency)
    {
        var prices = currency == TypeResourcesValue.Gold ? Steps.goldPrices : Steps.soulPrices;
        return new(Resources, (int)currency, prices.ElementAtOrDefault(Grows.level)?.value ?? 0);
    }

    /// <summary>How often it works, and how much more often with a crystal. Both are shares.</summary>
    public float Rate => Steps.combineRate.ElementAtOrDefault(Grows.level)?.rate ?? 0;
    public float Bonus => Help?.type == Crystals ? AccessoriesHelper.GetCrystalData(Help.idItem).value : 0;

    /// <summary>A failure costs the one that grows a level.</summary>
    public bool RisksLevel => Card == NoCard && Grows.level > 0 && Rate + Bonus < 1;

    /// <summary>Price, jewels, help and what comes back are one step. Nothing when the player can't pay.</summary>
    public Joined? Join(Item price)
    {
        var (pair, joined) = (this, default(Joined));
        if (Purchase.Try(price, ItemSources.Combine, $"{Grows.level}", () => joined = pair.Join())) SaveCloudManager.Instance.AutoBackupData();
        return joined;
    }

    Joined Join()
    {
        var (level, works, returned) = ($"{Grows.level}", RandNumber.Random01() <= Rate + Bonus + rateWatchVideo, new ItemGroup());
        // Where nothing can go wrong it hasn't helped.
        if (Help != null && Rate < 1) Ledger.SubResource(new(Help.type, Help.idItem, 1), ItemSources.Combine, level);
        if (works) Grows.level++;
        else if (Card == NoCard) Grows.level = Math.Max(0, Grows.level - 1);
        if (works || Card <= ReturnsMaterials)
            Ledger.SubResource(Accessory, Lost!.idOnInventory, 1, ItemSources.Combine, $"{Grows.level}");
        if (!works && Card == ReturnsMaterials) returned = ReturnHalf(level);
        Deeds.Tell(QuestType.Combine, 1, (int)Row.rarity);
        return new(works, returned);
    }

    /// <summary>Gives back half of the materials that the lost jewel was made of.</summary>
    ItemGroup ReturnHalf(string level)
    {
        var returned = new ItemGroup();
        if (!AccessoriesHelper.IsKnown(Recipes, Lost!.idItem)) return returned;
        foreach (var material in AccessoriesHelper.GetRecipesDataByAccessoryId(Lost.idItem).materialsRequired)
            returned.allItem.Add(new(Materials, material.idMat, (Lost.level + 1) * material.count / 2));
        Ledger.ReceiveItem(returned, ItemSources.CombineFail, level, isBuy: false);
        return returned;
    }
}
