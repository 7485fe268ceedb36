namespace Game;

/// <summary>The player's rewards for money spent during the event.</summary>
[Short("pc=packCurrent te=timeEvent cm=currentMoney ri=rewardedIds oi=overrideItem")]
public sealed class UserDataEventSpend : EventRecord
{
    public int packCurrent;
    /// <summary>In the store's currency.</summary>
    public float currentMoney;
    public List<int> rewardedIds = [];
    /// <summary>The steps in which a part was replaced, as the player had it already.</summary>
    public List<int> overrideItem = [];
}
