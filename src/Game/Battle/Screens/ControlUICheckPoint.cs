namespace Game;

/// <summary>The hero's way through the zones of the map.</summary>
public class ControlUICheckPoint : Component
{
    /// <summary>The bar grows faster and faster.</summary>
    const float FirstSpeed = 0.001f, Faster = 0.001f, Share = 0.1f;

    /// <summary>By the number of check points.</summary>
    public CheckPointGroup[] checkPoint = [];

    public SceneObject[] objPoint = [];
    public Bar sdCheckPoint = null!;

    int typePoint;
    float goal, speed;

    public void Init(int layout)
    {
        sdCheckPoint.Value = goal = 0;
        typePoint = Math.Clamp(layout, 0, checkPoint.Length - 1);
        var points = checkPoint[typePoint].perPoint;
        for (var i = 0; i < objPoint.Length; i++)
        {
            objPoint[i].On = i < points.Length;
            if (i < points.Length) objPoint[i].Place = new(points[i].posPoint, 0);
        }
    }

    public void SetPoint(int index)
    {
        var points = checkPoint[typePoint].perPoint;
        if ((uint)index < (uint)points.Length) (goal, speed) = (points[index].perPoint, FirstSpeed);
    }

    protected override void OnFrame(float dt)
    {
        if (goal <= sdCheckPoint.Value) return;
        sdCheckPoint.Value += speed * Share;
        speed += Faster;
    }
}

/// <summary>The check points of one map.</summary>
public sealed record CheckPointGroup(params CheckPoint[] perPoint);

/// <param name="posPoint">Where its mark stands.</param>
/// <param name="perPoint">How full the bar is there.</param>
public sealed record CheckPoint(Vector2 posPoint, float perPoint);
