namespace Tovana.Desktop.Tests;

public sealed class WindowTests
{
    /// <summary>What the system's own bars leave of a small laptop, an old monitor, a very wide and a very sharp one.</summary>
    [Theory]
    [InlineData(1366, 720)]
    [InlineData(1024, 740)]
    [InlineData(2560, 1040)]
    [InlineData(3840, 2080)]
    public void FitsOnTheScreenWithItsTitleAndUsesIt(int width, int height)
    {
        const int Title = 40;
        var size = Window.StartSize(new(width, height));
        Assert.True(size.Width <= width && size.Height + Title <= height, $"{size} hides something on {width} x {height}.");
        Assert.True(size.Width > width * 0.85f || size.Height > height * 0.85f, $"{size} is small on {width} x {height}.");
    }
}
