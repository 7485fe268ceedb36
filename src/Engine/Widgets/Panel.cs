namespace Engine;

/// Is drawn as one piece, at its `Depth` among its neighbours.
public class Panel : Widget
{
    /// Cuts off what reaches out of its box.
    public bool Clips;
}
