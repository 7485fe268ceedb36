namespace Engine;

static class Pace
{
    /// <summary>
    /// How far this frame moves an object, in seconds: what hangs in the interface goes by real time,
    /// what stands in the world by game time, unless it says otherwise.
    /// </summary>
    public static float Step(SceneObject target, bool? realTime) =>
        realTime ?? target.InInterface ? Clock.RealDelta : Clock.Delta;
}
