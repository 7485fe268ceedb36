/// <summary>Somebody who presses whatever there is, in every scene.</summary>
public class MonkeyTests
{
    /// <summary>
    /// Ten rounds count as a second. A round runs six frames, so 900 rounds are 5400 frames, which
    /// is 90 seconds at 60 frames a second.
    /// </summary>
    const int Seconds = 90;

    static readonly string[] Keys =
    [
        "Attack", "Jump", "Dash", "Skill1", "Skill2", "Skill3", "Skill4",
        "Back", "Confirm", "Horizontal+", "Horizontal-", "Vertical+", "Vertical-", "Next", "Previous", "Leave",
    ];

    /// <summary>
    /// Read from the content itself, so a new scene is tried without being listed here. The folder
    /// is cut off because Load takes the bare name.
    /// </summary>
    public static TheoryData<string> AllScenes =>
        [.. GameContent.Sources.SelectMany(source => source.Paths).Where(path => path.StartsWith("Scenes/"))
            .Select(path => path["Scenes/".Length..])];

    /// <summary>
    /// Nothing is asserted: a scene fails by throwing.
    /// </summary>
    [Theory, MemberData(nameof(AllScenes))]
    public void Nothing_breaks_under_a_monkey(string scene)
    {
        using var player = new Player();
        // The seed comes from the name, so a scene gets the same sequence of choices in each run
        // and a failure can be repeated.
        var (game, chance) = (player.Game, new Random(scene.Length));
        var input = game.Application.Input;
        AdvertisementManager.Instance.Videos = new StandIns.QuietVideos();
        game.Load(scene);
        for (var left = Seconds * 10; left > 0 && !game.Application.Quitting; left--)
        {
            var (x, y) = (chance.Next(-640, 640), chance.Next(-360, 360));
            // Of eight numbers, 0 to 3 press the mouse, so half of the rounds do; moving, turning
            // the wheel, holding a control and Escape have one each.
            switch (chance.Next(8))
            {
                case < 4: input.PointerDown(Input.Mouse, x, y); break;
                case 4: input.PointerMoved(Input.Mouse, x, y); break;
                case 5: input.Wheel(chance.Next(-3, 4)); break;
                case 6: Controls.Hold(Keys[chance.Next(Keys.Length)]); break;
                default: input.KeyDown("Escape"); break;
            }
            game.Frames(3);
            input.PointerUp(Input.Mouse, x, y);
            input.KeyUp("Escape");
            // Controls are let go by chance, one in three a round, so that several can be held at
            // once and across rounds. Mouse and Escape are let go in each round.
            foreach (var key in Keys)
                if (chance.Next(3) == 0) Controls.Release(key);
            game.Frames(3);
        }
    }
}
