public class CrashTests
{
    /// <summary>`dotnet run --project tests/Crashes 100` does it at length.</summary>
    [Fact]
    public void A_killed_game_finds_its_last_save() => Assert.Equal(0, Killer.Run(rounds: 3));
}
