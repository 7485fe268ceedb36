using System.Collections;
using System.Reflection;

/// <summary>
/// A template fills what its components can't do without; the rest is marked with "?".
/// Sounds and effects by a wrong path are missing, too.
/// </summary>
sealed class FieldsFilled : ContentRule
{
    readonly NullabilityInfoContext nullability = new();

    public override IEnumerable<string> Breaches() =>
        from part in Parts.Fields()
        where !part.Field.FieldType.IsValueType
        let kind = nullability.Create(part.Field)
        where part.Value == null ? kind.ReadState == NullabilityState.NotNull : HasGap(part.Value, kind)
        select $"{part.Place} is missing";

    static bool HasGap(object value, NullabilityInfo kind) =>
        value is IEnumerable list and not string
        && (kind.ElementType ?? kind.GenericTypeArguments.FirstOrDefault()) is { ReadState: NullabilityState.NotNull }
        && list.Cast<object?>().Contains(null);
}
