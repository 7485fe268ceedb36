namespace Game;

/// New heroes that climb from the first level.
public sealed class UserDataEventLevelChallenges
{
    public TimeEvent? timeEvent;
    /// One for each kind of hero at most.
    public List<ChallengesEventSelected> historyChallenges = [];
}

public sealed class ChallengesEventSelected
{
    public bool isEnd;
    public int heroId;
    /// The hero's place, as `DataCreatePlayerInfo.indexCreate` tells it.
    public int createIndexSlot;
    /// As the player sees it, from 1.
    public int levelMaxReach;
    /// Milestones claimed, and those of them that gave a costume.
    public List<int> rewarded = [], rewardedSkinIds = [];
}
