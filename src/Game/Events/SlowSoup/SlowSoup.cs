/*
 * Offers a step for each pot of the current pack, and one more for the whole meal if the first row
 * has a prize for it. A pot's reward needs two things: time, which Percent works out from the
 * event's start and end at each read, and a deed, which the handlers in Row pass to Stir to be
 * kept in doMission. Claims go through the inherited Take, which asks IsTaken and calls Mark.
 */
using static Game.EventDynamicMissionType;

namespace Game;

/// <summary>Five pots that fill with time. Each also asks for one deed of the player.</summary>
public sealed class SlowSoup : EventSteps
{
    const LimitedEventType Kind = LimitedEventType.EventDynamic;
    const int Ready = 100;

    /// <summary>
    /// Played tests the mission type before it reads missionParams[1], since a WatchADS pot has
    /// only one parameter. Once Over clears timeEvent, Percent gives 0 and no step is ready.
    /// </summary>
    [LiveEvent]
    public static LiveEvent Row => LiveEvent.Of(Kind, static account => ref account.dataEventDynamic).Gives(new SlowSoup()) with
    {
        Title = "dynamic_event_title",
        Entered = static account => account.dataEventDynamic.idPack = Module.GetIdEvent(Kind, Data.listEventDynamicPack.Count),
        Deed = static deed => Stir(pot => IsFor(pot, deed)),
        Paid = static price => Stir(pot => pot.IsPaid(price)),
        Over = static account => account.dataEventDynamic.timeEvent = null,
        Played = static (mode, _) => Stir(pot => pot.missionType == PlayGame && pot.missionParams[1] == GroupOf(mode)),
    };

    static UserDataEventDynamic Progress => Account.dataEventDynamic;
    static List<EventDynamicMission> Pots => LimitedEventData.Pack(Data.listEventDynamicPack, Progress.idPack);

    /// <summary>The id of the last step, the whole meal. It follows those of the pots.</summary>
    static int Meal => Pots.Count;

    protected override string Source => ItemSources.EventDynamic;
    protected override string SourceId(int id) => id == Meal ? "final_reward" : base.SourceId(id);
    protected override IEnumerable<IEnumerable<EventRow>> Content => Data.listEventDynamicPack;

    /// <summary>
    /// Pot ids index the saved arrays of five flags, so a pack needs 1 to 5 rows with ids from 0.
    /// CanBeDone also checks the number of parameters, on which WayTo, IsFor and MissionDes rely.
    /// </summary>
    public override string Fault() =>
        Data.listEventDynamicPack.Exists(static pots => pots.Count is 0 or > UserDataEventDynamic.Missions || !IsNumbered(pots))
            ? $"it needs up to {UserDataEventDynamic.Missions} pots, numbered from 0"
        : Data.listEventDynamicPack.SelectMany(static pots => pots).FirstOrDefault(static pot => !pot.CanBeDone) is { } pot
            ? $"nobody can do what pot {pot.id} wants"
        : base.Fault();

    /// <summary>
    /// The meal has to be told apart first: with five pots its id is 5, just past the end of
    /// recvReward.
    /// </summary>
    protected override bool IsTaken(int id) => id == Meal ? Progress.recvFinalReward : Progress.recvReward[id];

    protected override void Mark(int id)
    {
        if (id == Meal) Progress.recvFinalReward = true;
        else Progress.recvReward[id] = true;
    }

    /// <summary>Another server may have no prize for the whole meal.</summary>
    public override IEnumerable<EventStep> Now =>
        Pots[0].doneRewards.allItem.Count > 0 ? Pots.Select(Pot).Append(Whole()) : Pots.Select(Pot);

    /// <summary>
    /// Counts pots that are both full and have their deed done, whether or not their own rewards
    /// were taken.
    /// </summary>
    EventStep Whole() => new(Meal, Localize.Text("event_dynamic_pots"), Pots[0].doneRewards)
    {
        Task = Localize.Text("event_dynamic_all"),
        Done = Pots.Count(static pot => Percent(pot) == Ready && Progress.doMission[pot.id]),
        Needed = Pots.Count,
        IsTaken = Progress.recvFinalReward,
        Choice = Pots[0].rewardsItemsRandomBox,
    };

    /// <summary>
    /// A full pot without its deed counts as done but isn't ready, because of LacksPlayer. Once the
    /// deed is done there is no Way, as only time is missing.
    /// </summary>
    EventStep Pot(EventDynamicMission pot) => new(pot.id, NumberText.Percent(Percent(pot) / 100.0), pot.rewardItems)
    {
        Task = Progress.doMission[pot.id] && Percent(pot) < Ready ? Localize.Text("dynamic_warning_do_all_mission") : pot.MissionDes(),
        Done = Percent(pot),
        Needed = Ready,
        Progress = NumberText.Percent(Percent(pot) / 100.0),
        LacksPlayer = !Progress.doMission[pot.id],
        IsTaken = IsTaken(pot.id),
        Art = Pots[0].typeArt,
        Way = Progress.doMission[pot.id] ? null : WayTo(pot),
    };

    /// <summary>
    /// Lands count from 1 in the table and from 0 in ToStage, so land 3 leads to (2, 0). With
    /// several lands, the first is used.
    /// </summary>
    static Action? WayTo(EventDynamicMission pot) => pot.missionType switch
    {
        KillCreeps => () => QuestWay.ToStage(((int)pot.missionParams[1] - 1, 0)),
        PlayGame when pot.missionParams[1] == 0 => static () => Menu.controlUIBottom.SurvivalOnClick(),
        PlayGame => QuestWay.ToArena,
        WatchADS => QuestWay.To(QuestType.WatchAds),
        _ => QuestWay.ToSpend((TypeResources)pot.missionParams[1], (int)pot.missionParams[2]),
    };

    static int Percent(EventDynamicMission pot)
    {
        if (Progress.timeEvent is not { timeStart: not "" } time) return 0;
        var (start, end) = (UtilityGame.ConvertStringTime(time.timeStart), time.EndTime);
        // After 3 of 7 days, a fakeData of 100 gives 42 and one of 80 gives 34. Above 100 the pot
        // fills before the end, and the clamp holds it at 100.
        return (int)Math.Clamp((Today.Now - start) / (end - start) * pot.fakeData, 0, Ready);
    }

    static void Stir(Predicate<EventDynamicMission> isFor)
    {
        foreach (var pot in Pots)
            if (isFor(pot)) Progress.doMission[pot.id] = true;
    }

    /// <summary>
    /// Skips the amount in missionParams[0], so that it isn't taken for a land. Kills count only in
    /// a ManagerPVEMode, where mapId 2 matches land 3.
    /// </summary>
    static bool IsFor(EventDynamicMission pot, QuestCredit deed) => deed.Type switch
    {
        QuestType.KillMonster => pot.missionType == KillCreeps
            && ManagerModeBase.Instance is ManagerPVEMode road && pot.missionParams.Skip(1).Contains(road.mapId + 1),
        QuestType.WatchAds => pot.missionType == WatchADS,
        _ => false,
    };

    /// <summary>
    /// Modes that give -1 stir no pot, as CanBeDone lets only 0 and 1 through.
    /// </summary>
    static int GroupOf(TypeMode mode) => mode switch
    {
        TypeMode.SurvivalMode or TypeMode.TrickMode or TypeMode.RaidMode => 0,
        TypeMode.PVPMode or TypeMode.Ladder or TypeMode.AutoDuelMode or TypeMode.AutoEventRaid or TypeMode.AutoFullTeamBattle => 1,
        _ => -1,
    };
}
