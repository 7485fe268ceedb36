namespace Game;

/// <summary>The player's errands. The names are those in saves, misspelt as they are.</summary>
[Short("""
    p=curPoint a=isAppceptedChallenge c=isChangedChallenge bq=listBuyQuantity v=valueReached m=missionReached lm=listMissionId
    lr=listRewardId t=timeEvent i=idPack
    """, Stay = "Counted anew: valueTarget")]
public sealed class UserDataEvent7ChallengeDays : EventRecord
{
    public int curPoint;
    public bool isAppceptedChallenge;
    /// <summary>It was swapped or accepted, so now it can only be given up.</summary>
    public bool isChangedChallenge;
    /// <summary>How often each pack of the shelf was bought, by id.</summary>
    public List<int> listBuyQuantity = [];
    public long valueReached, valueTarget;
    /// <summary>The position of the present errand. Behind the last one the day is done.</summary>
    public int missionReached;
    /// <summary>Today's errands, and the reward of each.</summary>
    public List<int> listMissionId = [], listRewardId = [];
    public int idPack;
}
