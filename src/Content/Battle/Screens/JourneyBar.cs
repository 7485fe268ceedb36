/*
 * Builds two bars for a battle's screen. Zones makes a slider with the hero's portrait as its
 * knob, and prepares a layout of marks for each possible number of zones. Boss makes a health bar
 * with a name, icons and a jolt, and hands its controller out to the caller.
 */
using static Content.Kit;

namespace Content;

/// <summary>The bar that shows how far the hero has come. The health of a boss takes its place.</summary>
static class JourneyBar
{
    /// <summary>
    /// All marks and layouts are made up front for these limits; a journey of more zones would have
    /// neither.
    /// </summary>
    const int MostZones = 5, MostHealthsToCome = 4;
    const float Long = 320, Thick = 18;

    public static SceneObject Zones(ControlUIPVE screen)
    {
        var face = Portrait(out screen.iconSpawnPointChar, 44);
        var way = new Slider { Knob = face.Get<Widget>() };
        var marks = new SceneObject[MostZones];
        for (var i = 0; i < marks.Length; i++) marks[i] = Image("pip", 26);
        var inside = Sheet("fill_gold", Long - 8, Thick - 8);
        // The way is as long as the fill, 312, which leaves 4 free at each end of the bar.
        way.Length = Long - 8;
        way.Fill = inside.Get<Widget>();
        var bar = Sheet("bar", Long, Thick, [inside, .. marks, face]).With(way);
        screen.controlCheckPoint = new()
        {
            sdCheckPoint = way,
            objPoint = marks,
            checkPoint = [.. Enumerable.Range(1, MostZones).Select(Layout)],
        };
        return bar.Named("Zones").With(screen.controlCheckPoint);
    }

    /// <summary>The last zone lies at the end of the bar.</summary>
    static CheckPointGroup Layout(int zones) =>
        new([.. Enumerable.Range(1, zones).Select(zone => Point((float)zone / zones))]);

    /// <summary>
    /// Shares count from the bar's middle: 0.5 gives x = 0, 1 gives 156, and 0.2 gives -93.6.
    /// </summary>
    static CheckPoint Point(float share) => new(new((Long - 8) * (share - 0.5f), 0), share);

    public static SceneObject Boss(out ControlUIBossHP boss)
    {
        var bar = Bar(out var health, Fill.Red, 428, 32);
        // The bar jumps 5 to the right, then 4 to the left, and is back at zero after 0.2 seconds,
        // so repeated blows don't shift it.
        var shaken = new MotionState(ControlUIBossHP.Blow, 0.2f).Move(bar, (0, 0, 0), (0.05f, 5, 0), (0.11f, -4, 0), (0.2f, 0, 0));
        var jolt = new Motion(shaken);
        boss = new()
        {
            sldBossHp = health,
            animaEffect = jolt,
            toCome = [.. Enumerable.Range(0, MostHealthsToCome).Select(_ => Image("health", 26))],
        };
        var name = Text(out boss.txtBosName, "", TextStyle.Caption.Sized(22));
        return new SceneObject("Boss",
            bar,
            Image(out boss.iconBoss, "icon_boss1_active", 74).At(-248, 0),
            Image(out boss.iconEnemy, "feature_arena", 64).At(-244, 0),
            Beside(4, [name, .. boss.toCome]).At(0, -28)).With(jolt, boss);
    }
}
