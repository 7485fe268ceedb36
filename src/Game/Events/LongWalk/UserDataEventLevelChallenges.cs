namespace Game;

/// <summary>The walks of the player's heroes.</summary>
[Short("te=timeEvent hc=historyChallenges")]
public sealed class UserDataEventLevelChallenges : EventRecord
{
    /// <summary>At most one walk for each kind of hero.</summary>
    public List<ChallengesEventSelected> historyChallenges = [];

    public ChallengesEventSelected? GetCurrentData() => historyChallenges.Find(static walk => !walk.isEnd);

    public ChallengesEventSelected? GetEventData(int heroId) => historyChallenges.Find(walk => walk.heroId == heroId);

    /// <summary>Begins a walk. If another hero of the same kind had begun one, this hero goes on with it.</summary>
    public void ChallengesLevel(int heroId, int createIndexSlot)
    {
        if (GetEventData(heroId) is { } known) known.createIndexSlot = createIndexSlot;
        else historyChallenges.Add(new() { heroId = heroId, createIndexSlot = createIndexSlot });
    }

    public void EndAllChallenges()
    {
        foreach (var walk in historyChallenges)
            if (!walk.isEnd) (walk.isEnd, walk.visit) = (true, timeEvent?.timeStart ?? "");
    }

    /// <summary>The visit that ended for a wrong clock goes on.</summary>
    public void GoOn()
    {
        if (timeEvent is { timeStart: not "" and var start } && historyChallenges.Find(walk => walk.isEnd && walk.visit == start) is { } walk)
            walk.isEnd = false;
    }
}

[Short("ie=isEnd hi=heroId ids=createIndexSlot lv=levelMaxReach rw=rewarded rsi=rewardedSkinIds v=visit")]
public sealed class ChallengesEventSelected
{
    public bool isEnd;
    public int heroId;
    /// <summary>The slot of the walking hero: `DataCreatePlayerInfo.indexCreate`.</summary>
    public int createIndexSlot;
    /// <summary>Counts from 1, as the player sees it.</summary>
    public int levelMaxReach;
    /// <summary>The rewards that were taken, and those of them that gave a costume.</summary>
    public List<int> rewarded = [], rewardedSkinIds = [];
    /// <summary>The start of the visit with which it ended.</summary>
    public string visit = "";

    /// <summary>A slot may be used again after its hero was deleted, so the kind of hero counts, too.</summary>
    public bool IsWalkedBy(DataCreatePlayerInfo slot) => slot.indexCreate == createIndexSlot && slot.idPlayer == heroId;
}
