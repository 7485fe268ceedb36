namespace Game;

/// <summary>Says over the road how a monster is answered that has never hurt the hero there, nor he it.</summary>
public sealed class FirstMeetings : Component
{
    const float Reads = 4.5f, Pause = 6;

    sealed class Road
    {
        public readonly HashSet<int> Fought = [];
    }

    public Label line = null!;
    public SceneObject plate = null!;

    readonly HashSet<int> told = [];
    readonly Queue<EnemyController> waiting = [];

    /// <summary>When the line has been read. Nobody reads one after the other while he fights.</summary>
    double free = double.NegativeInfinity;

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
        var passes = monster is { isBoss: true, isSpecial: true };
        if (!passes && told.Add(monster.id) && IsNew(monster.id)) waiting.Enqueue(monster);
    }

    /// <summary>In survival and raids nobody explains a monster. Whoever was met there stays new until the stage is won where he comes first.</summary>
    static bool IsNew(int monster) =>
        !GameCounter.Instance.allTimeCounterData.sawEnemies.Contains(monster)
        || !Application.State<Road>().Fought.Contains(monster)
            && ObjectDataManager.Instance.GetMapAndStageNerarestContainMonster(monster) is var (map, stage)
            && !MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, map, stage);

    protected override void OnFrame(float dt)
    {
        if (Clock.Game < free) return;
        plate.On = false;
        if (Clock.Game < free + Pause || TutorialUiManager.Instance is { isPlaying: true }) return;
        while (waiting.TryDequeue(out var monster))
        {
            var lesson = FoeLessons.Of(monster.id);
            if (monster.isDead || lesson == "") continue;
            // The name of a boss stands below its health.
            line.Text = monster.isBoss ? lesson : FoeLessons.Named(monster.id);
            plate.On = true;
            free = Clock.Game + Reads;
            return;
        }
    }
}
