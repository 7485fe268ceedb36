namespace Game;

/// <summary>Rewards for money spent.</summary>
[Short("pc=packCurrent te=timeEvent cm=currentMoney ri=rewardedIds oi=overrideItem")]
public sealed class UserDataEventSpend : EventRecord
{
    public int packCurrent;
    /// <summary>In the store's currency.</summary>
    public float currentMoney;
    public List<int> rewardedIds = [];
    /// <summary>Of these, the player had the reward already and got another one.</summary>
    public List<int> overrideItem = [];
}
