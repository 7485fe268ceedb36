namespace Game;

/// <summary>The numbers stand in what analytics keep.</summary>
public enum TypeSpend { Normal, EventNoel, EventSpend }

/// <summary>Steps of money spent, and what the player has taken of them.</summary>
/// <param name="Money">Spent so far, in the player's currency.</param>
/// <param name="Claimed">The ids of the steps that were taken.</param>
public sealed record SpendLadder(TypeSpend Type, Func<List<AccumulateSpendData>> Steps, Func<float> Money, Func<List<int>> Claimed)
{
    static DataCreatePlayer Device => GameManager.Instance.dataCreatePlayer!;

    /// <summary>The one that never ends.</summary>
    public static readonly SpendLadder Normal = new(TypeSpend.Normal,
        static () => ObjectDataManager.Instance.listAccumulateSpendData,
        static () => Device.accumulateSpendLocal,
        static () => Device.rewardedListSpend);

    public bool IsRewarded(AccumulateSpendData step) => Claimed().Contains(step.id);
    public bool IsReached(AccumulateSpendData step) => step.GetRequireLocaltion() <= Money();
    public bool IsCanReceive(AccumulateSpendData step) => !IsRewarded(step) && IsReached(step);
    public bool HasGift => Steps().Exists(IsCanReceive);

    /// <summary>What was in it, or would be now.</summary>
    public ItemGroup RewardOf(AccumulateSpendData step) => IsRewarded(step) ? step : step.GetAllReward();

    /// <summary>As far as the last step that is reached. Each stands in the middle of its part of the way.</summary>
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

    /// <summary>Once each: mark and goods are saved together. Tells what the player has now, or nothing.</summary>
    public ItemGroup? Take(AccumulateSpendData step)
    {
        if (!IsCanReceive(step)) return null;
        var reward = AccessoriesHelper.Drawn(step.GetAllReward());
        return Gift.Take(reward, ItemSources.SpendReward + Type, $"{step.id}", () => Claimed().Add(step.id)) ? reward : null;
    }

    public void Receive(AccumulateSpendData step)
    {
        if (Take(step) is not { } reward) return;
        GameManager.Instance.PostEvent(EventID.UpdateNotiEvent);
        Gift.Tell(reward, "accumulate_spend");
    }
}
