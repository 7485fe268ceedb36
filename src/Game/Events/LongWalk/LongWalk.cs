namespace Game;

/// <summary>Rewards for the levels of a new hero. Each kind of hero can walk this way once.</summary>
public sealed class LongWalk : EventSteps
{
    const int None = -1;

    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventLevelChallenges,
        static account => account.dataEventLevelChallenges,
        static account => account.dataEventLevelChallenges.EndAllChallenges())
    {
        Title = "event_level_up_challenge_title",
        IsLasting = true,
        Entered = static account => account.dataEventLevelChallenges.GoOn(),
    }.Gives(new LongWalk());

    static UserDataEventLevelChallenges Progress => Account.dataEventLevelChallenges;
    static ChallengesEventSelected? Current => Progress.GetCurrentData();
    static List<List<EventLevelChallengesRewardData>> Walks => Data.allDataEventLevelChallenges;

    /// <summary>Another server may have walks for the first kinds of heroes only.</summary>
    public static bool HasWalk(int heroId) => heroId < Walks.Count;

    /// <summary>The kind of hero whose walk is shown: at first that of the present walker, else that of the selected hero, if there is one.</summary>
    public int HeroId
    {
        get => field != None ? field : (Current?.heroId ?? Hub.selectedHeroId) is var hero && HasWalk(hero) ? hero : 0;
        set;
    } = None;

    public void LookAtFirst() => HeroId = None;

    protected override string Source => $"{ItemSources.EventLevel}_{Current?.heroId}";
    protected override List<int> Taken => Current?.rewarded ?? [];
    protected override IEnumerable<IEnumerable<EventRow>> Content => Walks;

    /// <summary>The present walker has a reward to take. Without one, a hero of the player can set out.</summary>
    public override bool HasGift => Current is { } walk
        ? HasWalk(walk.heroId) && Walker(walk) is { } hero
            && Walks[walk.heroId].Exists(row => row.levelRequired <= hero.LvPlayer + 1 && !IsTaken(row))
        : Hub.dataCreatePlayer!.listPlayerCreated.Exists(static hero =>
            HasWalk(hero.idPlayer) && hero.LvPlayer + 1 < Walks[hero.idPlayer][0].levelRequired && CanChallenge(hero.idPlayer));

    public override IEnumerable<EventStep> Now => StepsOf(HeroId);

    /// <summary>Those of the present walker, whoever was looked at last.</summary>
    protected override IEnumerable<EventStep> Rest => Current is { } walk && HasWalk(walk.heroId) ? StepsOf(walk.heroId) : [];

    IEnumerable<EventStep> StepsOf(int heroId)
    {
        var (walk, way) = (Progress.GetEventData(heroId), CanChallenge(heroId) ? Challenge : (Action?)null);
        var first = Walks[heroId][0].levelRequired;
        return Walks[heroId].OrderBy(row => walk?.rewarded.Contains(row.id)).ThenBy(static row => row.id)
            .Select(row => new EventStep(row.id, NumberText.Level(row.levelRequired - 1), row.Rewards(walk))
        {
            Task = way != null ? Localize.Text("event_level_up_begins", first)
                : walk == null ? Localize.Text("event_level_up_waits")
                : Localize.Text("event_level_up_task", row.levelRequired),
            Done = LevelOf(walk),
            Needed = row.levelRequired,
            IsTaken = walk?.rewarded.Contains(row.id) == true,
            IsMissed = walk is { isEnd: true } && !walk.rewarded.Contains(row.id),
            LacksPlayer = walk is not { isEnd: false },
            Way = way,
        });
    }

    public override ItemGroup? Take(EventStep step, params IEnumerable<Item> rewards)
    {
        var gift = base.Take(step, rewards);
        if (gift?.allItem.Exists(static item => item.type == TypeResources.Skin) == true) Current!.rewardedSkinIds.Add(step.Id);
        return gift;
    }

    static DataCreatePlayerInfo? Walker(ChallengesEventSelected walk) => Hub.dataCreatePlayer!.listPlayerCreated.Find(walk.IsWalkedBy);

    /// <summary>The level from 1. It never falls, even when the hero is reborn or deleted.</summary>
    static int LevelOf(ChallengesEventSelected? walk) => walk is not { isEnd: false }
        ? 0
        : Math.Max(walk.levelMaxReach, Walker(walk)?.LvPlayer + 1 ?? 0);

    /// <summary>When the walker was deleted, another hero of his kind may go on.</summary>
    static bool CanChallenge(int heroId) => Current is { } walk
        ? walk.heroId == heroId && Walker(walk) == null
        : Progress.GetEventData(heroId) == null;

    /// <summary>The hero has reached the highest level.</summary>
    public static bool HasArrived(ChallengesEventSelected walk) => walk.levelMaxReach == UtilityGame.MAX_HERO_LEVEL + 1;

    /// <summary>Notes the level that the walker has reached.</summary>
    public static void Reach()
    {
        if (Current is not { } walk || LevelOf(walk) <= walk.levelMaxReach) return;
        walk.levelMaxReach = LevelOf(walk);
    }

    void Challenge()
    {
        var (heroId, first) = (HeroId, Walks[HeroId][0].levelRequired);
        if (Hub.selectedHeroId == heroId && Hub.HeroLv.UILevel < first)
            PopupManager.Instance.OpenNotification(Localize.Text("event_level_up_challenge_asking", TimeText.Left(Row.Left)), () => SetOut(heroId));
        else
            PopupManager.Instance.OpenNotification(Localize.Text("challenge_need_character", Localize.Text($"hero_name_{heroId}"), first),
                static () => SceneController.Instance.LoadScence(NameScene.SelectCharacter, true));
    }

    static void SetOut(int heroId)
    {
        // The event may have ended while the question was open.
        if (!Row.IsHere || !CanChallenge(heroId)) return;
        Progress.ChallengesLevel(heroId, Hub.GetDataCreatePlayerInfo().indexCreate);
    }
}
