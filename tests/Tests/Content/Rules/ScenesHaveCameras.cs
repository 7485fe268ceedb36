/// <summary>Rules look for both cameras by their place.</summary>
sealed class ScenesHaveCameras : ContentRule
{
    public override IEnumerable<string> Breaches()
    {
        foreach (var path in GameContent.Sources.SelectMany(source => source.Paths).Where(path => path.StartsWith("Scenes/")))
        {
            var cameras = Assets.Get<SceneObject>(path)!.AllBelow<Camera>(hidden: true);
            if (cameras.TrueForAll(camera => camera.Object.InInterface)) yield return $"{path} has no camera for its world";
            if (!cameras.Exists(camera => camera.Object.InInterface && camera.Name == "Camera"))
                yield return $"{path} has no \"Camera\" for its interface";
        }
    }
}
