using static Game.LimitedEventType;

/// <summary>Who comes by himself. All others stand beside one of them.</summary>
static class Visitors
{
    public static readonly LimitedEventType[] Guests =
    [
        EventDynamic, EventPuzzle, Event7ChallengeDays, EventAmazing, EventRaidBot, EventLevelChallenges, EventViral, EventLogin, EventLadder,
    ];
}
