/// <summary>
/// Checks when listeners hear the lines of the log: in the game's next frame, or at the latest
/// while the game is still ending.
/// </summary>
public class LogTests
{
    [Fact]
    public void Lines_from_any_thread_are_told_with_the_next_frame()
    {
        using var other = Inline.Scene();
        using var game = Inline.Scene();
        var told = new List<string>();
        using var ear = Log.Written.Add(entry =>
        {
            told.Add(entry.Text);
            // A listener that writes must neither block the log nor keep the frame from ending.
            Log.Info($"heard {told.Count}");
        });
        var thread = new Thread(() =>
        {
            Log.Warning("from afar");
            Log.Warning("from afar");
        });
        thread.Start();
        thread.Join();
        Assert.Empty(told);
        game.Frames(1);
        Assert.Equal("from afar", told[0]);
    }

    /// <summary>Who listens may ask for the time.</summary>
    [Fact]
    public void What_is_written_as_a_game_ends_is_told_while_it_runs()
    {
        var told = new List<bool>();
        using (Inline.Scene())
        {
            Log.Written.Add(_ => told.Add(Application.IsRunning));
            // No frame follows, so only the end of the scene can pass this on.
            Log.Info("last words");
        }
        Assert.Equal([true], told);
    }
}
