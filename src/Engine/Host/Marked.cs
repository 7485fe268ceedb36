using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>
/// The methods and properties of an assembly that carry an attribute. Its own tables know them:
/// to ask type after type would load them all, which a player waits for.
/// </summary>
public static class Marked
{
    /// <summary>All that carry the attribute; a property is given as its getter.</summary>
    public static unsafe IEnumerable<MethodInfo> With<T>(Assembly assembly) where T : Attribute
    {
        if (!assembly.TryGetRawMetadata(out var start, out var length)) throw new NotSupportedException($"{assembly} can't be read.");
        var (tables, module) = (new MetadataReader(start, length), assembly.ManifestModule);
        var (makers, marked) = (new Dictionary<int, MethodBase>(), new List<MethodInfo>());
        foreach (var handle in tables.CustomAttributes)
        {
            var mark = tables.GetCustomAttribute(handle);
            var maker = MetadataTokens.GetToken(mark.Constructor);
            if (!makers.TryGetValue(maker, out var known)) makers[maker] = known = module.ResolveMethod(maker)!;
            if (known.DeclaringType != typeof(T)) continue;
            var method = mark.Parent.Kind == HandleKind.PropertyDefinition
                ? tables.GetPropertyDefinition((PropertyDefinitionHandle)mark.Parent).GetAccessors().Getter
                : mark.Parent;
            marked.Add((MethodInfo)module.ResolveMethod(MetadataTokens.GetToken(method))!);
        }
        return marked.Distinct();
    }
}
