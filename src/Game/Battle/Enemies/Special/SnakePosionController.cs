/*
 * Listens to the marks of the figure's animation and, at the one named in e_Posion, spawns the
 * puddle from the pool with this object's own place, turn and scale.
 */
namespace Game;

/// <summary>Leaves a puddle of poison behind.</summary>
public class SnakePosionController : Component
{
    public Figure skeletonAnimation = null!;
    /// <summary>Carries an <see cref="EffectSnakePosion"/>.</summary>
    public SceneObject effectPosion = null!;
    public string e_Posion = "";

    protected override void OnCreated() => skeletonAnimation.Marked.Add(this, Spit);

    void Spit(TrackEntry entry, string mark)
    {
        if (mark == e_Posion) SmartPool.Spawn(effectPosion, Object.ScenePlace, Object.SceneTurn).Scale = Object.Scale;
    }
}
