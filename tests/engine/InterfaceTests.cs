using R3;

namespace Tovana.Engine.Tests;

public sealed class InterfaceTests : GameTests
{
    private readonly Canvas _canvas;

    public InterfaceTests()
    {
        new Node("camera") { Tag = Camera.MainTag }.Add<Camera>();
        new Node("events").Add<EventSystem>();
        _canvas = UiNodes.Canvas("canvas");
    }

    [Fact]
    public void RectanglesKeepToTheirParentsAndMovingANodeMovesItsAnchoredPosition()
    {
        var panel = _canvas.Panel(Color.White).Place(Corner.TopRight, new Vector2(-100, -50), new Vector2(200, 100));
        Assert.Equal(new Vector3(860, 490, 0), panel.Node.Position);
        var inner = panel.Panel(Color.White).Fill(10, 20, 30, 40);
        Assert.Equal((new Vector2(160, 40), new Vector3(850, 480, 0)), (inner.Rect.Size, inner.Node.Position));

        panel.Node.Position = Vector3.Zero;
        Assert.Equal(new Vector2(-960, -540), panel.Rect.AnchoredPosition);
        panel.Rect.MovePivot(Vector2.Zero).Anchor(Vector2.Zero, Vector2.One);
        Assert.Equal((new Vector2(200, 100), new Vector3(-100, -50, 0)), (panel.Rect.Size, panel.Node.Position));
        panel.Rect.Size = new Vector2(400, 100);
        Assert.Equal(360, inner.Rect.Size.X);
    }

    [Fact]
    public void ACopyOfASleepingTemplateHasItsSizeAndWhoeverStoodSomewhereStaysThere()
    {
        var template = _canvas.Panel(Color.White).Place(Corner.TopLeft, new(200, -100), new(300, 80));
        var inner = template.Panel(Color.White).Fill(10, 10, 10, 10);
        template.Node.IsSwitchedOn = false;
        var copy = template.Node.Copy(_canvas.Node);
        Assert.Equal((new(300, 80), template.Node.Position), (copy.Rect!.Size, copy.Position));
        Assert.Equal(inner.Rect.Size, copy.Children[0].Rect!.Size);

        var node = new Node("late", _canvas.Node) { LocalPosition = new(70, 30, 0) };
        Assert.Equal(new(70, 30), node.Add<Image>().Rect.AnchoredPosition);
    }

    [Fact]
    public void ACanvasStaysBeforeItsCameraAndOtherCamerasDoNotShowIt()
    {
        var clicks = 0;
        _canvas.ScaleFactor = 2;
        _canvas.Panel(Color.White).Place(Corner.TopRight, new(-50, -50), new(100, 100)).Button(() => clicks++);
        var main = Game.Screen.MainCamera!;
        (main.Node.Position, main.Size) = (new(5000, -300, -10), 270);
        var other = new Node("map").Add<Camera>(camera => (camera.Viewport, camera.Depth) = (new(0, 0, 0.5f, 0.5f), 1));
        other.Node.Position = main.Node.Position;
        Game.Step();
        Tap(new(1820, 980));
        Assert.Equal(1, clicks);
        var picture = Game.Screen.TakePicture(108);
        Assert.Equal((Color.White, Color.Black), (picture.GetPixel(182, 98), picture.GetPixel(86, 44)));
    }

    [Fact]
    public void BetweenBarsNothingOnACanvasIsOutOfSight()
    {
        var clicks = 0;
        _canvas.Panel(Color.White).Place(Corner.Middle, new(0, -490), new(100, 100)).Button(() => clicks++);
        Game.Screen.MainCamera!.Viewport = new(0, 0.25f, 1, 0.5f);
        Game.Step();
        // Half as high as the screen, the picture ends 270 below its middle.
        Tap(new(960, 540 - 245));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void ACanvasWithinAnotherHasItsOwnOrderAndFadesWithIt()
    {
        var overlay = UiNodes.Canvas("overlay", CanvasMode.Overlay);
        var clicked = "";
        var inner = overlay.Panel(Color.White, name: "front").Place(Corner.Middle, size: new(100, 100));
        overlay.Panel(Color.Black, name: "back").Place(Corner.Middle, size: new(100, 100)).Button(() => clicked += "back");
        inner.Button(() => clicked += "front");
        inner.Node.Add<Canvas>(canvas => canvas.SortingOrder = 1);
        inner.Node.Add<CanvasCaster>();
        Game.Step();
        Tap(new(960, 540));
        Assert.Equal("front", clicked);
        Run(1);
        Assert.Equal(1, Game.Screen.TakePicture(108).GetPixel(96, 54).R);
        overlay.Node.Add<CanvasGroup>(group => (group.Alpha, group.BlocksPointers) = (0, false));
        Assert.Equal(0, Game.Screen.TakePicture(108).GetPixel(96, 54).R);
        Tap(new(960, 540));
        Assert.Equal("front", clicked);
    }

    [Fact]
    public void APartThatCannotBeDrawnLeavesTheOthers()
    {
        _canvas.Image(new Sprite(Picture.Draw("broken", 10, 10, static _ => throw new InvalidOperationException("No ink.")))).Place(Corner.Middle);
        _canvas.Panel(Color.White).Place(Corner.Middle);
        Assert.Equal(Color.White, Game.Screen.TakePicture(108).GetPixel(96, 54));
        Assert.Contains("No ink.", Assert.Single(Failures).Text);
    }

    [Fact]
    public void OneSeesAndTouchesThroughAHole()
    {
        var clicks = 0;
        _canvas.Panel(Color.White).Fill().Button(() => clicks++);
        var mask = new Node("mask", _canvas.Node).Add<HoleMask>().Fill();
        (mask.Color, mask.Center) = (Color.Black, new(900, 0));
        Assert.Equal("010", string.Concat(new[] { 1600, 1750, 10 }.Select(x => Game.Screen.TakePicture().GetPixel(x, 540).R)));
        Tap(new(1600, 540));
        Tap(new(1750, 540));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void AnInterfaceAtRestAllocatesNothing()
    {
        Game.Screen.Surface = new BitmapSurface(192, 108);
        _canvas.Node.Add<CanvasGroup>(group => group.Alpha = 0.5f);
        var row = _canvas.Row(10).Masked(20).Fill();
        row.Toggle(Color.Black);
        row.Slider(Color.Black).Interactable = false;
        row.Dropdown(Color.Black, ["one"], 0);
        (row.Panel(Color.White).FillAmount, row.Panel(Color.White).FillFrom) = (0.5f, FillFrom.Clock);
        row.Scroll().Content.Text("Hello");
        new Node("mask", row.Node).Add<HoleMask>();
        Run(1);
        Assert.Equal(0, Allocation.Of(() => Run(1)));
    }

    private void Tap(Vector2 point)
    {
        Game.Input.Tap(point).Forget();
        Run(0.2f);
    }
}
