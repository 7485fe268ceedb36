/// <summary>A newcomer who does only what he is told comes through the whole first hour, and is told everything once.</summary>
public class FirstHourTests
{
    const int Stages = 19;

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keys)]
    public void Every_lesson_comes_once_at_its_time(Device device)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var newcomer = new Newcomer(game, device);
        var told = "";
        newcomer.Begins.Add(null, lesson => told += lesson["lesson".Length..]);
        newcomer.Begin();
        newcomer.Fight();
        for (var stage = 1; stage < Stages; stage++)
        {
            newcomer.LookIn();
            newcomer.SetOut();
            newcomer.Fight();
        }
        newcomer.LookIn();
        game.Restart();
        newcomer.Return();
        newcomer.LookIn();
        Assert.Equal("_keys_hero_road_next_gear_quests_jewels_wear_fame_skills_survival", told);
    }
}
