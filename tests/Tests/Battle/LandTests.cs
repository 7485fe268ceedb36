/// <summary>What is special about a land.</summary>
public class LandTests
{
    [Fact]
    public void In_the_canyon_calm_and_gusts_take_turns()
    {
        using var road = new Road(map: 3);
        var (map, seen) = (road.Map, road.Map.controlRain!);
        var directions = new HashSet<bool>();
        for (var gust = 0; gust < 8; gust++)
        {
            Assert.Equal((1, 1, false, false), (map.getRatioSpeed(3), map.getRatioSpeed(-3), seen.particleLeft.On, seen.particleRight.On));
            road.Run(1.9);
            Assert.Equal(0, map.mapSpeed);
            road.Run(2.2);
            var toRight = map.mapSpeed > 0;
            directions.Add(toRight);
            Assert.Equal(toRight ? (2, 0.5f) : (0.5f, 2), (map.getRatioSpeed(3), map.getRatioSpeed(-3)));
            Assert.Equal((!toRight, toRight), (seen.particleLeft.On, seen.particleRight.On));
            while (map.mapSpeed != 0) road.Run(0.1);
        }
        Assert.Equal(2, directions.Count);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void No_land_leaves_garbage_while_it_moves(int map)
    {
        using var road = new Road(map: map);
        road.Run(9);
        Assert.Equal(0, Garbage.Of(() => road.Run(0.5)));
    }
}
