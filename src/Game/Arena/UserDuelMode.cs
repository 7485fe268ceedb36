namespace Game;

/// Duels with friends. Players are known by their arena ids.
public sealed class UserDuelMode
{
    /// Whom the player follows.
    public List<string> listFollower = [];
    public int lastSeason;
    /// One for each hero that has fought.
    public List<LastBattleSlot> lastTimeBattle = [];
    /// There is news of duels.
    public bool isNoti;
}

public sealed class LastBattleSlot
{
    public string pvpId = "";
    public TimeInGame lastTimeBattle = new();
    /// The scores that the player has seen.
    public List<OpponentFightScore> listHistoryScore = [];
}

/// Who won how often against whom, as the server keeps it.
public sealed class OpponentFightScore
{
    /// Of the score itself.
    public string id_f = "";
    public string id_1 = "", id_2 = "";
    public int win_1, win_2;
}
