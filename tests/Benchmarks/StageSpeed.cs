using System.Diagnostics;

/// <summary>How fast a hero who plays himself goes through the first land, without a window and on one core.</summary>
static class StageSpeed
{
    const int Hero = 0, Map = 0, WarmUp = 2;

    /// <summary>Seconds of battle in a second.</summary>
    public static double TimesRealTime()
    {
        var journey = Journey.Of(Hero);
        for (var i = 0; i < WarmUp; i++) Play(journey);
        var begin = Stopwatch.GetTimestamp();
        var seconds = Play(journey);
        return seconds / Stopwatch.GetElapsedTime(begin).TotalSeconds;
    }

    static double Play(Journey journey) => Enumerable.Range(0, UtilityGame.MAX_STAGE_IN_MAP)
        .Sum(stage => StageRun.Play(Hero, journey.Loadouts[stage], TypeLevelMap.Normal, Map, stage, seed: 1).Seconds);
}
