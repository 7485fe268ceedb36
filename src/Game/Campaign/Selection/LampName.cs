/*
 * Keeps one label under the lamp that is pointed at. The lamps' hover signals set underMouse, and
 * each late frame takes that lamp or, without one, the lamp that has the key focus. By touch the
 * label stays hidden.
 */
namespace Game;

/// <summary>Under the lamp where the mouse or the keys are: the name of its stage.</summary>
public sealed class LampName : Component
{
    public LevelMapSelect[] lamps = [];
    public Label label = null!;

    LevelMapSelect? underMouse;
    (int Map, int Stage) named = (-1, -1);

    protected override void OnCreated()
    {
        foreach (var lamp in lamps) lamp.Get<TapArea>()!.Hovered.Add(this, over => Hover(lamp, over));
    }

    void Hover(LevelMapSelect lamp, bool over)
    {
        // Leaving clears only the lamp still remembered, so when the next lamp is entered before
        // the old one is left, the new one stays.
        if (over) underMouse = lamp;
        else if (underMouse == lamp) underMouse = null;
    }

    protected override void OnFrameLate(float dt)
    {
        var lamp = Controls.ByTouch ? null : underMouse ?? Focus.Leading?.Target?.Get<LevelMapSelect>();
        label.On = lamp != null;
        // Compares ids and not lamps, since the same lamp stands for another stage once another
        // land is loaded.
        if (lamp == null || named == (lamp.mapId, lamp.stageId)) return;
        named = (lamp.mapId, lamp.stageId);
        label.Text = StageNames.Stage(lamp.mapId, lamp.stageId);
        label.Object.Place = lamp.Object.Place + new Vector3(lamp.nameAt, 0);
    }
}
