namespace Game;

/// <summary>Analytics know these by their numbers.</summary>
public enum TypeSpend { Normal, EventNoel, EventSpend }

/// <summary>Spending rewards: their steps, and which of them the player has taken.</summary>
/// <param name="Money">Spent so far, in the player's currency.</param>
/// <param name="Claimed">The ids of the steps that were taken.</param>
public sealed record SpendingRewards(TypeSpend Type, Func<List<AccumulateSpendData>> Steps, Func<float> Money, Func<List<int>> Claimed)
{
    static DataCreatePlayer Device => Hub.dataCreatePlayer!;

    /// <summary>The lasting one of all players; events have their own.</summary>
    public static readonly SpendingRewards Normal = new(TypeSpend.Normal,
        static () => ObjectDataManager.Instance.listAccumulateSpendData,
        static () => Device.accumulateSpendLocal,
        static () => Device.rewardedListSpend);

    public bool IsRewarded(AccumulateSpendData step) => Claimed().Contains(step.id);
    public bool IsReached(AccumulateSpendData step) => step.GetRequireLocaltion() <= Money();
    public bool IsCanReceive(AccumulateSpendData step) => !IsRewarded(step) && IsReached(step);
    public bool HasGift => Steps().Exists(IsCanReceive);

    /// <summary>What was in the present, or would be in it now.</summary>
    public ItemGroup RewardOf(AccumulateSpendData step) => IsRewarded(step) ? step : step.GetAllReward();

    /// <summary>The filled part of the bar. It ends at the last step that is reached; each step stands in the middle of its part.</summary>
    public float Progress
    {
        get
        {
            var (steps, money) = (Steps(), Money());
            if (money > steps[^1].GetRequireLocaltion()) return 1;
            var reached = steps.FindLastIndex(IsReached) + 1;
            return reached == 0 ? 0 : (reached - 0.5f) / steps.Count;
        }
    }

    /// <summary>Hands out a step once, and marks it in the same save. Returns what the player has got, or nothing.</summary>
    public ItemGroup? Take(AccumulateSpendData step)
    {
        if (!IsCanReceive(step)) return null;
        var reward = AccessoriesHelper.Drawn(step.GetAllReward());
        return Gift.Take(reward, ItemSources.SpendReward + Type, $"{step.id}", () => Claimed().Add(step.id)) ? reward : null;
    }

    /// <param name="seen">Runs when the player has seen what he got.</param>
    public void Receive(AccumulateSpendData step, Action? seen = null)
    {
        if (Take(step) is not { } reward) return;
        Hub.PostEvent(EventID.UpdateNotiEvent);
        Gift.Tell(reward, "accumulate_spend", seen);
    }
}
