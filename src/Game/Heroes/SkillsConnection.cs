namespace Game;

/// <summary>The skill tree of one hero: node i is skill index i.</summary>
[Asset]
public sealed class SkillsConnection
{
    public List<SkillData> listSkills = [];

    public SkillsConnection() { }

    public SkillsConnection(TextAsset nodes) => listSkills = [.. CSVReader.Read(nodes).Select(row => row.Record<SkillData>())];
}
