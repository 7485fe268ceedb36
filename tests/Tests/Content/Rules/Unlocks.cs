/// <summary>Each feature opens once, at a stage that exists.</summary>
class Unlocks : ContentRule
{
    /// <summary>
    /// Both limits are exclusive: mapId runs from 0 to 5 and stageRequired from 0 to 14.
    /// </summary>
    const int Maps = 6, Stages = 15;

    /// <summary>
    /// Features 1 and 3 may have any number of rows, but the second check covers their rows too.
    /// </summary>
    public override IEnumerable<string> Breaches() =>
    [
        .. new[] { 0, 2, 4, 5, 6, 7, 8, 9 }.Where(id => Data.unlockData.listDataUnlock.Count(row => row.id == id) != 1)
            .Select(id => $"feature {id} has not exactly one row"),
        .. Data.unlockData.listDataUnlock
            .Where(row => row is not { mapId: >= 0 and < Maps, stageRequired: >= 0 and < Stages, levelRequired: > 0 })
            .Select(row => $"feature {row.id} never opens"),
    ];
}
