/*
 * Builds the arrows at the edges of the screen; GoOn and ToFoes both take theirs from Beckons, and
 * ToFoes mirrors one for the left side.
 */
using static Content.Kit;

namespace Content;

/// <summary>Arrows that beckon over a fight.</summary>
static class Arrows
{
    /// <summary>To the right: there the road goes on.</summary>
    public static SceneObject GoOn() =>
        Beckons(130).With(new Speaker { Clip = Assets.Get<Sound>("Sounds/Battle/Gates/Go"), AutoPlay = true });

    /// <summary>Smaller than the way on, and silent.</summary>
    public static SceneObject ToFoes()
    {
        const float size = 76, fromEdge = 70, height = -40;
        var way = new WayToFoes { left = Beckons(size).AtScreen(0, 0.5f, fromEdge, height), right = Beckons(size).AtScreen(1, 0.5f, -fromEdge, height) };
        way.left.Scale = new(-1, 1, 1);
        return new SceneObject("Way to the monsters", way.left, way.right).With(way);
    }

    static SceneObject Beckons(float size)
    {
        var arrow = Image("go_on", size);
        // The swing is a sixth of the size, about 21.7 for an arrow of 130. It moves the inner
        // picture, so the place on the screen stays fixed.
        var beckon = new MotionState("Beckon", 0.9f, loop: true).Move(arrow, (0, 0, 0), (0.45f, size / 6, 0), (0.9f, 0, 0));
        var place = new SceneObject("Go on", arrow).With(new Motion(beckon) { Begin = "Beckon" }).Fades();
        // Hidden until other code turns it on.
        place.On = false;
        return place;
    }
}
