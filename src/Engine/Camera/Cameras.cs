/*
 * Keeps the shown cameras in the order they were added and picks the last of each kind. Advance
 * moves them all first, so that zones then judge by the world camera's targets.
 */
namespace Engine;

/// <summary>The cameras that are shown; the newest of each kind counts.</summary>
sealed class Cameras
{
    readonly List<Camera> shown = [];
    readonly List<CameraZone> asked = [];

    public readonly List<CameraZone> Zones = [];

    public Camera? World { get; private set; }
    public Camera? Interface { get; private set; }

    public void Add(Camera camera)
    {
        shown.Add(camera);
        Choose();
    }

    public void Remove(Camera camera)
    {
        shown.Remove(camera);
        Choose();
    }

    public void Remember()
    {
        World?.Remember();
        Interface?.Remember();
    }

    public void Advance(float dt)
    {
        foreach (var camera in shown) camera.Advance(dt);
        if (World == null || Zones.Count == 0) return;
        // A copy is walked because a listener may show or hide zones, and changing `Zones` in
        // mid-loop would throw. A zone hidden meanwhile is skipped.
        asked.AddRange(Zones);
        foreach (var zone in asked)
            if (zone.Shown) zone.Look(World.Targets);
        asked.Clear();
    }

    void Choose()
    {
        World = shown.FindLast(static c => !c.Object.InInterface);
        Interface = shown.FindLast(static c => c.Object.InInterface);
    }
}
