/// <summary>There is a picture for every name that the tables and the game ask for, and no name has two.</summary>
class IconsExist : ContentRule
{
    /// <summary>
    /// The name of a currency's icon is asked for with an amount, so each currency is tried with
    /// small and large ones.
    /// </summary>
    static readonly int[] Amounts = [1, 1_000, 5_000, 10_000, 50_000, 500_000, 5_000_000];

    public override IEnumerable<string> Breaches()
    {
        // Regions of all icon atlases go into one lookup, so a name that occurs in two different
        // atlases is found as a double, just like one that occurs twice in the same atlas.
        var icons = Assets.All<Atlas>("Icons").SelectMany(atlas => atlas.Regions).ToLookup(icon => icon.Name);
        return
        [
            .. Names().Distinct().Where(name => !icons.Contains(name)).Select(name => $"there is no icon \"{name}\""),
            .. icons.Where(same => same.Count() > 1).Select(same => $"two icons are called \"{same.Key}\""),
        ];
    }

    static AccessoriesData Goods => Data.accessoriesData;

    /// <summary>
    /// Gathers names from the tables first, then from the functions that make them up. Duplicates
    /// are welcome, since Breaches drops them. The cast to BaseItem lets lists of different item
    /// types stand in one collection. The range for characters includes MAX_HERO itself: a maximum
    /// of 5 would give 0 to 5.
    /// </summary>
    static IEnumerable<string> Names() =>
    [
        .. Data.skillCollection.ListSkill.Select(skill => skill.SpriteName),
        .. Data.heroCollection.ListHero.Select(hero => hero.SpriteName),
        .. Data.equipmentCollection.ListWeapon.Concat(Data.equipmentCollection.ListArmor).Append(Data.equipmentCollection.Ring)
            .Append(Data.equipmentCollection.Armulet)
            .SelectMany(gear => gear.ListEquipmentLink).Select(look => look.Icon),
        .. ((IEnumerable<BaseItem>)
        [
            .. Goods.listAccessoriesData,
            .. Goods.listRecipesData,
            .. Goods.listMaterialData,
            .. Goods.listCardData,
            .. Goods.listCrystalData,
            .. Goods.listKeyItemData,
            .. Goods.listFragmentAccessoryData,
            .. Goods.listFragmentRarityData,
            .. Goods.ChestItemData,
            .. Goods.RarityItemData,
        ]).Select(item => item.spriteName),
        .. Enumerable.Range(0, UtilityGame.MAX_HERO + 1).Select(UtilityGame.GetSpriteNameCharacter),
        .. from currency in Enum.GetValues<TypeResourcesValue>()
           where currency != TypeResourcesValue.None
           from amount in Amounts
           select UtilityGame.GetSpriteNameResources((int)currency, amount),
    ];
}
