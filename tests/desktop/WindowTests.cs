namespace Tovana.Desktop.Tests;

public sealed class WindowTests
{
    /// <summary>Also when the next screen is smaller. Whatever nobody can read opens as the first time.</summary>
    [Fact]
    public void ItOpensAsItWasLeft()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        var left = new WindowState(FillsScreen: true, IsMaximized: false, 1600, 900);
        Assert.Null(WindowState.Read(folder));
        left.Write(folder);
        Assert.Equal(left, WindowState.Read(folder));
        Assert.Equal((1280, 700), (left.Within(new(1280, 700)).Width, left.Within(new(1280, 700)).Height));
        File.WriteAllText(Path.Combine(folder, "window.txt"), "True 1600");
        Assert.Null(WindowState.Read(folder));
        Directory.Delete(folder, recursive: true);
    }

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
