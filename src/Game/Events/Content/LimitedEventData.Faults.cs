/*
 * Tests the loaded tables of one event and returns a text for the first rule they break. The arms
 * of the switch run from top to bottom, and later ones rely on earlier ones: the wheel's prizes
 * are counted before their weights are compared. Puzzle and challenge events first test the list
 * as a whole, then ask each errand for its own fault. A kind without an arm, or one that passes
 * all of its arms, gives "".
 */
using static Game.LimitedEventType;

namespace Game;

/// <summary>Content may come from outside. What a guest takes for granted beyond his single rows is tested once, before he comes.</summary>
public sealed partial class LimitedEventData
{
    /// <summary>What is wrong; "" when nothing is.</summary>
    public string FaultOf(LimitedEventType kind) => kind switch
    {
        EventDynamic when listEventDynamicPack.Exists(static pots => pots.Count is 0 or > UserDataEventDynamic.Missions || !IsNumbered(pots)) =>
            $"it needs up to {UserDataEventDynamic.Missions} pots, numbered from 0",
        EventDynamic when listEventDynamicPack.SelectMany(static pots => pots).FirstOrDefault(static pot => !pot.CanBeDone) is { } pot =>
            $"nobody can do what pot {pot.id} wants",
        EventPuzzle when !listEventPuzzlePack.TrueForAll(IsNumbered) => "its patches aren't numbered from 0",
        EventPuzzle => FaultOf(listEventPuzzlePack.SelectMany(static patches => patches).SelectMany(static patch => patch.allMission)),
        Event7ChallengeDays when listEvent7ChallengeDaysMission.Exists(errand => !IsPaid(errand)) =>
            "an errand has no reward of its worth, or weighs less than nothing",
        Event7ChallengeDays => FaultOf(listEvent7ChallengeDaysMission.Select(static errand => errand.errand)),
        EventAlmightyKey when eventAlmightyKeyData.listRollPrizeData is not [{ type: var chest }, ..]
            || !ObjectDataManager.Instance.accessoriesData.CratesDataDict.ContainsKey(chest) => "there is no such chest",
        Noel when spinNoelEventData.Count != WinterWheel.Slots => $"its wheel needs {WinterWheel.Slots} prizes",
        Noel when !IsRising(spinNoelEventData) => "a prize of its wheel weighs less than nothing, or all of them nothing",
        Noel when bankNoelEventData.Count > TabBank.Bands || bankNoelEventData.Exists(static band => band.exchangeRate <= 0) =>
            "its bank has more bands than it shows, or one without a rate",
        Noel when spendNoelEventData.Count is 0 or > TabAccumulateSpendEvent.Steps => "it has no presents, or more than it shows",
        Noel when spendNoelEventData.DistinctBy(static step => step.id).Count() < spendNoelEventData.Count => "two presents have the same id",
        Noel when listNoelEventQuest.listQuest.Count != TabQuestEvent.Lights => $"it needs {TabQuestEvent.Lights} lights a day",
        _ => "",
    };

    /// <summary>Players' records keep such rows by their place.</summary>
    static bool IsNumbered(IEnumerable<EventRow> rows) => rows.Index().All(static row => row.Item.id == row.Index);

    /// <summary>
    /// Gives the first errand's fault that isn't empty. The explicit default keeps the result ""
    /// rather than null when there are no errands or all are fine.
    /// </summary>
    static string FaultOf(IEnumerable<EventPuzzleMission> errands) =>
        errands.Select(static errand => errand.Fault).FirstOrDefault(static fault => fault != "", "");

    /// <summary>
    /// Rates are compared as running sums, so a prize weighs what its rate adds to the one before.
    /// Rates 0, 10, 10, 30 pass, with two prizes that weigh nothing; 10, 5 fails, as the second
    /// would weigh -5; 0, 0, 0 fails, as nothing could be drawn. The list must not be empty.
    /// </summary>
    static bool IsRising(List<EventSpinNoel> prizes) =>
        prizes[0].rate >= 0 && prizes[^1].rate > 0 && prizes.Zip(prizes.Skip(1)).All(static pair => pair.First.rate <= pair.Second.rate);

    /// <summary>
    /// An errand may weigh 0, but some reward with exactly the same points must weigh more than 0,
    /// or there would be nothing to draw for it.
    /// </summary>
    bool IsPaid(Event7ChallengeDaysMission errand) =>
        errand.rate >= 0 && listEvent7ChallengeDaysReward.Exists(reward => reward.pointReward == errand.pointReward && reward.rate > 0);
}
