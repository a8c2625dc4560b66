/*
 * Draws on a paint desk with simulated fingers and then reads the page's texture to see where
 * paint has come to lie. The constructor puts up a desk with red and blue, which the tests reach
 * through _desk and Page. Rub and TapTool turn places into strokes and taps around the middle of
 * the screen, and Has turns a place back into a pixel. The tests with snow lay a second, covered
 * surface over the page and wipe that one.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;
using Tovana.Modules.Painting;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Painting as a child does it: with fingers on the screen.</summary>
public sealed class PaintingTests : RunningApp
{
    private readonly PlavoPaintController _desk;

    public PaintingTests()
    {
        SceneBasics.Add();
        _desk = new Node("stage").PaintingDesk([Colors.Red, Colors.Blue]);
        Step(0.1f);
    }

    private PaintSurface Page => _desk.PaintManager;

    [Fact]
    public void AQuickCircleIsRoundAndHasNoGaps()
    {
        // Nine places for a whole turn: what a slow device reports of an excited child.
        End(Game.Input.Draw([.. Enumerable.Range(0, 11).Select(static i => Middle + OnCircle(i * 40))], step: 1000));
        // The reported places are 40 degrees apart, so a straight line between two of them would
        // run 250 * (1 - cos 20°), about 15 units, inside the circle halfway. Steps of 5 degrees
        // meet those places too, such as the one at 20 degrees.
        for (var angle = 0; angle < 360; angle += 5)
            Assert.True(Has(Colors.Red, OnCircle(angle)), $"There is a gap at {angle} degrees.");
        Assert.False(Has(Colors.Red, default));

        static Vector2 OnCircle(float degrees) => 250 * new Vector2(MathF.Cos(degrees * MathF.PI / 180), MathF.Sin(degrees * MathF.PI / 180));
    }

    [Fact]
    public void ColoursAndTheEraserAreChosenWithATap()
    {
        Rub(-200, 200);
        // Red is in hand from the start; tool 1 is the second colour given to the desk, and tool 2
        // the eraser.
        TapTool(1);
        Rub(100, 200);
        Assert.True(Has(Colors.Red, default) && Has(Colors.Blue, new(150, 0)));
        TapTool(2);
        Rub(-50, 50);
        Assert.False(Has(Colors.Red, default));
        Assert.True(Has(Colors.Red, new(-150, 0)));
        Page.Clear();
        Assert.False(Page.IsPainted || Has(Colors.Red, new(-150, 0)));
    }

    [Fact]
    public void NothingCanBePaintedOrChosenWhileTheGateIsClosedAndAStrokeEndsThere()
    {
        Game.Input.Press(0, Middle);
        Game.Step();
        Assert.True(Page.IsPainting.CurrentValue);
        _desk.Interact.CanInteract = false;
        // No frame runs between closing the gate and this line, so the stroke has to end at once,
        // not with the next move.
        Assert.False(Page.IsPainting.CurrentValue);
        Game.Input.Move(0, Middle + new Vector2(200, 0));
        Game.Step();
        TapTool(1);
        Assert.False(Has(Colors.Red, new(100, 0)));
        Assert.Equal(Colors.Red, Page.Brush.Color);
    }

    [Fact]
    public void TwoFingersPaintTwoLines()
    {
        // Not awaited, so that both fingers are down together; the strokes are equally long.
        Game.Input.Draw([Middle, Middle + new Vector2(300, 0)], pointer: 0).Forget();
        End(Game.Input.Draw([Middle + new Vector2(0, 200), Middle + new Vector2(300, 200)], pointer: 1));
        Assert.True(Has(Colors.Red, new(150, 0)) && Has(Colors.Red, new(150, 200)));
        Assert.False(Has(Colors.Red, new(150, 100)));
    }

    /// <summary>Only what lies within the limits takes paint, and what covered it comes off.</summary>
    [Fact]
    public void SnowIsWipedOffARoundWindow()
    {
        var snow = Picture.Draw("snow", 400, 400, static p => p.Fill(Shape.Circle(200), Color.White));
        var window = Page.Node.Parent!.PaintSurface(new(0, 0), new(400, 400), order: 20, Shape.Circle(100), snow);
        window.Brush = PaintBrush.Eraser(60);
        Step(0.1f);
        Rub(-180, 180);
        // Pixel 200 is the middle of the window. Pixels 50 and 350 lie 150 away from it, under the
        // stroke but outside the limit of 100, so their snow stays.
        Assert.Equal([1, 0, 1], new[] { 50, 200, 350 }.Select(x => window.Texture.GetPixel(x, 200).A));
        window.Clear();
        Assert.Equal(1, window.Texture.GetPixel(200, 200).A);
    }

    /// <summary>The hand shows where snow is left, and who follows it is done long before the last flake.</summary>
    [Fact]
    public void WhoWipesMostOfTheSnowAwayHasDoneIt()
    {
        var snow = Picture.Draw("snow on a round window", 400, 400, static p => p.Fill(Shape.Circle(180), Color.White));
        var window = Page.Node.Parent!.PaintSurface(new(0, 0), new(400, 400), order: 20, cover: snow);
        (window.Goal, window.Brush) = (0.9f, PaintBrush.Eraser(120));
        var finished = 0;
        window.Finished += () => finished++;
        Step(0.1f);
        // There is no snow in the corners.
        Rub(-195, -185, 195);
        Assert.Equal(0, window.Done);
        var strokes = 0;
        for (; ((IKnowsNextMoves)window).NextMoves().FirstOrDefault() is Move.Trace trace; strokes++)
        {
            // Every stroke that the hand shows must clear at least a quarter: after two of them
            // Done is 0.5 or more. As long as another is shown, the goal isn't passed.
            Assert.InRange(window.Done, strokes * 0.25f, 0.9f);
            End(Game.Input.Draw([.. trace.Way.Select(place => Game.Screen.MainCamera!.WorldToScreen(place))]));
        }
        Assert.Equal(3, strokes);
        Step(1);
        // The goal of 0.9 is enough: the rest of the snow then goes without a stroke, and Done
        // ends at 1.
        Assert.Equal((1, 1f), (finished, window.Done));
        Assert.All(new[] { 60, 200, 340 }, x => Assert.Equal(0, window.Texture.GetPixel(x, 200).A));
        window.Clear();
        Assert.Equal((0f, false), (window.Done, window.IsFinished));
    }

    private void Rub(float from, float to, float y = 0) => End(Game.Input.Draw([Middle + new Vector2(from, y), Middle + new Vector2(to, y)]));

    private void TapTool(int tool)
    {
        var place = _desk.Node.FindAll<PlavoPaintTool>().ElementAt(tool).Node.Position;
        Tap(Middle + new Vector2(place.X, -430));
    }

    private bool Has(Color color, Vector2 place)
    {
        // Local places count from the middle of the page and pixels from a corner, so half the
        // size is added: on a page 800 wide, x = 150 is pixel 550.
        var at = Page.Node.ToLocal(new Vector3(place, 0));
        var pixel = Page.Texture.GetPixel((int)(at.X + (Page.Size.X / 2)), (int)(at.Y + (Page.Size.Y / 2)));
        return pixel.A > 0.9f && Vector3.Distance(new(pixel.R, pixel.G, pixel.B), new(color.R, color.G, color.B)) < 0.02f;
    }
}
