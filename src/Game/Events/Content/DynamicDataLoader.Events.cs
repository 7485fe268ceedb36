namespace Game;

public partial class DynamicDataLoader
{
    /// <summary>What the live events ask for and give. It comes with the game.</summary>
    public LimitedEventData EventData => field ??= Assets.Get<LimitedEventData>("Data/LimitedEventData") ?? new();
}
