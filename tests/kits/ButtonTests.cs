using Tovana.Modules.Common;

namespace Tovana.Kits.Tests;

/// <summary>Buttons that lectures share.</summary>
public sealed class ButtonTests : RunningApp
{
    private readonly Canvas _canvas;

    public ButtonTests() => _canvas = UiNodes.Canvas("Buttons", CanvasMode.Overlay);

    [Fact]
    public void AButtonThatWantsToBeTouchedComesBackToItsSize()
    {
        var button = _canvas.Box("Icon").Node.Add<BaseIconBtn>();
        button.ShowGuideSet(true);
        Step(0.4f);
        Assert.True(button.Node.LocalScale.X > 1);
        button.ShowGuideSet(false);
        Assert.Equal(1, button.Node.LocalScale.X);
        button.ShowGuideSet(true);
        Step(2.2f);
        Assert.Equal(1, button.Node.LocalScale.X);
    }
}
