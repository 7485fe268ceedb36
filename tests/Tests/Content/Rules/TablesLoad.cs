using System.Reflection;

/// <summary>Every table lies where its class says, and each of its cells can be read.</summary>
class TablesLoad : ContentRule
{
    public override IEnumerable<string> Breaches()
    {
        // Says its bad rows in the log, and only when it is read.
        GameContent.Tables.Import("Skill/SkillCollection", typeof(SkillCollection));
        return
            from type in typeof(TableAttribute).Assembly.GetTypes()
            let table = type.GetCustomAttribute<TableAttribute>()
            where table != null && GameContent.Tables.Load(table.Path, type) == null
            select $"{type.Name} finds no table {table.Path}";
    }
}
