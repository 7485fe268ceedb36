/// <summary>A newcomer who does only what he is told comes through the whole first hour, and is told everything once.</summary>
public class FirstHourTests
{
    const int Stages = 19;

    static readonly string[] All = ["keys", "hero", "road", "next", "gear", "jewels", "wear", "skills", "survival"];

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keys)]
    public void Every_lesson_comes_once_at_its_time(Device device)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var newcomer = new Newcomer(game, device);
        var stage = 0;
        List<string> told = [];
        newcomer.Begins.Add(null, lesson => told.Add($"{stage} {lesson["lesson_".Length..]}"));
        newcomer.Begin();
        newcomer.Fight();
        for (stage = 1; stage < Stages; stage++)
        {
            newcomer.LookIn();
            newcomer.SetOut();
            newcomer.Fight();
        }
        newcomer.LookIn();
        Assert.Equal("0 keys, 0 hero, 0 road, 0 next, 2 gear, 5 jewels, 5 wear, 7 skills, 15 survival", string.Join(", ", told));
        game.Restart();
        newcomer.Return();
        newcomer.LookIn();
        Assert.Equal(All.Length, told.Count);
    }
}
