namespace Game;

/// <summary>Says at the start of a raid what waits at its end, and what each of its masters teaches.</summary>
public class RaidSign : Component
{
    public Label lbName = null!, lbLesson = null!;
    public SceneObject lesson = null!;
    public List<RaidPrize> prizes = [];

    /// <summary>The health bar of the present master. The lesson is shown as long as the bar.</summary>
    public ControlUIBossHP master = null!;

    /// <summary>Takes the board of the start away for the first master, whose warning and lesson need its place.</summary>
    public Motion start = null!;

    /// <summary>The state of its animation.</summary>
    public const string MakeRoom = "Make room";

    EnemyController? taught;

    static DataSceneManager Battle => DataSceneManager.Instance;

    protected override void OnStarted()
    {
        lbName.Text = StageNames.Raid(Battle.mapId);
        foreach (var prize in prizes) prize.Show(MapLevelManager.Instance.GetRaidStage(Battle.mapId, Battle.stageId)!.reward);
    }

    protected override void OnFrame(float dt)
    {
        Reveal.Switch(lesson, master.Object.On && lbLesson.Text != "");
        if (master.Shows == taught) return;
        taught = master.Shows;
        lbLesson.Text = FoeLessons.Of(taught!.id);
        start.Set(MakeRoom, true);
    }
}

/// <summary>What a raid brings, in one line.</summary>
public class RaidPrize : Component
{
    public List<ItemviewEndGameBase> parts = [];

    public void Show(List<Item> rewards)
    {
        for (var i = 0; i < parts.Count; i++)
        {
            parts[i].Object.On = i < rewards.Count;
            if (i < rewards.Count) parts[i].SetItem(rewards[i], false, 0);
        }
    }
}
