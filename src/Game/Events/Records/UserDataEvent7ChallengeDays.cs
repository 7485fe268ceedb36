namespace Game;

/// Six missions a day for a week. Names carry the spelling of saved games.
public sealed class UserDataEvent7ChallengeDays
{
    public int curPoint;
    public bool isAppceptedChallenge;
    /// Changed or accepted: it can only be given up now.
    public bool isChangedChallenge;
    /// By the id of the shop's pack.
    public List<int> listBuyQuantity = [];
    public long valueReached, valueTarget;
    /// The mission that is due, by position; behind the last one the day is done.
    public int missionReached;
    /// Today's missions, and the reward of each.
    public List<int> listMissionId = [], listRewardId = [];
    public TimeEvent? timeEvent;
    public int idPack;
}
