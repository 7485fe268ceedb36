using System.Numerics;

namespace Engine;

/// <summary>What every scene begins with: a world with its camera, and an interface with its own.</summary>
public static class Stage
{
    public static SceneObject Build(string name, ReadOnlySpan<SceneObject> world, ReadOnlySpan<SceneObject> face, Camera? camera = null) =>
        new(name,
            new SceneObject("Main Camera") { Tag = "MainCamera" }.At(0, 0, Camera.UsualDepth).With(camera ?? new Camera()),
            new SceneObject("World", world),
            Interface("Interface", [new SceneObject("Camera").With(new Camera { HalfHeight = 1 }), .. face]));

    /// <summary>A root whose units are those of the interface: half the screen's height is 1 in the scene.</summary>
    public static SceneObject Interface(string name, ReadOnlySpan<SceneObject> children, DrawLayer layer = DrawLayer.Interface) =>
        new(name, children) { DrawLayer = layer, Scale = new Vector3(1 / View.InterfaceUnits) };
}
