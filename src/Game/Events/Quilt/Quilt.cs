namespace Game;

/// <summary>Six patches, one after the other, each for a few errands. The first players to finish get a further prize.</summary>
public sealed class Quilt : EventSteps
{
    const LimitedEventType Kind = LimitedEventType.EventPuzzle;

    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(Kind,
        static account => account.dataEventPuzzle,
        static account => account.dataEventPuzzle = new()
        {
            isFixedBug = account.dataEventPuzzle.isFixedBug, idPack = Module.GetIdEvent(Kind, Data.listEventPuzzlePack.Count),
        })
    {
        Title = "puzzle_event_title",
    }.Gives(new Quilt()).Asks(Count);

    static UserDataEventPuzzle Progress => Account.dataEventPuzzle;
    static List<EventPuzzleMissionDetail> Patches => LimitedEventData.Pack(Data.listEventPuzzlePack, Progress.idPack);

    /// <summary>The players who have finished, the first one first; and the prizes of the places.</summary>
    public static List<InfoEventRank> Finished => Module.GetEventRanks(Kind).list;
    public static List<EventPuzzleRank> Places => LimitedEventData.Pack(Data.listEventPuzzleRank, Progress.idPack);

    /// <summary>Testers needn't do the errands.</summary>
    static bool IsTest => Hub.isTest;

    /// <summary>The id of the last step, the whole quilt. It follows those of the patches.</summary>
    static int Whole => Patches.Count;

    static string Name => Hub.dataCreatePlayer!.GetSocialId();

    /// <summary>The player has an account. Without one he has no place.</summary>
    public static bool HasName => Name != "";

    /// <summary>The player's place, from 0; -1 without one.</summary>
    public static int Place => HasName ? Finished.FindIndex(static player => player.uid == Name) : -1;

    protected override string Source => ItemSources.EventPuzzle;
    protected override string SourceId(int id) => id == Whole ? "done_all" : $"puzzle_{id}";
    protected override IEnumerable<IEnumerable<EventRow>> Content => [.. Data.listEventPuzzlePack, .. Data.listEventPuzzleRank];

    public override string Fault() =>
        !Data.listEventPuzzlePack.TrueForAll(IsNumbered) ? "its patches aren't numbered from 0"
        : Data.listEventPuzzlePack.Exists(static patches => patches is [{ doneRewards.allItem.Count: 0 }, ..]) ? "the whole quilt brings nothing"
        : ErrandDeeds.FaultOf(Data.listEventPuzzlePack.SelectMany(static patches => patches).SelectMany(static patch => patch.allMission))
            is var fault and not "" ? fault
        : base.Fault();

    protected override bool IsTaken(int id) =>
        id == Whole ? Progress.isClaimRewardDone && !IsTest : id < Progress.curPuzzle;

    protected override void Mark(int id)
    {
        if (id == Whole) Progress.isClaimRewardDone = true;
        else (Progress.curPuzzle, Progress.listReached) = (id + 1, []);
    }

    /// <summary>Tells the server that the player has finished, again at each look, in case it hasn't heard it.</summary>
    public override void Visit()
    {
        if (Progress is { isClaimRewardDone: true, isFixedBug: false } && HasName && Config.Instance?.QuiltsAgain.Contains(Name) == true)
            (Progress.isClaimRewardDone, Progress.isFixedBug) = (false, true);
        if (Progress.isClaimRewardDone && Row.IsHere) Module.RegisterEventRank(Kind, static _ => { });
    }

    public override IEnumerable<EventStep> Now =>
    [
        .. Patches.Select(Patch),
        All(),
    ];

    /// <summary>The prize of the player's place can be handed out.</summary>
    public static bool IsPlaceDue => !Progress.isClaimRewardRank && Place >= 0 && Place < Places.Count;

    /// <summary>Hands out the prize of the player's place. Nothing when there is no room for it.</summary>
    public static (int Place, ItemGroup Gift)? TakePlace()
    {
        var place = Place;
        var gift = AccessoriesHelper.Drawn(Gift.Of(Places[place].rewardItems.allItem));
        return Gift.Take(gift, ItemSources.EventPuzzle, $"rank_{place}", static () => Progress.isClaimRewardRank = true) ? (place, gift) : null;
    }

    EventStep Patch(EventPuzzleMissionDetail patch)
    {
        var done = patch.allMission.Select((errand, place) => IsTaken(patch) ? errand.target : Reached(patch, place)).ToArray();
        var needed = patch.allMission.Sum(static errand => errand.target);
        return new(patch.id, "", patch.rewardItems)
        {
            Task = string.Join('\n', patch.allMission.Select((errand, place) => $"{errand.MissionDes()}  [FFD95E]{done[place]}/{errand.target}[-]")),
            Done = (int)done.Sum(),
            Needed = (int)needed,
            Progress = NumberText.Percent(Math.Floor(100.0 * done.Sum() / needed) / 100),
            IsTaken = IsTaken(patch),
            Art = Patches[0].typeArt,
            LacksPlayer = patch.id != Progress.curPuzzle,
            Way = patch.id == Progress.curPuzzle
                ? patch.allMission.Where((errand, place) => done[place] < errand.target).FirstOrDefault()?.Way
                : null,
        };
    }

    static long Reached(EventPuzzleMissionDetail patch, int errand) =>
        patch.id != Progress.curPuzzle ? 0
        : IsTest ? patch.allMission[errand].target
        : Math.Min(patch.allMission[errand].target, Progress.listReached.ElementAtOrDefault(errand));

    EventStep All() => new(Whole, Localize.Text("event_puzzle_whole"), Patches[0].doneRewards)
    {
        Task = Localize.Text("event_puzzle_rule"),
        Done = Progress.curPuzzle,
        Needed = Patches.Count,
        IsTaken = IsTaken(Whole),
        Choice = Patches[0].rewardsItemsRandomBox,
    };

    /// <summary>The time from the start of the event, such as "26h5m".</summary>
    public static string TimeOf(InfoEventRank player)
    {
        var time = UtilityGame.ConvertStringTime(player.ti) - UtilityGame.ConvertStringTime(Progress.timeEvent!.timeStart);
        return $"{(int)time.TotalHours}h{time.Minutes}m";
    }

    static void Count(Predicate<EventPuzzleMission> isFor, long times)
    {
        if (Progress.curPuzzle >= Patches.Count) return;
        var errands = Patches[Progress.curPuzzle].allMission;
        while (Progress.listReached.Count < errands.Length) Progress.listReached.Add(0);
        for (var errand = 0; errand < errands.Length; errand++)
            if (isFor(errands[errand]) && Progress.listReached[errand] < errands[errand].target) Progress.listReached[errand] += times;
    }
}
