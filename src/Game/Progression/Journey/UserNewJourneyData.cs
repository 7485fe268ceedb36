namespace Game;

/// <summary>How far a new player is on the journey of the first days.</summary>
[Short("te=timeEvent ap=activePages tep=timeEventPages ra=rewardedAccumulates qd=questData ias=isAutoShow ive=isValidEvent")]
public sealed class UserNewJourneyData
{
    public const int Pages = 6, QuestsEachPage = 6;

    /// <summary>The last page stays two days longer.</summary>
    const int Days = 8;

    public TimeEvent timeEvent = new();
    public List<bool> activePages = [];
    /// <summary>A page opens at the end of its time.</summary>
    public List<TimeEvent> timeEventPages = [];
    /// <summary>Ids of the chests that were opened.</summary>
    public List<int> rewardedAccumulates = [];
    public UserQuestData questData = new();
    /// <summary>The journey's window still has to open by itself, once.</summary>
    public bool isAutoShow;
    public bool isValidEvent;

    /// <summary>False before the first day, and when a damaged save has lost the days.</summary>
    public bool IsStarted =>
        TimeText.TryRead(timeEvent.timeStart, out _) && (activePages.Count, timeEventPages.Count) == (Pages, Pages);

    /// <summary>Opens the first page; each night opens another one.</summary>
    public void Start(DateTime now)
    {
        Plan(now);
        activePages = [.. timeEventPages.Select((_, page) => page == 0)];
        rewardedAccumulates = [];
        isAutoShow = isValidEvent = true;
    }

    void Plan(DateTime now)
    {
        timeEvent = Until(now.Date.AddDays(Days));
        timeEventPages = [.. Enumerable.Range(0, Pages).Select(page => Until(page == 0 ? now : now.Date.AddDays(page)))];

        TimeEvent Until(DateTime end) =>
            new() { timeStart = UtilityGame.ConvertTimeToString(now), timeEnd = UtilityGame.ConvertTimeToString(end) };
    }

    /// <summary>The clock was wrong when the journey began, or ran ahead for a visit that ended it.</summary>
    public void FollowClock(DateTime now)
    {
        var wasWrong = TimeText.TryRead(timeEvent.timeStart, out var start)
            && (start.Date > now.Date || start < Today.First && now >= Today.First);
        if (wasWrong) Plan(now);
        isValidEvent |= timeEvent.isInTime(now);
    }

    public bool IsOpen(int page) => (uint)page < (uint)activePages.Count && activePages[page];

    /// <summary>Opens the pages whose time has come, and tells whether there were any. Does nothing without the server's time.</summary>
    public bool OpenDuePages()
    {
        if (!UtilityGame.haveTimeServer) return false;
        var (now, hasOpened) = (Today.Now, false);
        for (var page = 0; page < activePages.Count; page++)
            if (!activePages[page] && timeEventPages[page].EndTime <= now) activePages[page] = hasOpened = true;
        return hasOpened;
    }

    /// <summary>The quests of one page. Only their places in the list tell to which page they belong.</summary>
    public IEnumerable<UserQuestState> QuestsOf(int page) => questData.allQuestState.Skip(page * QuestsEachPage).Take(QuestsEachPage);

    /// <summary>Points are only counted, never spent.</summary>
    public bool CanOpen(NewJourneyAccumulateData chest) =>
        !IsOpened(chest) && Ledger.GetResourceNewJourneyPoint >= chest.point;

    public bool IsOpened(NewJourneyAccumulateData chest) => rewardedAccumulates.Contains(chest.id);
}
