namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>It belongs to the interface when something above it does, whatever layer it is drawn in.</summary>
    public bool InInterface
    {
        get
        {
            for (var here = this; here != null; here = here.Parent)
                if (here.DrawLayer >= Engine.DrawLayer.Interface) return true;
            return false;
        }
    }
}
