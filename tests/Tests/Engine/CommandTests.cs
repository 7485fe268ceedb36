public class CommandTests
{
    enum Ban { Off, On }

    class Harness : Component
    {
        int calls;

        [Command]
        string BanPlayer(int id, Ban ban, string reason = "none") => $"{id} {ban} ({reason}), call {++calls}";

        [Command]
        static IEnumerator<Wait> FillArena() => throw new InvalidOperationException("no arena");
    }

    [Theory]
    [InlineData("BanPlayer 7 on", "Info: 7 On (none), call 1")]
    [InlineData(" banplayer  7 off rude words ", "Info: 7 Off (rude words), call 1")]
    [InlineData("BanPlayer 7", "Info: BanPlayer <id> <ban> [reason]")]
    [InlineData("BanPlayer you on", "Exception: FormatException")]
    [InlineData("FillArena", "Exception: InvalidOperationException: no arena")]
    [InlineData("help", "Info: Commands:\n")]
    [InlineData("", "")]
    public void A_line_calls_a_method(string line, string answer)
    {
        using var game = Inline.Scene();
        game.Expect("Exception");
        var log = game.Listen();
        game.Application.Post(() => Commands.Run(line));
        Assert.Empty(log);
        game.Frames(1);
        Assert.StartsWith(answer, string.Join('|', log));
    }
}
