/*
 * Gives the content rules a flat view of the templates. All pairs each component of a type with
 * its template and root; Fields takes those of the game's own types and hands them to Of, which
 * yields a Part for each public field and goes down into the records it finds. Both are lazy
 * queries that run again with each enumeration.
 */
using System.Collections;
using System.Reflection;

/// <summary>One field of a template's component, or of a record inside one.</summary>
sealed record Part(string Template, SceneObject Root, Component Component, object Owner, FieldInfo Field, object? Value)
{
    /// <summary>
    /// The owner's type is named only for a field inside a record: "Shop.Price" belongs to the
    /// component itself, "Shop.Offer.Price" to an Offer that it holds.
    /// </summary>
    public string Place =>
        $"{Template}: {Component.Object.Name}, {Component.GetType().Name}.{(Owner == Component ? "" : Owner.GetType().Name + ".")}{Field.Name}";
}

/// <summary>Looks through everything that templates are made of.</summary>
static class Parts
{
    public static IEnumerable<string> Templates => GameContent.Sources.OfType<Templates>().Single().Paths;

    public static IEnumerable<(string Template, SceneObject Root, T Component)> All<T>() where T : Component =>
        from path in Templates
        let root = Assets.Get<SceneObject>(path)!
        from component in root.AllBelow<T>(hidden: true)
        select (path, root, component);

    /// <summary>Of the game's own components, not of the engine's.</summary>
    public static IEnumerable<Part> Fields() =>
        from entry in All<Component>()
        where entry.Component.GetType().Assembly != typeof(Component).Assembly
        from part in Of(entry.Component, entry)
        select part;

    /// <summary>
    /// Calls itself for each record, with the same entry but the record as owner, so the records of
    /// a component have to form a tree.
    /// </summary>
    static IEnumerable<Part> Of(object owner, (string Template, SceneObject Root, Component Component) entry)
    {
        foreach (var field in owner.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            var value = field.GetValue(owner);
            yield return new(entry.Template, entry.Root, entry.Component, owner, field, value);
            // Lists are searched item by item, and any other value as a list of one; null drops
            // out below.
            var records = value is string or Array { Length: 0 } ? [] : value is IEnumerable list ? list.Cast<object?>() : [value];
            foreach (var record in records)
                if (record != null && IsRecord(record.GetType()))
                    foreach (var part in Of(record, entry)) yield return part;
        }
    }

    /// <summary>Plain data of the game, which belongs to its component alone.</summary>
    static bool IsRecord(Type type) =>
        type is { IsClass: true } && type.Assembly == typeof(GameManager).Assembly
        && !type.IsSubclassOf(typeof(Component)) && !type.IsSubclassOf(typeof(Delegate));
}
