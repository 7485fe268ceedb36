namespace Engine;

/// The cameras that are shown; the newest of each kind counts.
sealed class Cameras
{
    readonly List<Camera> shown = [];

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

    void Choose()
    {
        World = shown.FindLast(static c => !c.Object.InInterface);
        Interface = shown.FindLast(static c => c.Object.InInterface);
    }
}
