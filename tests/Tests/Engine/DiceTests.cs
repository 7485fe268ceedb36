/// <summary>
/// Draws many times from narrow ranges; floats near 1000 are coarse enough to round up to the end.
/// </summary>
public class DiceTests
{
    [Fact]
    public void The_upper_end_never_comes()
    {
        using var game = Inline.Scene();
        for (var i = 0; i < 20000; i++)
        {
            Assert.True(Dice.Between(1000f, 1001f) is >= 1000 and < 1001);
            Assert.InRange(Dice.Between(3, 5), 3, 4);
        }
    }
}
