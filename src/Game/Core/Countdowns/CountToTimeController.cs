namespace Game;

/// <summary>All countdowns of the main menu. None ends by itself: after its end it goes on telling zero until it is cleared.</summary>
public sealed class CountToTimeController : Component
{
    readonly Dictionary<KeyCountTime, Dictionary<int, CountTimeData>> allCountTimeRemaining = [];
    readonly List<CountTimeData> temp = [];
    Routine? counttime;
    int time;

    public void Init() => StartCountTime();

    /// <summary>The count of seconds goes on where it was.</summary>
    public void StartCountTime() => Restart(ref counttime, CountTime());

    /// <summary>A countdown that is there already keeps its clock, end and period, and calls the new callback too.</summary>
    public void RegisterOrAddCallBack(KeyCountTime key, CountTimeData data, bool isCallInit, int id)
    {
        if (Find(key, id) is { } known) known.actionPerTime += data.actionPerTime;
        else Put(key, data, id);
        if (isCallInit) CallInit(key, id);
    }

    /// <summary>A countdown that is there already takes only the new end.</summary>
    public void RegisterOrOverrideTime(KeyCountTime key, CountTimeData data, bool isCallInit, int id)
    {
        if (Find(key, id) is { } known) known.timeEnd = data.timeEnd;
        else Put(key, data, id);
        if (isCallInit) CallInit(key, id);
    }

    /// <summary>Calls it once, now, whatever its period.</summary>
    public void CallInit(KeyCountTime key, int id)
    {
        if (Find(key, id) is not { } data) return;
        data.Refresh();
        data.CallAction();
    }

    public void ClearCount(KeyCountTime key, int id) => allCountTimeRemaining.GetValueOrDefault(key)?.Remove(id);

    CountTimeData? Find(KeyCountTime key, int id) => allCountTimeRemaining.GetValueOrDefault(key)?.GetValueOrDefault(id);

    void Put(KeyCountTime key, CountTimeData data, int id)
    {
        if (!allCountTimeRemaining.TryGetValue(key, out var byId)) allCountTimeRemaining[key] = byId = [];
        byId[id] = data;
    }

    IEnumerator<Wait> CountTime()
    {
        while (true)
        {
            time++;
            CheckAction();
            yield return UtilityGame.OneSecond;
        }
    }

    /// <summary>Callbacks come after the whole sweep, so they may add and clear countdowns.</summary>
    void CheckAction()
    {
        temp.Clear();
        foreach (var byId in allCountTimeRemaining.Values)
            foreach (var data in byId.Values)
                try
                {
                    data.Refresh();
                    if (data.IsDue(time)) temp.Add(data);
                }
                catch (Exception error) { Log.Exception(error); }
        for (var i = 0; i < temp.Count; i++) temp[i].CallAction();
    }
}
