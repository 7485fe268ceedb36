/*
 * Checks the order that Inventory.SortAll gives each kind of item, and the number of places at
 * which a bag counts as full. The sorting test puts a small table of its own before the real
 * content, so rarities are known. The other test sets the number of unlocked places and compares
 * the answers for several kinds of resources.
 */
using Content;

public class BagTests
{
    /// <summary>Three accessories and their recipes.</summary>
    sealed class Rarities : IAssetSource
    {
        /// <summary>
        /// Recipes have no rarity here: it has to be found through idAccessory. Recipe 5 makes
        /// accessory 7, recipe 1 makes 3 and recipe 2 makes 10.
        /// </summary>
        static readonly AccessoriesData Tables = new()
        {
            listAccessoriesData = [new() { id = 3, rarity = RarityType.LENGENDARY }, new() { id = 7, rarity = RarityType.LENGENDARY }, new() { id = 10, rarity = RarityType.ELITE }],
            listRecipesData = [new() { id = 1, idAccessory = 3 }, new() { id = 2, idAccessory = 10 }, new() { id = 5, idAccessory = 7 }],
        };

        public IEnumerable<string> Paths => ["Accessories/AccessoriesData"];
        public object? Load(string path, Type type) => type == typeof(AccessoriesData) ? Tables : null;
    }

    [Fact]
    public void The_rarest_come_first_and_equal_ones_keep_their_order()
    {
        using var game = Headless.Start(1, [new Rarities(), .. GameContent.Sources]);
        var bags = new Inventory
        {
            accessories = [new() { idItem = 10 }, new() { idItem = 3, level = 1 }, new() { idItem = 3, level = 5 }, new() { idItem = 7 }],
            recipes = [new() { idItem = 1 }, new() { idItem = 2 }, new() { idItem = 5 }],
            materials = Stacks(5, 2, 5, 1),
            fragmentRarityAccessories = Stacks(5, 2, 5, 1),
        };
        bags.SortAll();
        // Within a rarity the higher id leads, and within an id the higher level, so elite 10
        // comes last in spite of its id.
        Assert.Equal([(7, 0), (3, 5), (3, 1), (10, 0)], bags.accessories.Select(item => (item.idItem, item.level)));
        Assert.Equal([5, 1, 2], bags.recipes.Select(item => item.idItem));
        // Materials rise by id while fragments fall; in both, the two stacks of id 5 stay in the
        // order 0, 2.
        Assert.Equal([(1, 3), (2, 1), (5, 0), (5, 2)], bags.materials.Select(item => (item.idItem, item.count)));
        Assert.Equal([(5, 0), (5, 2), (2, 1), (1, 3)], bags.fragmentRarityAccessories.Select(item => (item.idItem, item.count)));

        // The count holds the place in the unsorted list, which shows whether equal ids were
        // swapped.
        static List<ItemStack> Stacks(params int[] ids) => [.. ids.Select((id, place) => new ItemStack { idItem = id, count = place })];
    }

    /// <summary>Materials and recipes fill 6 places, cards and fragments 17.</summary>
    [Theory]
    [InlineData(6, true, true)]
    [InlineData(7, false, true)]
    [InlineData(17, false, true)]
    [InlineData(18, false, false)]
    public void Large_stacks_fill_several_places(int places, bool materialsFull, bool othersFull)
    {
        using var player = new Player();
        player.Device.slotInventoryUnlockFree = places;
        var bags = player.Device.Inventory;
        // 250 takes three places and 99 one; the two recipes add one each, which makes 6.
        bags.materials.AddRange([new() { count = 250 }, new() { count = 99 }]);
        bags.recipes.AddRange([new(), new()]);
        bags.cards.Add(new() { count = 1500 });
        bags.fragmentAccessories.Add(new() { count = 1500 });
        bags.chestItem.Add(new() { count = 5000 });
        // KeyItem stands for the cards and fragments here, and the 5000 chests fill nothing even
        // with 6 places.
        Assert.Equal((materialsFull, materialsFull, othersFull, false),
            (bags.IsFullSlot(TypeResources.Recipes), !bags.IsDropInGame, bags.IsFullSlot(TypeResources.KeyItem), bags.IsFullSlot(TypeResources.ChestItem)));
    }
}
