namespace Tovana.Engine.Tests;

/// <summary>Plain boxes in the middle of the screen, told apart by their colours.</summary>
public sealed class DrawingTests : GameTests
{
    private static readonly Color s_red = Color.Rgb(0xFF0000), s_green = Color.Rgb(0x00FF00), s_blue = Color.Rgb(0x0000FF);

    private readonly Camera _camera;

    public DrawingTests() => _camera = new Node("camera").Add<Camera>();

    [Theory]
    [InlineData(SortingLayers.Default, 0, 0, false)]
    [InlineData(SortingLayers.Default, 0, 5, true)]
    [InlineData(SortingLayers.Default, 1, -5, true)]
    [InlineData(SortingLayers.Default, -1, 5, false)]
    [InlineData(SortingLayers.Background, -1, -5, true)]
    public void LayersComeBeforeOrdersThenDistanceThenTheHierarchy(string firstLayer, int firstOrder, float secondZ, bool isFirstInFront)
    {
        Box(s_red, firstOrder).SortingLayer = firstLayer;
        Box(s_green).Node.Position = new Vector3(0, 0, secondZ);

        Assert.Equal(isFirstInFront ? s_red : s_green, ColorAt(0, 0));
    }

    [Fact]
    public void NothingComesBetweenTheThingsOfAGroup()
    {
        var group = new Node("group");
        Box(s_red, 9, group);
        Box(s_green, -9, group).Size = new Vector2(200);
        Box(s_blue, 1).Size = new Vector2(300);
        Assert.Equal((s_red, s_blue), (ColorAt(0, 0), ColorAt(80, 0)));

        group.Add<SortingGroup>().SortingOrder = 2;
        Assert.Equal((s_red, s_green, s_blue), (ColorAt(0, 0), ColorAt(80, 0), ColorAt(120, 0)));

        group.Get<SortingGroup>()!.SortingOrder = 0;
        Assert.Equal((s_blue, s_blue), (ColorAt(0, 0), ColorAt(80, 0)));
    }

    [Fact]
    public void AGroupFadesAndLosesItsColoursAsOneThing()
    {
        var group = new Node("group").Add<SortingGroup>();
        Box(s_red, 1, group.Node);
        Box(s_green, 0, group.Node);
        Box(s_blue, -1);

        group.Alpha = 0.5f;
        AssertNear(new Color(0.5f, 0, 0.5f), ColorAt(0, 0));

        (group.Alpha, group.Filter) = (1, PictureFilter.Grey);
        AssertNear(new Color(0.3f, 0.3f, 0.3f), ColorAt(0, 0));
    }

    [Theory]
    [InlineData(Masking.None, true, true)]
    [InlineData(Masking.Inside, true, false)]
    [InlineData(Masking.Outside, false, true)]
    public void MasksShowAndHideWhatAsksForThem(Masking masking, bool showsInside, bool showsOutside)
    {
        var mask = new Node("mask").Add<SpriteMask>();
        mask.Sprite = Plain(40);
        var box = Box(s_red);
        box.Masking = masking;
        Box(s_green, -1).Size = new Vector2(300);

        Assert.Equal((showsInside ? s_red : s_green, showsOutside ? s_red : s_green), (ColorAt(0, 0), ColorAt(40, 0)));

        mask.Enabled = false;
        Assert.Equal(masking == Masking.Inside ? s_green : s_red, ColorAt(0, 0));
    }

    [Fact]
    public void AMaskInAGroupLeavesOthersAlone()
    {
        var group = new Node("group");
        group.Add<SortingGroup>();
        new Node("mask", group).Add<SpriteMask>().Sprite = Plain(40);
        var box = Box(s_red);
        box.Masking = Masking.Inside;
        Assert.Equal(Color.Black, ColorAt(0, 0));

        box.Node.Parent = group;
        Assert.Equal(s_red, ColorAt(0, 0));
    }

