namespace Balance;

/// <summary>
/// What stages, monsters and chests hold. A material has a land's number, or 6 to 9 for those of all lands, or 10 to 12 for the lights.
/// </summary>
static class Loot
{
    const int OfAllLands = 6, FirstLight = 10, LastLight = 12;
    /// <summary>The chance of a recipe in percent, by rarity.</summary>
    static readonly int[] RecipeDrops = [30, 24, 18, 12, 9, 7, 5];
    /// <summary>The first stages of the first land drop no recipes, as the player gets one there that he can make at once.</summary>
    const int FirstRecipes = 6;

    public static void Write(string folder)
    {
        for (var land = 0; land < Lands.Count; land++)
            for (var stage = 1; stage <= Lands.StagesEach; stage++)
                Table.Write($"{folder}/MapDrop/Map {land + 1}/MapDropLucky_{land + 1}_{stage}.csv", "typeMap,group,reward_range,rate",
                    from difficulty in UtilityGame.listTypeMap.Index()
                    from drop in Stage(land, stage, difficulty.Index)
                    select $"{difficulty.Item},{drop}");
        WriteMonsters(folder);
        Chests.Write(folder);
    }

    /// <summary>A group of 100 percent drops only once, the first time.</summary>
    static IEnumerable<string> Stage(int land, int stage, int difficulty)
    {
        yield return $"1,Materials:{land}:{3 + difficulty},90";
        var milestone = stage % 5 == 0 ? stage / 5 : 0;
        if (milestone == 0) yield return $"2,Materials:{OfAllLands + stage % 4}:{2 + difficulty},60";
        else
        {
            var light = Math.Min(FirstLight + (land + 2 * difficulty) / 3, LastLight);
            yield return $"2,Materials:{light}:2,60";
            // Recipes of the first lands still need the first lights, which share what is left.
            for (var weaker = FirstLight; weaker < light; weaker++) yield return $"2,Materials:{weaker}:2,{30 / (light - FirstLight)}";
        }
        if (land > 0 || difficulty > 0 || stage >= FirstRecipes)
        {
            var treasure = Treasures.At(land, difficulty + 1 + stage % 3);
            yield return $"3,Recipes:{treasure.Id}:1,{RecipeDrops[(int)treasure.Rarity]}";
        }
        if (milestone == 0) yield break;
        yield return $"11,Recipes:{Treasures.At(land, difficulty + milestone).Id}:1,100";
        yield return $"12,ChestItem:{Math.Min(milestone - 1 + difficulty / 2, 3)}:1,100";
        if ((land, stage, difficulty) == (0, 5, 0)) yield return "13,Materials:0:6,100";
    }

    const string Drops = "monsterID,dropRate,count_min,count_max";

    /// <summary>The drops of monsters, for modes whose stages have none of their own.</summary>
    static void WriteMonsters(string folder)
    {
        var monsters = Monsters.Names.Select((_, id) => id).ToArray();
        Table.Write($"{folder}/MonsterDrop.csv", "monsterId,materialDrop,recipeDrop,none",
            monsters.Select(monster => monster == Raids.SulkingChest ? $"{monster},1,0,0" : $"{monster},30,2,968"));
        foreach (var level in Enum.GetValues<TypeLevelMap>().Where(level => level != TypeLevelMap.None))
        {
            var difficulty = Math.Max(level - TypeLevelMap.Normal, 0);
            Table.Write($"{folder}/Materials/Materials{level}DropRate.csv", Drops, monsters.Select(monster =>
            {
                int[] materials = [Lands.Of(monster), OfAllLands + monster % 4, 10, 11, 12];
                int[] weights = [60, 30, 6, 3, 1];
                return $"{monster},{Join(materials.Zip(weights))},,{Join(materials.Select(material => (material, 2)))}";
            }));
            Table.Write($"{folder}/Recipes/Recipes{level}DropRate.csv", Drops, monsters.Select(monster =>
            {
                int[] weights = [6, 3, 1];
                var recipes = weights.Select((weight, i) => (Treasures.At(Lands.Of(monster), difficulty + 1 + i).Id, weight))
                    .GroupBy(recipe => recipe.Id, (id, same) => (id, same.Sum(recipe => recipe.weight)));
                return $"{monster},{Join(recipes)},,";
            }));
        }
    }

    static string Join(IEnumerable<(int, int)> pairs) => string.Join('~', pairs.Select(pair => $"{pair.Item1}:{pair.Item2}"));
}
