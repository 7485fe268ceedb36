namespace Game;

public static partial class UtilityGame
{
    /// <summary>Any of the clips; nothing when there are none.</summary>
    public static Sound? RandomAudio(IReadOnlyList<Sound> clips) =>
        clips.Count == 0 ? null : clips[RandNumber.Random(0, clips.Count)];

    /// <summary>Draws by rising thresholds: with rates 10, 30 and 100 the second is drawn for 10 up to 30.</summary>
    public static int GetRateId(List<RateItem> rates)
    {
        if (rates.Count == 0) return 0;
        rates.Sort();
        var drawn = RandNumber.Random(0f, rates[^1].rate);
        return rates.Find(item => item.rate > drawn)?.idItem ?? 0;
    }
}
