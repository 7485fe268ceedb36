/*
 * Puts the bags in order, each by its own rule, without replacing the list objects. Plain stacks
 * go by rising id through SortById, pieces tied to an accessory go by rarity through RarestFirst,
 * and Put writes either order back.
 */
namespace Game;

/// <summary>Equal entries keep their order.</summary>
public partial class Inventory
{
    public void SortAll()
    {
        SortMaterials();
        SortRecipes();
        SortAccessories();
        SortCard();
        SortCrystal();
        SortKeyItem();
        SortFragmentAccessories();
        SortFragmentReratyAccessories();
    }

    public void SortMaterials() => SortById(materials);
    public void SortCard() => SortById(cards);
    public void SortCrystal() => SortById(crystals);
    public void SortKeyItem() => SortById(keyItem);
    public void SortFragmentReratyAccessories() =>
        Put(fragmentRarityAccessories, fragmentRarityAccessories.OrderByDescending(item => item.idItem));

    /// <summary>
    /// A recipe ranks by the rarity of the accessory it makes, but ties are broken by the recipe's
    /// own id.
    /// </summary>
    public void SortRecipes() =>
        Put(recipes, RarestFirst(recipes, item => AccessoriesHelper.GetRecipesData(item.idItem).idAccessory));

    public void SortAccessories() =>
        Put(accessories, RarestFirst(accessories, item => item.idItem).ThenByDescending(item => item.level));

    public void SortFragmentAccessories() =>
        Put(fragmentAccessories, RarestFirst(fragmentAccessories, item => item.idItem));

    static void SortById(List<ItemStack> list) => Put(list, list.OrderBy(item => item.idItem));

    /// <summary>
    /// Rarest first, then highest id: rarities 3, 5, 5 with ids 9, 2, 7 come out as ids 7, 2, 9.
    /// </summary>
    static IOrderedEnumerable<T> RarestFirst<T>(List<T> list, Func<T, int> accessory) where T : ItemAccessories =>
        list.OrderByDescending(item => AccessoriesHelper.GetAccessoryData(accessory(item)).rarity).ThenByDescending(item => item.idItem);

    /// <summary>The list stays the same one: the ledger holds it too.</summary>
    static void Put<T>(List<T> list, IEnumerable<T> order)
    {
        // The order is a lazy query over this same list, so it must be copied out before Clear, or
        // nothing would be left to add.
        T[] sorted = [.. order];
        list.Clear();
        list.AddRange(sorted);
    }
}
