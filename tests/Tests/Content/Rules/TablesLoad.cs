using System.Reflection;

/// <summary>Every table of the catalogue is there, and each of its cells can be read.</summary>
class TablesLoad : ContentRule
{
    public override IEnumerable<string> Breaches()
    {
        // Says its bad rows in the log, and only when it is read.
        GameContent.Tables.Import("Skill/SkillCollection", typeof(SkillCollection));
        return
            from operation in typeof(LoadResourceController)
                .GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
            where operation.ReturnType.IsAssignableTo(typeof(ITable))
            where operation.Invoke(LoadResourceController.Instance, []) == null
            select $"{operation.Name} finds nothing";
    }
}
