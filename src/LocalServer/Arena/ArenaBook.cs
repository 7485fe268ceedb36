namespace LocalServer;

/// <summary>Who fights in the arena on this machine.</summary>
sealed class ArenaBook
{
    public List<ArenaPlayer> players = [];

    public ArenaPlayer? Find(string id) => players.Find(player => player.id == id);
}

/// <summary>One hero slot, as he was after his last fight.</summary>
sealed class ArenaPlayer
{
    const int MostMet = 5, FirstDistance = -3, AfterWin = 1, AfterDefeat = -2;

    public string id = "";
    public DataPlayerInGamePlay hero = new();

    /// <summary>The last week in which he fought, with his points, fights and wins.</summary>
    public int week, points, fights, wins;
    /// <summary>The same of the week before that one in which he fought; 0 without one.</summary>
    public int weekBefore, pointsBefore;
    /// <summary>The last week whose rank he has heard, and in which week.</summary>
    public int told, toldIn;

    /// <summary>How far from his own level the next opponent stands.</summary>
    public int distance = FirstDistance;
    /// <summary>Whom he has met last.</summary>
    public List<int> met = [];

    /// <summary>The game tells all fights of its week, so that one which got lost on the way is told with the next.</summary>
    public void Take(int week, int points, int fights, int wins)
    {
        if (fights == 0) return;
        if (week != this.week && !GoesOn(points, fights))
        {
            (weekBefore, pointsBefore) = (this.week, this.points);
            (this.week, this.fights, this.wins) = (week, 0, 0);
        }
        var (fought, won) = (Math.Max(0, fights - this.fights), Math.Max(0, wins - this.wins));
        distance += won * AfterWin + Math.Max(0, fought - won) * AfterDefeat;
        distance = Math.Clamp(distance, Member.Weakest, Member.Strongest);
        (this.points, this.fights, this.wins) = (points, fights, wins);
    }

    /// <summary>The fight had begun before the week was over: it is the last one of that week.</summary>
    bool GoesOn(int points, int fights) =>
        fights == this.fights + 1 && Math.Abs(points - this.points) <= ObjectDataManager.Instance.managerPvpData.eloWin;

    /// <summary>
    /// His points in the last week that is over and in which he has fought. He hears of each for one week, should the answer
    /// get lost on its way; nothing after that, or there would be two prizes.
    /// </summary>
    public int? LastPoints(int now)
    {
        var (last, reached) = week < now ? (week, points) : (weekBefore, pointsBefore);
        if (last == 0 || last == told && toldIn != now) return null;
        (told, toldIn) = (last, now);
        return reached;
    }

    public void Meet(Member member)
    {
        met.Add(member.Number);
        if (met.Count > MostMet) met.RemoveAt(0);
    }
}
