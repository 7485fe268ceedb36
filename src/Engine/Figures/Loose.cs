using System.Numerics;

namespace Engine;

/// <summary>A part that no clip fully controls, such as a cape: it trails behind its own movement and swings back.</summary>
sealed class Loose(int bone, float share)
{
    const float DegreesOfWind = 8, MostDegrees = 55, Stiffness = 170, Friction = 12;

    float speed;
    Vector2 last;

    public int Bone => bone;

    /// <summary>Degrees away from where the clip has it.</summary>
    public float Angle { get; private set; }

    /// <param name="place">Where it hangs, in units of the world.</param>
    /// <param name="side">Points to its far end. Both in the figure's own directions.</param>
    public void Move(Vector2 place, Vector2 side, float time)
    {
        var wind = (last - place) / time;
        last = place;
        var goal = Math.Clamp((side.X * wind.Y - side.Y * wind.X) * DegreesOfWind, -MostDegrees, MostDegrees) * share;
        speed += ((goal - Angle) * Stiffness - speed * Friction) * time;
        Angle += speed * time;
    }

    public void Rest(Vector2 place) => (last, speed, Angle) = (place, 0, 0);
}
