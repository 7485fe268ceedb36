/*
 * Looks for zeros in the difficulty rows and in the data of special enemies. Zeros reads the
 * public fields by reflection, so a new float factor is checked without a change here, and
 * Breaches makes a line of each name it returns.
 */
using System.Reflection;

/// <summary>A factor of 0 would make monsters that can't be fought, or rewards of nothing.</summary>
class Difficulties : ContentRule
{
    /// <summary>All but `None`.</summary>
    static readonly string[] Names = [.. Enum.GetNames<TypeLevelMap>().Skip(1)];

    public override IEnumerable<string> Breaches() =>
    [
        .. Unless(Data.listDataGameDifficult.Select(static row => row.difficult).SequenceEqual(Names), $"the rows aren't {string.Join(", ", Names)}"),
        .. Data.listDataGameDifficult
            .SelectMany(row => Zeros(row, nameof(DataGameDifficult.moveSpeed)).Select(factor => $"{row.difficult}: {factor} is 0")),
        .. Zeros(Data.dataSpecialEnemy).Select(factor => $"{factor} is 0"),
    ];

    /// <summary>
    /// Only a float matches 0f; an int of 0 passes. The field named by `added` may be 0, as
    /// moveSpeed may.
    /// </summary>
    static IEnumerable<string> Zeros(object row, string added = "") =>
        from field in row.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
        where field.Name != added && field.GetValue(row) is 0f
        select field.Name;
}
