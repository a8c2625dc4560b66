using Tovana.Modules.Common;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Buttons that lectures share.</summary>
public sealed class ButtonTests : RunningApp
{
    private readonly Canvas _canvas;

    public ButtonTests() => _canvas = UiNodes.Canvas("Buttons", CanvasMode.Overlay);

    [Fact]
    public void ASmileIsChosenOnceAndToldAtOnce()
    {
        var chosen = new List<int>();
        var smiles = SmileButtonGrop.Create(_canvas, Pictures.Get("grinning-face"), Pictures.Get("neutral-face"), Pictures.Get("crying-face"));
        smiles.SmileSelect = chosen.Add;
        smiles.OnTouch_SmileSelect(0);
        Assert.Empty(chosen);
        smiles.ButtonView();
        Step(1);
        Tap(Game.Input.FindTargets().First(static target => target.Node.Name == "Smile2").Point);
        Assert.Equal([1], chosen);
        smiles.OnTouch_SmileSelect(2);
        Step(5);
        Assert.Equal((1, false), (Assert.Single(chosen), smiles.Node.IsActive));
        // Hidden in the middle of it and shown anew, it takes another choice.
        smiles.ButtonView();
        smiles.OnTouch_SmileSelect(0);
        Step(0.3f);
        smiles.Hide();
        smiles.ButtonView();
        Step(5);
        Assert.True(smiles.Node.IsActive);
        Assert.False(smiles.SmileTouchCheck);
    }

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
