namespace Game;

/// <summary>The player's share in the purchases of all.</summary>
[Short("n=numberBuy ia=isRewardsAccumulate ic=idClaimAlready to=together te=timeEvent", Stay = "Chosen anew: idPack")]
public sealed class UserDataEventBuyTogether : EventRecord
{
    /// <summary>How many purchases of his own have counted.</summary>
    public int numberBuy;
    public bool isRewardsAccumulate;
    public List<int> idClaimAlready = [];
    public int idPack;
    /// <summary>How many purchases of all players there were at least.</summary>
    public int together;

    public bool IsCanBuy(EventBuyTogetherRuleData rule) => numberBuy < rule.count_max;
    public bool IsCanClaim(EventBuyTogetherRuleData rule) => numberBuy >= rule.count_min;

    public void AddNumberBuy(int errorCode, EventBuyTogetherRuleData rule)
    {
        if (errorCode == Answer.Good && IsCanBuy(rule)) numberBuy++;
    }
}