    [Fact]
    public void SlicedSpritesKeepTheirEdgesAndTiledOnesTheirSize()
    {
        var frame = Picture.Draw("frame", 30, 30, static painter =>
        {
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(30))), s_red);
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(10))), s_green);
        });
        var box = Box(Color.White);
        (box.Sprite, box.Size, box.Mode) = (new Sprite(frame) { Border = new Vector4(10) }, new Vector2(300), SpriteMode.Sliced);
        Assert.Equal((s_green, s_green, s_red), (ColorAt(0, 0), ColorAt(135, 0), ColorAt(145, 0)));

        box.Mode = SpriteMode.Tiled;
        Assert.Equal((s_green, s_red, s_green), (ColorAt(-135, -135), ColorAt(-120, -135), ColorAt(-105, -135)));
    }

    [Theory]
    [InlineData(SpriteMode.Sliced)]
    [InlineData(SpriteMode.Tiled)]
    public void NoLineShowsWhereThePartsOfASpriteMeet(SpriteMode mode)
    {
        var box = Box(s_red);
        (box.Sprite, box.Size, box.Mode) = (new Sprite(Plain(40).Picture!) { Border = new Vector4(15) }, new Vector2(201.3f), mode);
        box.Node.Position = new Vector3(0.37f, 0.61f, 0);
        Game.Step();
        using var picture = Game.Screen.TakePicture(777);

        var middle = new Vector2(picture.Width, picture.Height) / 2;
        for (var i = -65; i < 65; i++)
            Assert.Equal((s_red, s_red), (picture.GetPixel((int)middle.X + i, (int)middle.Y + 9), picture.GetPixel((int)middle.X + 9, (int)middle.Y + i)));
    }

    [Fact]
    public void AThingThatCannotBeDrawnLeavesTheOthers()
    {
        Box(Color.White, -1).Sprite = new Sprite(Picture.Draw("broken", 10, 10, static _ => throw new InvalidOperationException("No ink.")));
        Box(s_green);

        Assert.Equal(s_green, ColorAt(0, 0));
        Assert.Contains("No ink.", Assert.Single(Failures).Text);
        Failures.Clear();
    }

    [Fact]
    public void ACameraDrawsItsCanvasesIntoATextureThatASpriteShowsInTheSameFrame()
    {
        using var surface = new BitmapSurface(100, 100);
        var spy = new Node("spy").Add<Camera>(camera => (camera.Depth, camera.Layers, camera.Target) = (1, Layers.Mask(Layers.Interface), surface));
        var canvas = UiNodes.Canvas("canvas", CanvasMode.Camera);
        (canvas.Camera, canvas.Node.Layer) = (spy, Layers.Interface);
        var panel = canvas.Panel(s_red).Fill();
        Box(Color.White).Sprite = new Sprite(surface.Texture);

        Assert.Equal((s_red, Color.Black), (ColorAt(0, 0), ColorAt(80, 0)));

        panel.Color = s_blue;
        spy.Render();
        Assert.Equal(s_blue, surface.Texture.GetPixel(50, 50));

        spy.Viewport = new Rect(0.5f, 0, 0.5f, 1);
        using (var picture = spy.TakePicture(60))
            Assert.Equal((30, s_blue, s_blue), (picture.Width, picture.GetPixel(1, 1), picture.GetPixel(28, 58)));
        Assert.Equal((surface, 0.5f), (spy.Target, spy.Viewport.X));

        surface.Dispose();
        Assert.Equal(Color.Black, ColorAt(0, 0));
    }

    [Theory]
    [InlineData(540)]
    [InlineData(1080)]
    [InlineData(2160)]
    public void AWindowOfAnySizeShowsTheSamePicture(int height)
    {
        using var surface = new BitmapSurface(height * 2, height);
        Game.Screen.Surface = surface;
        Game.Screen.SetWindow(surface.Width, surface.Height);
        Game.Screen.FixAspect(1.5f);
        Box(s_red).Node.Position = new Vector3(-750, 480, 0);
        Game.Step();

        using var window = surface.Capture();
        var unit = height / 1080f;
        Assert.Equal(s_red, window.GetPixel((int)(330 * unit), (int)(1020 * unit)));
        Assert.Equal(Color.Black, window.GetPixel((int)(260 * unit), (int)(1020 * unit)));
        Assert.Equal(new Vector2(60, 1020), Game.Screen.FromWindow(new Vector2(330, 60) * unit, new Vector2(surface.Width, surface.Height)));
        Assert.Equal(s_red, ColorAt(-750, 480));
    }

    [Theory]
    [InlineData(null, 0)]
    [InlineData(null, 30)]
    [InlineData(60f, 0)]
    [InlineData(60f, 30)]
    public void ScreenAndWorldAgree(float? fieldOfView, float turn)
    {
        (_camera.FieldOfView, _camera.Viewport) = (fieldOfView, new Rect(0.5f, 0, 0.5f, 1));
        _camera.Node.Position = new Vector3(30, 20, -900);
        _camera.Node.Rotation = Quaternion.CreateFromYawPitchRoll(turn / 100, 0, turn);
        var place = new Vector3(100, -50, 40);

        Assert.True(Vector3.Distance(place, _camera.ScreenToWorld(_camera.WorldToScreen(place), place.Z)) < 0.1f);
        Assert.True(Vector3.Distance(place, _camera.ViewportToWorld(_camera.WorldToViewport(place), place.Z)) < 0.1f);
        Assert.Equal(new Vector2(0.5f, 0.5f), _camera.ScreenToViewport(new Vector2(1440, 540)));
    }

    [Fact]
    public void FarThingsLookSmallerThroughAFieldOfView()
    {
        _camera.FieldOfView = 60;
        _camera.Node.Position = new Vector3(0, 0, -540 * MathF.Sqrt(3));
        Assert.Equal(1080, _camera.HeightAt(), 0.01f);
        var box = Box(s_red);
        Assert.Equal((s_red, Color.Black), (ColorAt(40, 0), ColorAt(60, 0)));

        box.Node.Position = new Vector3(0, 0, 540 * MathF.Sqrt(3));
        Assert.Equal((s_red, Color.Black), (ColorAt(20, 0), ColorAt(30, 0)));

        box.Node.Position = new Vector3(0, 0, -1000);
        Assert.Equal(Color.Black, ColorAt(0, 0));
        Assert.Equal(Vector3.Zero, _camera.ScreenToWorld(new Vector2(10, 10), -1000));
    }

    [Fact]
    public void ALineGoesThroughItsPointsInTheWorldAndIsOneThingWhereItCrossesItself()
    {
        var node = new Node("line") { Position = new Vector3(500, 0, 0) };
        var line = node.Add<LineRenderer>();
        line.SetPoints(new(-100, 0, 0), new(100, 0, 0), new(100, 100, 0), new(0, 100, 0), new(0, -100, 0));
        line.Color = s_red.WithAlpha(0.5f);
        AssertNear(new Color(0.5f, 0, 0), ColorAt(0, 0));
        AssertNear(new Color(0.5f, 0, 0), ColorAt(100, 0));
        Assert.Equal((Color.Black, 5), (ColorAt(50, 50), line.Count));

        line.FollowsNode = true;
        AssertNear(new Color(0.5f, 0, 0), ColorAt(500, 0));
        line.Count = 1;
        Assert.Equal(Color.Black, ColorAt(500, 0));
    }

    [Fact]
    public void ATrailShowsTheWayThatWasGoneUntilItFades()
    {
        var trail = new Node("trail") { Position = new Vector3(-200, 0, 0) }.Add<TrailRenderer>();
        (trail.Color, trail.StartWidth, trail.EndWidth) = (s_red, 20, 20);
        trail.Node.MoveBy(new Vector2(400, 0), 0.5f);
        Run(0.55f);
        Assert.Equal((s_red, s_red), (ColorAt(-190, 0), ColorAt(190, 0)));

        trail.Node.Parent = new Node("parent") { Position = new Vector3(0, 300, 0) };
        Assert.Equal(s_red, ColorAt(0, 0));

        Run(1.1f);
        Assert.Equal((0, Color.Black), (trail.Count, ColorAt(0, 0)));
    }

    [Fact]
    public void APictureIsDrawnAgainOnlyWhenItRestsAtANewSize()
    {
        using var surface = new BitmapSurface(192, 108);
        Game.Screen.Surface = surface;
        var drawn = 0;
        var box = Box(Color.White);
        box.Sprite = new Sprite(Picture.Draw("counted", 100, 100, _ => drawn++));
        Run(1);
        Assert.Equal(1, drawn);

        box.Node.ScaleTo(8, 0.5f);
        Run(0.45f);
        Assert.InRange(drawn, 1, 2);

        Run(1);
        var atRest = drawn;
        Run(1);
        Assert.InRange(atRest, 2, 3);
        Assert.Equal(atRest, drawn);
    }

    [Fact]
    public void ASceneAtRestAllocatesNothingWhateverItsEffects()
    {
        using BitmapSurface surface = new(192, 108), seen = new(20, 20);
        Game.Screen.Surface = surface;
        new Node("spy").Add<Camera>(spy => (spy.Target, spy.FieldOfView) = (seen, 60)).Node.Position = new Vector3(0, 0, -900);
        var group = new Node("group").Add<SortingGroup>();
        (group.Alpha, group.Filter) = (0.5f, PictureFilter.Grey);
        new Node("mask", group.Node).Add<SpriteMask>().Sprite = Plain(50);
        var box = Box(s_red, 0, group.Node);
        (box.Masking, box.Filter, box.Mode, box.Size) = (Masking.Inside, PictureFilter.Outline(s_blue, 4), SpriteMode.Tiled, new Vector2(250));
        Run(1);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void SpritesWaitForTheirAtlasAndTheAppIsAskedForIt()
    {
        var asked = new List<string>();
        Game.Atlases.Needed += (name, answer) =>
        {
            asked.Add(name);
            if (name == "ready")
                answer(new SpriteAtlas(name, Named("apple")));
        };
        SpriteRenderer now = Box(s_red), later = Box(s_red), gone = Box(s_red);
        now.Show("ready", "apple");
        later.Show("late", "pear");
        gone.Show("late", "pear");
        gone.Node.Destroy();
        Game.Step();
        Assert.Equal(("apple", "plain"), (now.Sprite?.Name, later.Sprite?.Name));

        Game.Atlases.Add(new SpriteAtlas("late", Named("pear")));
        Assert.Equal("pear", later.Sprite?.Name);
        Assert.Equal(["ready", "late", "late"], asked);

        static Sprite Named(string name) => new(Plain(10).Picture!) { Name = name };
    }

    [Theory]
    [InlineData(SpriteMode.Simple)]
    [InlineData(SpriteMode.Tiled)]
    public void AThingWhoseTextureIsGoneIsNotSeen(SpriteMode mode)
    {
        var texture = Plain(10).Picture!.ToTexture();
        var box = Box(s_red);
        (box.Sprite, box.Mode) = (new Sprite(texture), mode);
        Assert.Equal(s_red, ColorAt(0, 0));

        texture.Dispose();
        Assert.Equal(Color.Black, ColorAt(0, 0));
    }

    [Fact]
    public void PixelsSurviveTheirFile()
    {
        using var picture = Plain(10).Picture!.ToTexture();
        using var read = Texture.Decode(picture.ToPng());

        Assert.Equal(Color.White, read.GetPixel(5, 5));
        Assert.Throws<FormatException>(static () => Texture.Decode([1, 2, 3]));
    }

    private static Sprite Plain(float size) =>
        new(Picture.Draw("plain", size, size, painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(size))), Color.White)));

    private static SpriteRenderer Box(Color color, int order = 0, Node? parent = null) => new Node("box", parent).Add<SpriteRenderer>(box =>
        (box.Sprite, box.Color, box.SortingOrder) = (Plain(100), color, order));

    /// <summary>What shows at a place of the world, as a plain camera sees it.</summary>
    private Color ColorAt(int x, int y)
    {
        Game.Step();
        using var picture = Game.Screen.TakePicture();
        return picture.GetPixel((picture.Width / 2) + x, 540 + y);
    }

    private static void AssertNear(Color expected, Color actual)
    {
        Assert.Equal(expected.R, actual.R, 0.02f);
        Assert.Equal(expected.G, actual.G, 0.02f);
        Assert.Equal(expected.B, actual.B, 0.02f);
    }
}
