namespace Balance;

using static Game.SkillTypeName;

/// <summary>The tree that all heroes share. Every way through it passes three of the five active skills, then the ultimate.</summary>
static class SkillTree
{
    /// <summary>The nodes that each node opens.</summary>
    static readonly IReadOnlyList<IReadOnlyList<int>> Opens =
    [
        [1], [3, 2], [4], [5], [6, 7], [8, 9], [10], [10], [11], [11], [12], [12], [13, 14], [15, 16], [17, 18], [19], [19], [19], [19], [],
    ];
    public static readonly IReadOnlyList<int> Actives = [1, 4, 5, 10, 11, 19];

    /// <summary>The shown hero level that opens each row of the tree.</summary>
    static readonly IReadOnlyList<int> OpeningLevels = [1, 2, 3, 4, 6, 8, 14, 20, 25, 30];
    /// <summary>How many hero levels after its opening a skill can be raised from 0, from 1, from 2 and so on. The last steps take as long as heroes grow.</summary>
    static readonly IReadOnlyList<int> RaisingLevels = [0, 2, 5, 9, 14, 20, 28, 40, 110, 300, 300];

    /// <summary>
    /// The same for skills that strike. Their damage is a fixed number until the next step, and heroes grow meanwhile:
    /// a plain blow becomes about three times as strong in each of the late steps, and never more.
    /// </summary>
    static readonly IReadOnlyList<int> StrikeLevels = [0, 2, 5, 9, 16, 28, 48, 80, 165, 330, 330];
    public static int SkillLevels => RaisingLevels.Count;

    /// <summary>Skills of one row may have other places for other heroes, as their levels depend only on the row.</summary>
    static readonly IReadOnlyList<SkillTypeName[]> Stats =
    [
        [
            CriticalRate, Health, LifeSteal, AddGoldDrop, Defend, AddExpRecieve, MagicDamage,
            MoveSpeed, AttackSpeed, Desolator, BoostBonus, MagicArmor, SpikeArmor,
        ],
        [
            Health, CriticalRate, Defend, AddExpRecieve, LifeSteal, AddGoldDrop, MagicDamage,
            AttackSpeed, MoveSpeed, SpikeArmor, MagicArmor, BoostBonus, Desolator,
        ],
    ];

    /// <summary>The ids under which the automatic player knows the first hero's active skills; the others count on from there.</summary>
    static readonly IReadOnlyList<int> FirstHeroIds = [1, 4, 5, 10, 11, 20];
    const int SkillsEachHero = 7;

    public static int Count => Opens.Count;

    public static int Row(int node) => node == 0 ? 0 : 1 + Row(Parents(node).First());

    static IEnumerable<int> Parents(int node) => Enumerable.Range(0, Count).Where(parent => Opens[parent].Contains(node));

    public static SkillTypeName Skill(int hero, int node)
    {
        var first = BasicAttackNV1 + hero * SkillsEachHero;
        if (node == 0) return first;
        var active = Actives.ToList().IndexOf(node);
        return active >= 0 ? first + 1 + active : Stats[hero % Stats.Count][node - 1 - Actives.Count(earlier => earlier < node)];
    }

    /// <summary>The shown hero level that a skill in this row needs to be raised from this level.</summary>
    public static int NeededLevel(int row, int skillLevel) => OpeningLevels[row] + (Strikes(row) ? StrikeLevels : RaisingLevels)[skillLevel];

    /// <summary>The last active skill calls a god, who strikes as hard as his hero.</summary>
    static bool Strikes(int row) => Actives.SkipLast(1).Any(node => Row(node) == row);

    public static int RowOf(SkillTypeName skill) =>
    (
        from hero in Enumerable.Range(0, Heroes.Count)
        from node in Enumerable.Range(0, Count)
        where Skill(hero, node) == skill
        select Row(node)
    ).First();

    public static void Write(string folder)
    {
        for (var hero = 0; hero < Heroes.Count; hero++)
            Table.Write(
                $"{folder}/Player/HeroCollection/Skills{hero}.csv",
                "name,typeName,skillIndex,skillId,type,connectSkillIndex,preConnectSkillIndex",
                Enumerable.Range(0, Count).Select(node => Node(hero, node)));
    }

    static string Node(int hero, int node)
    {
        var skill = Skill(hero, node);
        var active = Actives.ToList().IndexOf(node);
        var id = active < 0 ? node
            : hero == 0 ? FirstHeroIds[active]
            : (int)BasicAttackNV1 + hero * SkillsEachHero + active + (node == 19 ? 1 : 0);
        var type = skill is SkillTypeName.Desolator ? TypeSkill.Debuff
            : active < 0 || skill is LightningArmor ? TypeSkill.Buff
            : TypeSkill.Attack;
        return string.Join(',', skill, skill, node, id, type, string.Join('|', Opens[node]), string.Join('|', Parents(node)));
    }
}
