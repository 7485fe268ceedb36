namespace Game;

/// <summary>Lays the children of its object in a ring around the first one, while the object is built.</summary>
public sealed class FixedPositionSkill : Component
{
    public float radian = 10, scale = 1;
    /// <summary>Of the second child, in degrees. The others follow against the clock.</summary>
    public float angleStart = 90;
    /// <summary>They follow with the clock.</summary>
    public bool deriction;

    public void Fix()
    {
        var children = Object.Children;
        for (var i = 1; i < children.Count; i++)
        {
            var step = 360 / (children.Count - 1) * (deriction ? -1 : 1);
            var (sin, cos) = MathF.SinCos((angleStart + step * (i - 1)) * MathF.PI / 180);
            children[i].Place = new(cos * radian, sin * radian, children[i].Place.Z);
            children[i].Scale = new(scale);
        }
    }
}
