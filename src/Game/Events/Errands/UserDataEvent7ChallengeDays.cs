namespace Game;

/// <summary>Six missions a day for a week. Names carry the spelling of saved games.</summary>
[Short("""
    p=curPoint a=isAppceptedChallenge c=isChangedChallenge bq=listBuyQuantity v=valueReached m=missionReached lm=listMissionId
    lr=listRewardId t=timeEvent i=idPack
    """, Stay = "Counted anew: valueTarget")]
public sealed class UserDataEvent7ChallengeDays : EventRecord
{
    public int curPoint;
    public bool isAppceptedChallenge;
    /// <summary>Changed or accepted: it can only be given up now.</summary>
    public bool isChangedChallenge;
    /// <summary>By the id of the shop's pack.</summary>
    public List<int> listBuyQuantity = [];
    public long valueReached, valueTarget;
    /// <summary>The mission that is due, by position; behind the last one the day is done.</summary>
    public int missionReached;
    /// <summary>Today's missions, and the reward of each.</summary>
    public List<int> listMissionId = [], listRewardId = [];
    public int idPack;
}
