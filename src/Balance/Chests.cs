namespace Balance;

/// <summary>What chests may hold, by their id.</summary>
static class Chests
{
    /// <summary>A range of materials. Each has this weight in the draw, and comes in this amount.</summary>
    sealed record Heap(int From, int To, int Weight, int Least, int Most);

    /// <param name="Recipes">The weight of a recipe, by its rarity.</param>
    /// <param name="RelicsOfTen">Relics come more often when ten are opened.</param>
    sealed record Chest(Heap[] Heaps, int[] Recipes, int RelicsOfTen);

    /// <summary>The lights of the first stages are no treasure, so this chest and the legendary one only have later ones.</summary>
    static readonly Chest Diamond = new([new(11, 11, 180, 3, 6), new(12, 12, 60, 1, 3)], [0, 0, 24, 14, 5, 1], 2);

    static readonly IReadOnlyList<Chest> All =
    [
        new([new(0, 5, 100, 3, 6), new(6, 9, 60, 1, 3), new(10, 10, 60, 1, 2)], [20, 6, 0, 0, 0, 0], 0),
        new([new(0, 5, 60, 6, 12), new(6, 9, 50, 4, 8), new(10, 10, 60, 2, 4), new(11, 11, 40, 1, 2)], [10, 16, 10, 2, 0, 0], 0),
        Diamond,
        Diamond,
        new([new(11, 11, 110, 4, 8), new(12, 12, 90, 2, 5)], [0, 0, 8, 20, 16, 4], 8),
    ];

    public static void Write(string folder)
    {
        for (var id = 0; id < All.Count; id++)
            Table.Write($"{folder}/CrateData/Chest_Drop_{id}.csv", "reward,singleRate,multiRate", Rows(All[id]));
    }

    static IEnumerable<string> Rows(Chest chest) =>
    [
        .. from heap in chest.Heaps
           from material in Enumerable.Range(heap.From, heap.To - heap.From + 1)
           select $"Materials:{material}:{heap.Least}:{heap.Most},{heap.Weight},{heap.Weight}",
        .. from rarity in Enum.GetValues<RarityType>()
           where (int)rarity < chest.Recipes.Length && chest.Recipes[(int)rarity] > 0
           from treasure in Treasures.Of(rarity)
           let weight = chest.Recipes[(int)rarity]
           select $"Recipes:{treasure.Id}:1:1,{weight},{(rarity == RarityType.RELIC ? chest.RelicsOfTen : weight)}",
    ];
}
