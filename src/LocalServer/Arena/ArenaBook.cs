namespace LocalServer;

/// <summary>The fighters of this machine in the arena.</summary>
sealed class ArenaBook
{
    public List<ArenaPlayer> players = [];

    public ArenaPlayer? Find(string id) => players.Find(player => player.id == id);
}

/// <summary>One hero as he was after his last fight.</summary>
sealed class ArenaPlayer
{
    const int MostMet = 5, FirstDistance = -8, AfterWin = 1, AfterDefeat = -2;

    /// <summary>How far he can sink below the weakest of the league, and what each step takes from his opponents.</summary>
    const int StepsBelow = 16;
    const double ShareAStep = 0.05;

    public string id = "";
    public DataPlayerInGamePlay hero = new();

    /// <summary>His points of all time. Those of a week begin anew.</summary>
    public int allTime = DataPlayer.FirstElo;
    /// <summary>The last week in which he fought, with his points, fights and wins.</summary>
    public int week, points, fights, wins;
    /// <summary>The same for the last week before that one in which he fought; 0 without one.</summary>
    public int weekBefore, pointsBefore;
    /// <summary>The last week whose result he was told, and in which week that was.</summary>
    public int told, toldIn;

    /// <summary>The difference between his level and that of the next opponent. Who loses to the weakest of the league, too, sinks below them.</summary>
    public int distance = FirstDistance;

    /// <summary>How far the next opponent's gear, skills and jewels have kept up with his level, from 0 to 1.</summary>
    public double ShareOfRival => 1 - ShareAStep * Math.Max(0, Member.Weakest - distance);

    /// <summary>His latest opponents.</summary>
    public List<int> met = [];

    /// <summary>The game sends the sums of its whole week, so a lost message is made up for by the next one.</summary>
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
        distance = Math.Clamp(distance, Member.Weakest - StepsBelow, Member.Strongest);
        (this.points, this.fights, this.wins) = (points, fights, wins);
    }

    /// <summary>The fight began before the week was over, so it still counts for that week.</summary>
    bool GoesOn(int points, int fights) =>
        fights == this.fights + 1 && Math.Abs(points - this.points) <= ObjectDataManager.Instance.managerPvpData.eloWin;

    /// <summary>
    /// His points in the last finished week in which he fought. They are told again for one week, should the answer get lost;
    /// after that never again, or he would get two prizes.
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
