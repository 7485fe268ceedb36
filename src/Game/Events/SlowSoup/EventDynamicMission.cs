namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Dynamic", Written = "listEventDynamicPack/listMission id mission=. fakeData reward_+=missionRewards typeArt=^typeArt finalReward_+=^doneRewards random_+=^rewardsItemsRandomBox")]
    public List<List<EventDynamicMission>> listEventDynamicPack = [];
}

public enum EventDynamicMissionType { KillCreeps, SpendResources, PlayGame, WatchADS }

/// <summary>A pot that fills with time, and one deed that it asks for. The first row also has the rewards for all pots, and says which kind of pots they are.</summary>
public sealed class EventDynamicMission : EventRow
{
    public readonly EventDynamicMissionType missionType;

    /// <summary>The amount, then what it is about: lands from 1 on; the type and id of goods; or 0 for all modes and 1 for fights between heroes.</summary>
    public readonly long[] missionParams;

    /// <summary>How full the pot is at the end, in percent. Below 100 it never gets ready.</summary>
    public readonly float fakeData;

    public readonly int typeArt;

    public readonly ItemGroup doneRewards = new(), rewardsItemsRandomBox = new();

    public EventDynamicMission(TableRow row) : base(row, row.Int("id"))
    {
        fakeData = row.Float("fakeData");
        typeArt = row.Int("typeArt", missing: 0);
        (missionType, missionParams) = row.Read("mission", static cell =>
        {
            var words = cell.Split(':');
            return (Enum.Parse<EventDynamicMissionType>(words[0]), Array.ConvertAll(words[1..], Number));
        });
        if (row.Text("finalReward_0", missing: "") == "") return;
        (doneRewards, rewardsItemsRandomBox) = (Items(row, "finalReward_"), Items(row, "random_"));
    }

    static long Number(string word) => long.TryParse(word, out var number) ? number : (long)Enum.Parse<TypeResources>(word);

    public bool CanBeDone => (missionType, missionParams) switch
    {
        (EventDynamicMissionType.KillCreeps, [_, _, ..]) =>
            Array.TrueForAll(missionParams[1..], static land => land > 0 && land <= MapLevelManager.Instance.NumberMap),
        (EventDynamicMissionType.SpendResources, [_, var kind, var id]) => ResourcesUtil.IsCounted((TypeResources)kind, (int)id),
        (EventDynamicMissionType.PlayGame, [_, 0 or 1]) => true,
        (EventDynamicMissionType.WatchADS, [_]) => true,
        _ => false,
    };

    public bool IsPaid(ResourceChange price) =>
        missionType == EventDynamicMissionType.SpendResources && (missionParams[1], missionParams[2]) == ((long)price.Type, price.Id);

    public string MissionDes() => missionType switch
    {
        EventDynamicMissionType.KillCreeps => Localize.Text("ev_dynamic_killcreeps",
            missionParams[0], string.Join(", ", missionParams[1..].Select(static land => StageNames.Land((int)land - 1)))),
        EventDynamicMissionType.SpendResources => Localize.Text("event7d_spend_resources_des",
            missionParams[0], ResourcesUtil.GetNameLocalizeFromType((TypeResources)missionParams[1], (int)missionParams[2])),
        EventDynamicMissionType.PlayGame => Localize.Text("event7d_play_game_des",
            Localize.Text(missionParams[1] == 0 ? "modes" : "rivals"), missionParams[0]),
        _ => Localize.Text("event7d_watch_ads_des", missionParams[0]),
    };
}
