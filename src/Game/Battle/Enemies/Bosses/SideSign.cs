namespace Game;

/// <summary>Marks the edge of the picture behind which somebody large waits. Who only passes hurts nobody, and needs no warning.</summary>
public class SideSign : Component
{
    const float FromEdge = 0.9f, Height = 1.6f;

    public EnemyController boss = null!;
    public SceneObject sign = null!;

    protected override void OnFrameLate(float dt)
    {
        if (ManagerStateCamera.IsNull) return;
        var (eye, place) = (ManagerStateCamera.Instance, boss.Object.ScenePlace);
        var isLeft = place.X < eye.LeftOfView;
        sign.On = boss is { isDead: false, OnlyPasses: false } && (isLeft || place.X > eye.RightOfView);
        if (!sign.On) return;
        var x = isLeft ? eye.LeftOfView + FromEdge : eye.RightOfView - FromEdge;
        sign.ScenePlace = new(x, place.Y + Height, place.Z);
    }
}
