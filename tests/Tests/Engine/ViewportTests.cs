/// <summary>
/// Fits the picture into windows of many shapes: from 4:3 to 7:3 it fills them, beyond that bars
/// take the rest, and a window without size counts as 1 by 1.
/// </summary>
public class ViewportTests
{
    [Theory]
    [InlineData(1280, 720, 0, 0, 1280, 720, 1)]
    [InlineData(1024, 768, 0, 0, 1024, 768, 0.8f)]
    [InlineData(1680, 720, 0, 0, 1680, 720, 1)]
    [InlineData(3440, 1000, 553, 0, 2333, 1000, 1.3889f)]      // bars at the sides
    [InlineData(600, 900, 0, 225, 600, 450, 0.46875f)]         // bars above and below
    [InlineData(0, 0, 0, 0, 1, 1, 0.00078f)]
    public void The_picture_keeps_its_proportions(int wide, int high, int x, int y, int width, int height, float scale)
    {
        var view = Viewport.In(wide, high);
        Assert.Equal(new Viewport(x, y, width, height), view);
        // The tighter side decides: 1024 / 1280 = 0.8, although 768 / 720 is above 1.
        Assert.Equal(scale, view.Scale, 0.0001f);
        // Zero is in the middle and up is positive, so the lower right corner of 1280 by 720 is
        // (640, -360).
        Assert.Equal(new Vector2(width, -height) / 2 / view.Scale, view.ToInterface(x + width, y + height));
    }
}
