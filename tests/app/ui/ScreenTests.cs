using Tovana.Common.Script.Manager.CameraControl;

namespace Tovana.App.Tests.Ui;

/// <summary>Lectures are drawn where they look right, on any screen.</summary>
public sealed class ScreenTests
{
    [Theory]
    [InlineData(1920, 1080, 0, 0, 0, 0, 1, 1)]
    [InlineData(2400, 1080, 0, 0, 0, 0, 1, 1)]
    [InlineData(2560, 1080, 0, 0, 0.03125f, 0, 0.9375f, 1)]
    [InlineData(1080, 1080, 0, 0, 0, 0.125f, 1, 0.75f)]
    [InlineData(2400, 1080, 120, 0, 0.05f, 0, 0.9f, 1)]
    [InlineData(2400, 1080, 0, 120, 0.05f, 0, 0.9f, 1)]
    public void BarsStayFreeOnlyWhereTheyMust(float width, float height, float left, float right, float x, float y, float shownWidth, float shownHeight)
    {
        using var game = new Game();
        using var here = game.Enter();
        game.Screen.SetWindow(width, height);
        game.Screen.SafeArea = Rect.FromEdges(left, 0, game.Screen.Width - right, Screen.Height);
        var shown = CameraControlManager.GetViewPort();
        foreach (var (expected, actual) in new[] { (x, shown.X), (y, shown.Y), (shownWidth, shown.Width), (shownHeight, shown.Height) })
            Assert.Equal(expected, actual, 0.0005f);
    }
}
