using LocalServer;
using static Game.LimitedEventType;

/// <summary>Somebody is always there, and never a crowd: one guest and at most one stall, whatever the year.</summary>
class EventWeeks : ContentRule
{
    const int Years = 8;

    public override IEnumerable<string> Breaches()
    {
        var first = new DateTime(2026, 1, 1, 12, 0, 0);
        return
        [
            .. from day in Enumerable.Range(0, Years * 365)
               let kinds = Assets.Get<EventYear>("Data/EventYearData")!.Runs(first.AddDays(day)).Select(run => (LimitedEventType)run.eid).ToList()
               let guests = kinds.Count(Visitors.Guests.Contains)
               // The feast of pumpkins brings the swap table along.
               where kinds.Contains(Halloween) ? kinds.Count != 3 : guests != 1 || kinds.Count > 3
               select $"{first.AddDays(day):yyyy-MM-dd}: {string.Join(", ", kinds)}",
            .. from row in LimitedEvents.Now.All let fault = row.Fault() where fault != "" select $"{row.Kind}: {fault}",
            .. from stage in DynamicDataLoader.Instance.EventData.allDataEventStage
               where !stage.IsForAll && stage is not { map: >= 0 and < 6, stage: >= 0 and < UtilityGame.MAX_STAGE_IN_MAP }
               select $"row {stage.id} of the first steps asks for a stage that isn't there",
        ];
    }
}
