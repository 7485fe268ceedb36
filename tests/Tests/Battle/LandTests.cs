/*
 * Checks what sets the lands apart: the wind, the lights, what moving costs in garbage, and
 * whether the road is drawn without gaps. Most tests build a Road for a map number, let its clock
 * run for some seconds and read the map or the scene's Backdrop layers; the wind arrow needs a
 * StageFight instead, because it belongs to the battle screen. The last test loads a scene with a
 * single road layer and judges the captured pixels. Each test disposes of the game it has started.
 */
using SkiaSharp;

/// <summary>What is special about a land.</summary>
public class LandTests
{
    [Fact]
    public void In_the_canyon_calm_and_gusts_take_turns()
    {
        // Map 3 is the one here whose wind changes; each pass of the loop starts in a calm and
        // ends when the next one begins.
        using var road = new Road(map: 3);
        var (map, seen) = (road.Map, road.Map.controlRain!);
        var directions = new HashSet<bool>();
        for (var gust = 0; gust < 8; gust++)
        {
            Assert.Equal((1, 1), (map.getRatioSpeed(3), map.getRatioSpeed(-3)));
        Assert.False(seen.particleLeft.On || seen.particleRight.On);
            // Still calm after 1.9 s and blowing after 4.1 s, so the change has to fall in
            // between.
            road.Run(1.9);
            Assert.Equal(0, map.mapSpeed);
            road.Run(2.2);
            var toRight = map.mapSpeed > 0;
            directions.Add(toRight);
            // Going with the wind doubles the speed and going against it halves it: in a wind to
            // the right, 3 gives 2 and -3 gives 0.5.
            Assert.Equal(toRight ? (2, 0.5f) : (0.5f, 2), (map.getRatioSpeed(3), map.getRatioSpeed(-3)));
            Assert.Equal((!toRight, toRight), (seen.particleLeft.On, seen.particleRight.On));
            while (map.mapSpeed != 0) road.Run(0.1);
        }
        Assert.Equal(2, directions.Count);
    }

    [Fact]
    public void An_arrow_tells_where_the_wind_blows()
    {
        var player = new Player();
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 3, 0, []);
        using var fight = new StageFight(player);
        var (map, arrow) = ((ManagerMapPVE)ManagerMapBase.Instance, fight.Screen.imgWind!);
        for (var gust = 0; gust < 6; gust++)
        {
            fight.Game.RunUntil(() => map.mapSpeed == 0, 7);
            // The arrow gets 0.3 s to vanish after the calm has begun.
            fight.Game.Run(0.3);
            Assert.False(arrow.Shown);
            fight.Game.RunUntil(() => map.mapSpeed != 0, 5);
            // The arrow is turned by mirroring it, so the sign of its X scale must match that of
            // the wind.
            Assert.Equal((true, MathF.Sign(map.mapSpeed)), (arrow.Shown, MathF.Sign(arrow.Object.Scale.X)));
        }
    }

    public static TheoryData<int> All => [.. Enumerable.Range(0, 6)];

    /// <summary>And the moon is gone.</summary>
    [Theory, MemberData(nameof(All))]
    public void From_the_seventh_stage_on_no_lamp_shines(int map)
    {
        // Stages count from 0, so 5 is the sixth and 6 the seventh. Map 1 has two shining layers,
        // the others one.
        Assert.Equal(map == 1 ? 2 : 1, Lights(5));
        Assert.Equal(0, Lights(6));

        int Lights(int stage)
        {
            using var road = new Road(map: map, stage: stage);
            return Scenes.FindAll<Backdrop>().Count(layer => layer.Sprite is "4b-lights" or "1a-moon");
        }
    }

    [Theory, MemberData(nameof(All))]
    public void No_land_leaves_garbage_while_it_moves(int map)
    {
        using var road = new Road(map: map);
        // Nine seconds first, so that whatever is made once while the land starts moving isn't
        // counted.
        road.Run(9);
        Assert.Equal(0, Garbage.Of(() => road.Run(0.5)));
    }

    [Fact]
    public void Nothing_shines_through_where_the_drawing_of_the_road_ends()
    {
        // The road is the only layer of this scene, so nothing else can cover a gap beneath it.
        using var game = Headless.Start(1, [.. GameContent.Sources, new Inline(("Scenes/road", () => Stage.Build("road", [Backdrops.Paint(new("Map4/5-ground"), 0, 0)], [])))]);
        game.Load("road");
        Screen.Size = new(1280, 960);
        var road = Scenes.FindAll<Backdrop>()[0].Object;
        // Thirty or so heights in steps of 0.03, because a gap may show at some heights only.
        for (var height = 4.5f; height < 5.4f; height += 0.03f)
        {
            road.Place = new(0, height, 0);
            game.Frames(1);
            using var seen = SKBitmap.FromImage(game.Application.Capture(800, 600).Pixels);
            // Looks at the lowest 100 rows in the middle column of an 800 by 600 picture; one pure
            // black pixel is enough to fail.
            Assert.DoesNotContain(SKColors.Black, Enumerable.Range(500, 100).Select(row => seen.GetPixel(400, row)));
        }
    }
}
