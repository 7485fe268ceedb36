namespace Game;

/// <summary>The player's duels. Opponents are known by their arena ids.</summary>
[Short("lf=listFollower ls=lastSeason", Stay = "Soon over: lastTimeBattle isNoti")]
public sealed class UserDuelMode
{
    /// <summary>The heroes whom the player follows.</summary>
    public List<string> listFollower = [];
    public int lastSeason;
    /// <summary>An entry for each of the player's heroes that has fought.</summary>
    public List<LastBattleSlot> lastTimeBattle = [];
    /// <summary>There is news of duels.</summary>
    public bool isNoti;

    /// <summary>The entry of the selected hero.</summary>
    public LastBattleSlot GetCurrentBattleSlot()
    {
        var id = Hub.currentDataPlayer?.GetPVPId() ?? "";
        if (lastTimeBattle.Find(slot => slot.pvpId == id) is { } known) return known;
        var added = new LastBattleSlot { pvpId = id };
        lastTimeBattle.Add(added);
        return added;
    }

    /// <summary>A time in the far future for a hero who hasn't fought.</summary>
    public TimeInGame GetLastTimeBattle(string id) => lastTimeBattle.Find(slot => slot.pvpId == id)?.lastTimeBattle ?? new();

    public void SetLastTimeBattle(string id, TimeInGame lastTime)
    {
        if (lastTimeBattle.Find(slot => slot.pvpId == id) is { } known) known.lastTimeBattle = lastTime;
        else lastTimeBattle.Add(new() { pvpId = id, lastTimeBattle = lastTime });
    }

    /// <summary>Somebody has won since the player last saw this score.</summary>
    public bool IsNewToNoti(OpponentFightScore score)
    {
        if (score.win_1 + score.win_2 <= 0) return false;
        var seen = GetCurrentBattleSlot().listHistoryScore.Find(seen => seen.id_f == score.id_f);
        return seen == null || (seen.win_1, seen.win_2) != (score.win_1, score.win_2);
    }

    /// <summary>Notes that the player has seen this score.</summary>
    public void ReplaceResultNoti(OpponentFightScore? score)
    {
        if (score == null) return;
        var seen = GetCurrentBattleSlot().listHistoryScore;
        var place = seen.FindIndex(other => other.id_f == score.id_f);
        if (place < 0) seen.Add(score);
        else seen[place] = score;
    }
}

public sealed class LastBattleSlot
{
    public string pvpId = "";
    public TimeInGame lastTimeBattle = new();
    /// <summary>The scores as the player last saw them.</summary>
    public List<OpponentFightScore> listHistoryScore = [];
}

/// <summary>How often each of two heroes has won against the other, as the server counts it.</summary>
public sealed class OpponentFightScore
{
    /// <summary>The id of the score itself.</summary>
    public string id_f = "";
    public string id_1 = "", id_2 = "";
    public int win_1, win_2;

    public void AddWin(string id)
    {
        if (id == id_1) win_1++;
        else win_2++;
    }
}
