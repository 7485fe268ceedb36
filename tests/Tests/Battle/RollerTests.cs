/*
 * Lays snowballs or a web on a road and checks whom they hurt, hold or let pass. Lay puts the
 * obstacle at Place, and Road brings the hero there, beside it or far away. Health, isFreeze and
 * the balls in the scene are then read as time passes.
 */
using Content;

/// <summary>What rolls along the road, and webs across it.</summary>
public class RollerTests
{
    const float Place = 12;

    static SceneObject Lay(string name) => SceneObject.Make(Obstacles.Named(name), null, copy => copy.Place = new(Place, Land.Ground, 0));

    /// <summary>A ball needs two seconds from the gate to the hero.</summary>
    [Theory]
    [InlineData(Place, 0, 0.95)]
    [InlineData(Place, 1.2, 1)]
    [InlineData(Place + 24, 0, 1)]
    public void A_ball_hurts_once_whoever_neither_jumps_nor_is_far_away(float x, float high, double left)
    {
        using var road = new Road();
        Lay("Snowballs");
        road.Go(x, Land.Ground + high);
        var health = road.Hero.stat.health.Hp;
        road.Run(11);
        // One hit costs a twentieth of his health, so 0.95 means exactly one within 11 seconds.
        // The last argument compares to one decimal place.
        Assert.Equal(health * left, road.Hero.stat.health.Hp, 1);
    }

    [Theory]
    [InlineData(Place - 11)]
    [InlineData(Place + 11)]
    public void A_ball_rolls_into_the_picture_also_beside_a_gate(float x)
    {
        using var road = new Road();
        Lay("Snowballs");
        road.Go(x);
        List<Rolling> before = [];
        for (var frame = 0; frame < 13 * 60; frame++)
        {
            road.Run(Clock.Step);
            List<Rolling> now = [.. Scenes.FindAll<Rolling>()];
            // Balls that were not there a frame ago have just appeared, and none of them may do so
            // where the camera sees it.
            Assert.DoesNotContain(now.Except(before), ball => road.Camera.Sees(ball.Object.ScenePlace.X));
            before = now;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_web_holds_whoever_walks_into_it_and_nobody_who_dashes(bool dashes)
    {
        using var road = new Road();
        var web = Lay("Web");
        road.Run(1);
        // Set by hand before he is moved into the web, as it must already hold when they touch.
        road.Hero.inputHandler.isDash = dashes;
        road.Go(Place);
        road.Run(0.2);
        Assert.Equal(!dashes, road.Hero.isFreeze);
        road.Run(5);
        Assert.False(road.Hero.isFreeze);
        // A web that caught somebody is used up; one that was dashed through stays.
        Assert.Equal(dashes, web.On);
    }
}
