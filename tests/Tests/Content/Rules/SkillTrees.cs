/// <summary>
/// Node i is skill index i, children and parents agree,
/// and each way passes three active skills before the ultimate: only as the fourth it works.
/// </summary>
class SkillTrees : ContentRule
{
    const int Nodes = 20, Ultimate = 19, ActivesBefore = 3;

    public override IEnumerable<string> Breaches() =>
        Data.heroCollection.ListHero.SelectMany((hero, id) => Check(hero.SkillTree.listSkills).Select(breach => $"hero {id}: {breach}"));

    static IEnumerable<string> Check(List<SkillData> nodes)
    {
        if (nodes.Count != Nodes) return [$"{nodes.Count} nodes instead of {Nodes}"];
        return
        [
            .. nodes.Where(node => !Data.skillCollection.Contains(node.typeName)).Select(node => $"{node.name} is defined nowhere"),
            .. nodes.Where((node, i) => node.skillIndex != i).Select(node => $"{node.name} is not in its place"),
            .. from node in nodes
               from child in node.connectSkillIndex
               where !nodes[child].preConnectSkillIndex.Contains(node.skillIndex)
               select $"{nodes[child].name} doesn't know that {node.name} opens it",
            .. from node in nodes
               from parent in node.preConnectSkillIndex
               where !nodes[parent].connectSkillIndex.Contains(node.skillIndex)
               select $"{nodes[parent].name} doesn't open {node.name}",
            .. Ways(nodes, 0, 0).Where(actives => actives != ActivesBefore).Select(actives => $"a way passes {actives} active skills"),
        ];
    }

    /// <summary>How many active skills each way to the ultimate passes.</summary>
    static IEnumerable<int> Ways(List<SkillData> nodes, int node, int passed)
    {
        if (node == Ultimate) return [passed];
        if (IsActive(nodes[node])) passed++;
        return nodes[node].connectSkillIndex.SelectMany(child => Ways(nodes, child, passed));
    }

    /// <summary>The first of a hero's seven skills is passive, like those that all heroes share.</summary>
    static bool IsActive(SkillData node) =>
        node.typeName >= SkillTypeName.BasicAttackNV1 && (node.typeName - SkillTypeName.BasicAttackNV1) % 7 != 0;
}
