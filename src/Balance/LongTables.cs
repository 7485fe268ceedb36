/*
 * Hands one root folder to each writer in turn; an ArgumentException from one skips the rest, and
 * nothing here undoes the tables already written.
 */
namespace Balance;

/// <summary>All tables that this project writes.</summary>
public static class LongTables
{
    public static void Write(string folder)
    {
        Heroes.Write(folder);
        Gear.Write(folder);
        Monsters.Write(folder);
        Skills.Write(folder);
        PowerUps.Write(folder);
        Stages.Write(folder);
        Gifts.Write(folder);
        Difficulties.Write(folder);
        Spawns.Write(folder);
        Raids.Write(folder);
        Survival.Write(folder);
        Achievements.Write(folder);
        Treasures.Write($"{folder}/Accessories/AccessoriesData");
        // Loot appends only `MapDrop`, `Materials` and the like to its path, so it needs this
        // deeper folder instead of the root.
        Loot.Write($"{folder}/Accessories/AccessoriesData");
    }
}
