namespace Game;

/// <summary>Says over the road how a monster is answered that has never hurt the hero there, nor he it.</summary>
public sealed class FirstMeetings : Component
{
    /// <summary>Seconds for which the shortest line stands, and in which whoever it is about has shown a blow.</summary>
    const float Shortest = 4.5f, Shows = 8;

    /// <summary>Seconds until a line is seen, and how much of it is read in one. Its width counts: letters differ from script to script.</summary>
    const float Glance = 0.5f, Pace = 120;

    /// <summary>Seconds without any line, or nobody would see that there is a new one.</summary>
    const float Breath = 0.5f;

    /// <summary>Seconds from one line to the next. Nobody reads one after the other while he fights.</summary>
    const float Pause = 10.5f;

    const int Nobody = -1;

    sealed class Road
    {
        public readonly HashSet<int> Fought = [];
    }

    public Label line = null!;
    public SceneObject plate = null!;

    /// <summary>The kinds that have come, and those of them that wait for their line.</summary>
    readonly HashSet<int> met = [], untold = [];

    /// <summary>Whom the last line was about, and since when it has stood there.</summary>
    int taught;
    double since = double.NegativeInfinity;

    /// <summary>Seconds in which it is read.</summary>
    float reads;

    protected override void OnCreated()
    {
        plate.On = false;
        this.When<BaseCharacterController>(EventID.SpawnEnemy, Meet);
        this.When<EnemyController>(EventID.SawEnemy, static monster => Application.State<Road>().Fought.Add(monster.id));
    }

    void Meet(BaseCharacterController fighter)
    {
        if (fighter is not EnemyController monster) return;
        // A boss that only passes needs no answer.
        if (!monster.OnlyPasses && met.Add(monster.id) && IsNew(monster.id) && FoeLessons.Of(monster.id) != "") untold.Add(monster.id);
    }

    /// <summary>In survival and raids nobody explains a monster. Whoever was met there stays new until the stage is won where he comes first.</summary>
    static bool IsNew(int monster) =>
        !GameCounter.Instance.allTimeCounterData.sawEnemies.Contains(monster)
        || !Application.State<Road>().Fought.Contains(monster)
            && ObjectDataManager.Instance.GetMapAndStageNerarestContainMonster(monster) is var (map, stage)
            && !MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, map, stage);

    protected override void OnFrame(float dt)
    {
        var stood = Clock.Game - since;
        if (stood > reads && (stood > Shows || !IsHere(taught))) Reveal.Switch(plate, false);
        // Whoever comes waits no longer than a line about a thing is read: he may not live much longer.
        if (stood < (taught == Nobody ? reads + Breath : Pause) || untold.Count == 0 || TutorialUiManager.Instance is { isPlaying: true }) return;
        foreach (var fighter in ManagerModeBase.Instance.listEnemies)
        {
            // They come from outside the picture, and a name alone says nothing.
            if (fighter is not EnemyController monster || !ManagerStateCamera.Instance.Sees(monster.positionX) || !untold.Remove(monster.id)) continue;
            // The name of a boss stands below its health.
            Say(monster.isBoss ? FoeLessons.Of(monster.id) : FoeLessons.Named(monster.id), monster.id);
            return;
        }
    }

    void Say(string text, int about)
    {
        line.Text = text;
        Reveal.Switch(plate, true);
        reads = MathF.Max(Shortest, Glance + line.TextSize.X / Pace);
        (taught, since) = (about, Clock.Game);
    }

    /// <summary>A line about something else. Monsters come first; false when there is no time for it.</summary>
    public bool Tell(string text)
    {
        if (Clock.Game - since < Pause || TutorialUiManager.Instance is { isPlaying: true }) return false;
        foreach (var kind in untold)
            if (IsHere(kind)) return false;
        Say(text, Nobody);
        return true;
    }

    static bool IsHere(int kind)
    {
        foreach (var fighter in ManagerModeBase.Instance.listEnemies)
            if (fighter.id == kind) return true;
        return false;
    }
}
