namespace Game;

/// <summary>New heroes that climb from the first level.</summary>
[Short("te=timeEvent hc=historyChallenges")]
public sealed class UserDataEventLevelChallenges : EventRecord
{
    /// <summary>One for each kind of hero at most.</summary>
    public List<ChallengesEventSelected> historyChallenges = [];

    public ChallengesEventSelected? GetCurrentData() => historyChallenges.Find(static walk => !walk.isEnd);

    public ChallengesEventSelected? GetEventData(int heroId) => historyChallenges.Find(walk => walk.heroId == heroId);

    /// <summary>Another hero of the same kind goes on where the last one stopped.</summary>
    public void ChallengesLevel(int heroId, int createIndexSlot)
    {
        if (GetEventData(heroId) is { } known) known.createIndexSlot = createIndexSlot;
        else historyChallenges.Add(new() { heroId = heroId, createIndexSlot = createIndexSlot });
    }

    public void EndAllChallenges() => historyChallenges.ForEach(static walk => walk.isEnd = true);
}

[Short("ie=isEnd hi=heroId ids=createIndexSlot lv=levelMaxReach rw=rewarded rsi=rewardedSkinIds")]
public sealed class ChallengesEventSelected
{
    public bool isEnd;
    public int heroId;
    /// <summary>The hero's place, as `DataCreatePlayerInfo.indexCreate` tells it.</summary>
    public int createIndexSlot;
    /// <summary>As the player sees it, from 1.</summary>
    public int levelMaxReach;
    /// <summary>Milestones claimed, and those of them that gave a costume.</summary>
    public List<int> rewarded = [], rewardedSkinIds = [];

    /// <summary>Whoever comes after one who is gone may get his place in the camp, and isn't he.</summary>
    public bool IsWalkedBy(DataCreatePlayerInfo slot) => slot.indexCreate == createIndexSlot && slot.idPlayer == heroId;
}
