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
}
