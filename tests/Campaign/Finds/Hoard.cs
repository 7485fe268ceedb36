/// <summary>
/// What a player has found after some hours on the road, two steps forwards and one back, and what he could make of it.
/// After the last land he begins again on the next difficulty.
/// </summary>
/// <param name="stays">Otherwise he never steps back.</param>
sealed class Hoard(bool stays = true)
{
    const int FightsEachHour = 24, StepsBackEvery = 3, PerPlace = 99, Players = 50;

    /// <summary>
    /// The stages of one difficulty; steps count on through all difficulties.
    /// </summary>
    static readonly int Stages = UtilityGame.MAX_MAP_IN_CAMPAIGN * UtilityGame.MAX_STAGE_IN_MAP;

    readonly Dictionary<int, int> materials = [];
    readonly List<int> recipes = [];
    readonly List<AccessoryData> made = [];
    /// <summary>
    /// Fights counts steps back too; reached is the next new step, counted from 0, and grows only
    /// on the way forwards.
    /// </summary>
    int fights, reached, others;
    double paid;

    /// <summary>One line for each of these hours.</summary>
    public static IEnumerable<string> After(params int[] hours)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        var hoard = new Hoard();
        // The hoard is carried on from hour to hour, so the hours should rise: 1 and 5 stop after
        // 24 and 120 fights.
        foreach (var hour in hours)
        {
            while (hoard.fights < hour * FightsEachHour) hoard.Fight();
            yield return hoard.ToString(hour);
        }
    }

    /// <summary>The gold that players have paid for making jewels when they come to each stage, on average.</summary>
    public static IReadOnlyList<double> Paid(bool stays)
    {
        var gold = new double[Stages];
        for (var player = 0; player < Players; player++)
        {
            var hoard = new Hoard(stays);
            for (var stage = 0; stage < Stages; stage++)
            {
                // Noted before the first fight there, so the first stage shows 0 and each later
                // one what was paid on the way to it. A step back leaves reached alone, hence the
                // inner loop.
                gold[stage] += hoard.paid / Players;
                while (hoard.reached == stage) hoard.Fight();
            }
        }
        return gold;
    }

    void Fight()
    {
        // Fights 1 and 2 go forwards, 3 goes back. Once each step is reached he only goes back,
        // even when stays is false.
        var back = ++fights % StepsBackEvery == 0 && stays || reached == Stages * UtilityGame.listTypeMap.Length;
        // Going back draws from no further than one difficulty behind, and not below step 0.
        var (difficulty, map, place) = Stage(back ? Dice.Between(Math.Max(0, reached - Stages), reached) : reached++);
        var given = DropGroups.Given(map, place);
        foreach (var group in DropGroups.Open(difficulty, map, place))
        {
            if (group.GetItemRandom() is { } found) Take(found.type, found.id, found.value);
            if (group.IsSure) given.Add(group.group);
        }
        // Each fight may bring the missing material, so all waiting recipes are tried again.
        // Backwards, because Make removes the one at its place and only those already tried move
        // up.
        for (var i = recipes.Count - 1; i >= 0; i--) Make(i);
    }

    /// <summary>
    /// All three count from 0. If a land had 10 stages and a difficulty 100, step 123 would be
    /// difficulty 1, map 2, place 3.
    /// </summary>
    static (TypeLevelMap Difficulty, int Map, int Place) Stage(int step) =>
        (UtilityGame.listTypeMap[step / Stages], step % Stages / UtilityGame.MAX_STAGE_IN_MAP, step % UtilityGame.MAX_STAGE_IN_MAP);

    void Take(TypeResources type, int id, int count)
    {
        // Materials are kept as one sum for each id, recipes as one entry for each piece, so that
        // each can be made by itself.
        if (type == TypeResources.Materials) materials[id] = materials.GetValueOrDefault(id) + count;
        else if (type == TypeResources.Recipes) recipes.AddRange(Enumerable.Repeat(id, count));
        else if (type == TypeResources.Accessory) made.Add(AccessoriesHelper.GetAccessoryData(id));
        else others += count;
    }

    void Make(int place)
    {
        var recipe = AccessoriesHelper.GetRecipesData(recipes[place]);
        // A material never found counts 0. The check covers the whole recipe before anything is
        // taken; a recipe that fails it stays in the list.
        if (recipe.materialsRequired.Exists(needed => materials.GetValueOrDefault(needed.idMat) < needed.count)) return;
        foreach (var needed in recipe.materialsRequired) materials[needed.idMat] -= needed.count;
        made.Add(AccessoriesHelper.GetAccessoryData(recipe.idAccessory));
        // Gold is only added up, and no purse holds him back.
        paid += recipe.craftPriceGold;
        recipes.RemoveAt(place);
    }

    string ToString(int hours)
    {
        var jewels = made.GroupBy(jewel => jewel.rarity).OrderBy(rank => rank.Key).Select(rank => $"{rank.Count()} {rank.Key}");
        var (difficulty, map, place) = Stage(reached - 1);
        // Each recipe takes a place, and each material as many as its stacks of 99, rounded up: 99
        // take one, 100 take two.
        var places = recipes.Count + materials.Values.Sum(count => (count + PerPlace - 1) / PerPlace);
        return $"{hours,3} h, up to {difficulty} {map + 1}-{place + 1}: "
            + $"{made.Count} jewels ({string.Join(", ", jewels)}), {made.Select(jewel => jewel.id).Distinct().Count()} kinds; "
            + $"{recipes.Count} recipes wait, {materials.Values.Sum()} materials, {places} places taken, {others} other finds";
    }
}
