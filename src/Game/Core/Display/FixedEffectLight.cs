namespace Game;

/// <summary>Takes sparks along that have already left, when their source moves. Nothing uses it yet.</summary>
public sealed class FixedEffectLight : Component
{
    public Particles m_System = null!;
    Vector3 pos;

    protected override void OnShown() => pos = Object.ScenePlace;

    protected override void OnFrameLate(float dt)
    {
        var way = Object.ScenePlace - pos;
        if (way == Vector3.Zero) return;
        foreach (ref var particle in m_System.Living) particle.Place += way.Flat();
        pos += way;
    }
}
