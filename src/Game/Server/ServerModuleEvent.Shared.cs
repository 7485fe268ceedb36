/*
 * Keeps local copies of the event counts and finishers that the server sends, and reports the
 * player's own share. TakeNews replaces the copies, while AddEventCount and RegisterEventRank
 * change them only after a good answer, so readers see the change before the next news.
 */
using System.Globalization;

namespace Game;

/// <summary>What players do together in an event: common counts, and who finished first. Each question gets one answer.</summary>
public sealed partial class ServerModuleEvent
{
    /// <summary>
    /// Also the answer when the player has no id, is already listed, or the request fails.
    /// </summary>
    public const int NoPlace = -1;

    List<EventCount> eventCounts = [];
    List<EventRank> eventRanks = [];

    /// <summary>Parts that can't be read stay as they were.</summary>
    public void TakeNews(ServerEventResult answer)
    {
        if (Packed.Read<List<EventCount>>(answer.count, RecordKind.Sent) is { } counts) eventCounts = counts;
        // In test mode the server's ranks are ignored, so those registered locally stay.
        if (!Hub.isTest && Packed.Read<List<EventRank>>(answer.rk) is { } ranks) eventRanks = ranks;
    }

    /// <summary>
    /// An unknown event or id counts as 0.
    /// </summary>
    public int GetEventCount(LimitedEventType kind, int id) =>
        eventCounts.Find(count => count.eid == (int)kind)?.dt.GetValueOrDefault(id) ?? 0;

    public void AddEventCount(LimitedEventType kind, int id, int value, Action<int> told)
    {
        (string, string)[] form = [("eid", $"{(int)kind}"), ("cid", $"{id}"), ("vl", $"{value}"), ("id", Hub.dataCreatePlayer?.GetIdAccount() ?? "")];
        ServerManager.Instance.Ask(Routes.EventCount, (code, _) =>
        {
            // With 40 known and a value of 5, the copy becomes 45. An event without an entry gets
            // none here.
            if (code == Answer.Good)
                foreach (var count in eventCounts.Where(count => count.eid == (int)kind))
                    count.dt[id] = count.dt.GetValueOrDefault(id) + value;
            told(code);
        }, Hub.isTest ? [.. form, ServerSchedule.TriedTime] : form);
    }

    /// <summary>
    /// Adds an empty entry when there is none, so callers can add to the list they get and it is
    /// kept.
    /// </summary>
    public EventRank GetEventRanks(LimitedEventType kind)
    {
        if (eventRanks.Find(rank => rank.eid == (int)kind) is { } known) return known;
        eventRanks.Add(new() { eid = (int)kind });
        return eventRanks[^1];
    }

    /// <summary>Registers the player among those who have finished, once. Answers with his place, or <see cref="NoPlace"/>.</summary>
    public void RegisterEventRank(LimitedEventType kind, Action<int> told)
    {
        var (id, name) = (Hub.dataCreatePlayer?.GetSocialId() ?? "", Hub.currentDataPlayer?.Name ?? "");
        if (id == "" || GetEventRanks(kind).list.Exists(player => player.uid == id))
        {
            told(NoPlace);
            return;
        }
        ServerManager.Instance.Ask(Routes.EventRank, (code, answer) =>
            {
                // The code is tested first, because `answer` is null when the server didn't reply.
                if (code != Answer.Good || !int.TryParse(answer!.rk, CultureInfo.InvariantCulture, out var place))
                {
                    told(NoPlace);
                    return;
                }
                var now = UtilityGame.ConvertTimeToString(Today.Now);
                // Looks the entry up again, since TakeNews may have replaced the list in the
                // meantime.
                GetEventRanks(kind).list.Add(new() { uid = id, na = name, ti = now });
                told(place);
            },
            ("eid", $"{(int)kind}"), ("na", name), ("id", id));
    }
}
