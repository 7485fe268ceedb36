namespace Game;

/// <summary>Compares both heroes after a defeat, and says what would have helped most and where to get it.</summary>
public sealed class ControlUIDefeatLesson : Component
{
    static readonly Colour Less = Colour.Of(0xff8a7a), Enough = Colour.Of(0xffffff);

    /// <summary>Missing on screens that show these numbers already.</summary>
    public DefeatSide? own, other;
    public Label text = null!, door = null!;
    public SceneObject way = null!;

    TypeEventScene window;

    public void Show(DataPlayerInGamePlay hero, DataPlayerInGamePlay rival)
    {
        own?.Show(hero, rival);
        other?.Show(rival, hero);
        var lesson = DefeatLesson.Of(hero, rival);
        text.Text = Localize.Text(lesson.Text, lesson.Theirs, lesson.Own);
        way.On = lesson.Door != "";
        if (way.On) door.Text = Localize.Text(lesson.Door);
        window = lesson.Way;
    }

    public void Go() => ManagerModeBase.Instance.LeaveFor(window);

    /// <summary>The smaller of two numbers is red.</summary>
    public static void Compare(Label label, int value, int against)
    {
        label.Text = UtilityGame.ConvertKMT(value);
        label.Colour = value < against ? Less : Enough;
    }
}

/// <summary>The numbers of one hero.</summary>
public sealed class DefeatSide
{
    public Label name = null!, power = null!, attack = null!, health = null!, jewels = null!;

    public void Show(DataPlayerInGamePlay hero, DataPlayerInGamePlay against)
    {
        var hub = Hub;
        name.Text = $"{hero.n} {NumberText.Level(hero.l)}";
        var (stats, theirs) = (hub.GetStatsByDataPlayerInGame(hero), hub.GetStatsByDataPlayerInGame(against));
        ControlUIDefeatLesson.Compare(power, hub.GetBattlePoint(hero), hub.GetBattlePoint(against));
        ControlUIDefeatLesson.Compare(attack, stats[StatType.PhysicalDamage], theirs[StatType.PhysicalDamage]);
        ControlUIDefeatLesson.Compare(health, stats[StatType.Health], theirs[StatType.Health]);
        ControlUIDefeatLesson.Compare(jewels, DefeatLesson.Jewels(hero), DefeatLesson.Jewels(against));
    }
}
