using System.Collections.Immutable;

namespace Game;

/// <summary>Draws the skills of a made-up opponent, along a way through the skill tree.</summary>
public static class BotSkills
{
    const int Codes = 100, LevelsASkill = 5, MostSkills = 10, AllSkillsFrom = 55;
    const float PointsALevel = 1.2f;

    /// <summary>The nodes to which each node leads. The last one has none.</summary>
    static readonly ImmutableArray<ImmutableArray<int>> Next =
    [
        [1], [3, 2], [4], [5], [6, 7], [8, 9], [10], [10], [11], [11], [12], [12], [13, 14], [15, 16], [17, 18], [19], [19], [19], [19], [],
    ];

    /// <summary>A list of two numbers for each skill: its place in the tree × 100, then its level.</summary>
    public static List<int> GetSkill(int level)
    {
        var count = level < AllSkillsFrom ? level / LevelsASkill : MostSkills;
        var points = (int)(level * PointsALevel);
        List<int> skills = [];
        for (var node = 0; skills.Count < 2 * count && points > 0; node = Next[node] is { Length: > 0 } ways ? Dice.Pick(ways) : node)
        {
            var learned = Dice.Between(1, Math.Min(points, UtilityGame.MAX_SKILL_LEVEL));
            skills.AddRange(node * Codes, learned);
            points -= learned;
        }
        return skills;
    }
}
