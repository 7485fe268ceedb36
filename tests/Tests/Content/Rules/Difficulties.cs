using System.Reflection;

/// <summary>A factor of 0 would make monsters that can't be fought, or rewards of nothing.</summary>
class Difficulties : ContentRule
{
    const int Count = 6;

    public override IEnumerable<string> Breaches() =>
    [
        .. Unless(Data.listDataGameDifficult.Count == Count, $"there are not {Count} difficulties"),
        .. Data.listDataGameDifficult
            .SelectMany(row => Zeros(row, nameof(DataGameDifficult.moveSpeed)).Select(factor => $"{row.difficult}: {factor} is 0")),
        .. Zeros(Data.dataSpecialEnemy).Select(factor => $"{factor} is 0"),
    ];

    static IEnumerable<string> Zeros(object row, string added = "") =>
        from field in row.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
        where field.Name != added && field.GetValue(row) is 0f
        select field.Name;
}
