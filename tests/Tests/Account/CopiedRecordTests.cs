/*
 * Guards the short form of saved records in two ways. One test walks by reflection from the three
 * root records through the types of their travelling fields, and gathers each field without a
 * short name or a mention in Stay. The other fills whole records, writes them short, reads them
 * back and writes them again.
 */
using System.Reflection;

/// <summary>Copies of a save name their fields shorter, and leave some at home.</summary>
public class CopiedRecordTests
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>A new field gets a name in copies, or a reason to stay.</summary>
    [Fact]
    public void Every_saved_field_travels_or_says_why_not()
    {
        HashSet<Type> seen = [];
        Queue<Type> left = new([typeof(DataCreatePlayer), typeof(DataAccount), typeof(DataPlayer)]);
        List<string> faults = [];
        while (left.TryDequeue(out var type))
        {
            // Marking a type as seen before its fields are queued ends the walk even where records
            // refer to each other.
            if (type.Namespace != nameof(Game) || !seen.Add(type) || type.GetCustomAttribute<ShortAttribute>() is not { } shorts) continue;
            var names = shorts.Names.ToList();
            faults.AddRange(names.CountBy(name => name.Short).Where(name => name.Value > 1).Select(name => $"{type.Name}: {name.Key} is there twice"));
            foreach (var field in Fields(type))
            {
                // For a list the record of interest is its item, so the first type argument is
                // followed.
                var holds = field.FieldType.IsGenericType ? field.FieldType.GetGenericArguments()[0] : field.FieldType;
                if (names.Exists(name => name.Member == field.Name)) left.Enqueue(holds);
                else if (!shorts.Stay.Split([' ', '\n', '.', ',']).Contains(field.Name)) faults.Add($"{type.Name}.{field.Name}");
            }
        }
        Assert.Empty(faults);
        // Without this the test would also pass if the walk stopped at the roots.
        Assert.Contains(typeof(UserQuestState), seen);
    }

    /// <summary>
    /// DeclaredOnly leaves out inherited fields, so the base types are asked one by one; this also
    /// finds their private stored fields.
    /// </summary>
    static IEnumerable<FieldInfo> Fields(Type? type) => type == null ? [] : Fields(type.BaseType)
        .Concat(type.GetFields(Own).Where(field => !typeof(Delegate).IsAssignableFrom(field.FieldType)
            && !field.IsDefined(typeof(NonSerializedAttribute))
            && (field.IsPublic || field.IsDefined(typeof(StoredAttribute)))));

    [Fact]
    public void Whatever_travels_comes_back()
    {
        using var game = Headless.Start();
        foreach (var type in new[] { typeof(DataCreatePlayer), typeof(DataAccount), typeof(DataPlayer) })
        {
            var record = FullRecord.Make(type);
            var text = Records.Write(record, RecordKind.Short);
            // The type is known only at run time, so the generic Read has to be closed by
            // reflection.
            var read = typeof(Records).GetMethod(nameof(Records.Read))!.MakeGenericMethod(type).Invoke(null, [text, RecordKind.Short, null])!;
            Assert.Equal(text, Records.Write(read, RecordKind.Short));
        }
    }
}
