/*
 * Draws small scenes and compares pixels to check the order of things, the edges of sprites, lines
 * and trails, and what the engine leaves out. Box puts a coloured sprite into the scene, and
 * ColorAt reads the colour at a place in the world. Tests of the shortcuts in drawing use a small
 * BitmapSurface as the screen and compare it with DrawWhole, which must give the same pixels.
 * Watched and Shy are components that report a drawing or hide themselves before the first one.
 */
namespace Tovana.Engine.Tests;

/// <summary>What lies before what, and how it looks.</summary>
public sealed class DrawingTests : PictureTests
{
    [Theory]
    [InlineData(SortingLayers.Default, 0, 0, false)]
    [InlineData(SortingLayers.Default, 0, 5, true)]
    [InlineData(SortingLayers.Default, 1, -5, true)]
    [InlineData(SortingLayers.Default, -1, 5, false)]
    [InlineData(SortingLayers.Background, -1, -5, true)]
    public void LayersComeBeforeOrdersThenDistanceThenTheHierarchy(string firstLayer, int firstOrder, float secondZ, bool isFirstInFront)
    {
        // With layer, order and distance all equal, as in the first row, the later green box wins.
        // A z of 5 puts green farther away, so red shows. Order 1 wins even against a green box
        // that is nearer, at -5.
        Box(Red, firstOrder).SortingLayer = firstLayer;
        Box(Green).Node.Position = new Vector3(0, 0, secondZ);

        Assert.Equal(isFirstInFront ? Red : Green, ColorAt(0, 0));
    }

    /// <summary>Where nothing can be seen, all of it counts.</summary>
    [Fact]
    public void OneSeesAPictureWithoutItsEmptyEdges()
    {
        var corner = Picture.Draw("corner", 400, 200, static painter => painter.Fill(Shape.Box(new(100, 0, 100, 50)), Red));
        // The filled part spans 100 to 200 across and 0 to 50 upwards, counted from the middle.
        // Doubling gives 200 to 400 and 0 to 100, the flip turns that into -400 to -200, and the
        // node at 1000 makes it 600 to 800.
        var shown = new Node("flipped") { Position = new(1000, 0, 0) }.Add<SpriteRenderer>(sprite => (sprite.Sprite, sprite.Size, sprite.FlipX) = (new Sprite(corner), new(800, 400), true));
        var (seen, precision) = (shown.SeenBounds, 10f);
        Assert.Equal(600, seen.Left, precision);
        Assert.Equal(800, seen.Right, precision);
        Assert.Equal(0, seen.Bottom, precision);
        Assert.Equal(100, seen.Top, precision);
        // The fill starts halfway up the picture, so the empty share below it is 0.5.
        Assert.Equal(0.5f, corner.Foot, 0.02f);
        // A picture with nothing in it counts with its full size instead of an empty rectangle.
        Assert.Equal(Rect.Around(Vector2.Zero, new(60, 40)), Picture.Draw("nothing", 60, 40, static _ => { }).Seen);
    }

    /// <summary>What lies at rest is copied while something large moves before it. Nobody may see that, whatever happens there.</summary>
    [Fact]
    public void ALandscapeBehindWhatMovesChangesAtOnce()
    {
        using var surface = new BitmapSurface(480, 270);
        Game.Screen.Surface = surface;
        // Four boxes lie still and the half clear rain moves above them. One of the four has a
        // wholly clear colour, so it must not show until a change gives it another.
        SpriteRenderer land = Box(Blue, -9), house = Box(Green, -8), unseen = Box(Color.Clear, -7), late = Box(Red, -6), rain = Box(Red.WithAlpha(0.5f), 9);
        (land.Size, house.Size, rain.Size) = (new(1600, 900), new(500), new(1500, 900));
        late.Node.LocalPosition = new(600, 0, 0);
        Action[] changes =
        [
            () => unseen.Node.IsSwitchedOn = false,
            () => house.Color = Color.White,
            () => unseen.Node.IsSwitchedOn = true,
            () => unseen.Color = Red,
            () => late.Node.Destroy(),
            () => Box(Green, -10).Size = new(1900, 1000),
            () => house.Filter = PictureFilter.Grey,
            () => Camera.Node.Position = new(100, 0, 0),
            () => surface.Resize(640, 360),
        ];
        var copied = 0;
        foreach (var change in changes)
        {
            for (var frame = 0; frame < 30; frame++)
            {
                // The rain starts over after ten frames and moves in each one, so a frame can be
                // drawn quickly only by reusing what lies below.
                rain.Node.LocalPosition = new(frame % 10 * 20, 0, 0);
                Game.Step();
                copied += surface.HasStillGround ? 1 : 0;
                using var seen = surface.Capture();
                // DrawWhole is the yardstick: a ground kept for too long would differ from it in
                // some pixel.
                using var whole = Game.Screen.DrawWhole();
                Assert.Equal(whole.GetPixels(), seen.GetPixels());
            }
            change();
        }
        // Nine rounds of 30 frames make 270. Fewer than 100 would mean that the ground is hardly
        // ever reused, more than 250 that it is not given up when something changes.
        Assert.InRange(copied, 100, 250);
    }

    /// <summary>Something moves over a panel that fills the screen, as over a film: all that lies below that would be drawn for nothing.</summary>
    [Theory]
    [InlineData(1, 0, 1, false)]
    [InlineData(0.9f, 0, 1, true)]
    [InlineData(1, 30, 1, true)]
    [InlineData(1, 0, 0.5f, true)]
    public void WhatCannotBeSeenIsNotDrawn(float opacity, float corners, float group, bool isDrawn)
    {
        using var surface = new BitmapSurface(480, 270);
        Game.Screen.Surface = surface;
        var below = new Node("below").Add<Watched>();
        var canvas = new Node("canvas").Add<Canvas>(static canvas => canvas.SortingOrder = 1);
        canvas.Node.Add<CanvasGroup>().Alpha = group;
        // Only a fully opaque panel with square corners in a group of full alpha hides what is
        // below. Each of the other rows breaks one of these conditions, and then the area below
        // must be drawn.
        canvas.Panel(Blue.WithAlpha(opacity), corners).Fill();
        var box = Box(Red, 2);
        Run(0.1f);

        // The run before has drawn the area already, so the mark is cleared. Moving the box then
        // makes a new picture necessary.
        below.WasDrawn = false;
        box.Node.Position = new(50, 0, 0);
        Game.Step();
        // Read before DrawWhole, so that only the step above counts.
        Assert.Equal(isDrawn, below.WasDrawn);
        using var seen = surface.Capture();
        using var whole = Game.Screen.DrawWhole();
        Assert.Equal(whole.GetPixels(), seen.GetPixels());
    }

    [Fact]
    public void SlicedSpritesKeepTheirEdgesAndTiledOnesTheirSize()
    {
        var frame = Picture.Draw("frame", 30, 30, static painter =>
        {
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(30))), Red);
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(10))), Green);
        });
        var box = Box(Color.White);
        (box.Sprite, box.Size, box.Mode) = (new Sprite(frame) { Border = new Vector4(10) }, new Vector2(300), SpriteMode.Sliced);
        // The edges stay 10 wide while the middle is stretched to 280, so green ends at 140,
        // between the two points.
        Assert.Equal((Green, Green, Red), (ColorAt(0, 0), ColorAt(135, 0), ColorAt(145, 0)));

        box.Mode = SpriteMode.Tiled;
        // Tiles of 30 start at -150, so the middles of the first two are at -135 and -105, and the
        // red edges meet at -120.
        Assert.Equal((Green, Red, Green), (ColorAt(-135, -135), ColorAt(-120, -135), ColorAt(-105, -135)));
    }

    [Theory]
    [InlineData(SpriteMode.Sliced)]
    [InlineData(SpriteMode.Tiled)]
    public void NoLineShowsWhereThePartsOfASpriteMeet(SpriteMode mode)
    {
        var box = Box(Red);
        (box.Sprite, box.Size, box.Mode) = (new Sprite(Plain(40).Picture!) { Border = new Vector4(15) }, new Vector2(201.3f), mode);
        // The odd size, place and picture height keep the seams between the parts off the pixel
        // borders, where a gap or a double edge would show.
        box.Node.Position = new Vector3(0.37f, 0.61f, 0);
        Game.Step();
        using var picture = Game.Screen.TakePicture(777);

        var middle = new Vector2(picture.Width, picture.Height) / 2;
        // The sprite reaches about 72 pixels from the middle at this height, so 65 stays inside.
        // The row and the column lie 9 pixels off the middle and cross the seams.
        for (var i = -65; i < 65; i++)
            Assert.Equal((Red, Red), (picture.GetPixel((int)middle.X + i, (int)middle.Y + 9), picture.GetPixel((int)middle.X + 9, (int)middle.Y + i)));
    }

    [Fact]
    public void AThingThatCannotBeDrawnLeavesTheOthers()
    {
        // The picture throws only when it is painted, so the failure happens in the middle of a
        // frame. The green box must still appear, and the failure is reported just once.
        Box(Color.White, -1).Sprite = new Sprite(Picture.Draw("broken", 10, 10, static _ => throw new InvalidOperationException("No ink.")));
        Box(Green);

        Assert.Equal(Green, ColorAt(0, 0));
        Assert.Contains("No ink.", Assert.Single(Failures).Text);
        Failures.Clear();
    }

    [Fact]
    public void ALineGoesThroughItsPointsInTheWorldAndIsOneThingWhereItCrossesItself()
    {
        var node = new Node("line") { Position = new Vector3(500, 0, 0) };
        var line = node.Add<LineRenderer>();
        // The last stretch crosses the first at the origin. Drawn as two strokes, half clear red
        // would add up to 0.75 there instead of 0.5.
        line.SetPoints(new(-100, 0, 0), new(100, 0, 0), new(100, 100, 0), new(0, 100, 0), new(0, -100, 0));
        line.Color = Red.WithAlpha(0.5f);
        AssertNear(new Color(0.5f, 0, 0), ColorAt(0, 0));
        AssertNear(new Color(0.5f, 0, 0), ColorAt(100, 0));
        // The points enclose (50, 50), but a line has no filling.
        Assert.Equal((Color.Black, 5), (ColorAt(50, 50), line.Count));

        // The same points now count from the node, so the crossing moves to 500.
        line.FollowsNode = true;
        AssertNear(new Color(0.5f, 0, 0), ColorAt(500, 0));
        line.Count = 1;
        Assert.Equal(Color.Black, ColorAt(500, 0));
        // A point gained by raising Count starts at zero and does not bring back the one that was
        // cut off.
        line.Count = 2;
        Assert.Equal(Vector3.Zero, line.Points[1]);
    }

    [Fact]
    public void ATrailShowsTheWayThatWasGoneUntilItFades()
    {
        var trail = new Node("trail") { Position = new Vector3(-200, 0, 0) }.Add<TrailRenderer>();
        (trail.Color, trail.StartWidth, trail.EndWidth) = (Red, 20, 20);
        trail.Node.MoveBy(new Vector2(400, 0), 0.5f);
        Run(0.55f);
        Assert.Equal((Red, Red), (ColorAt(-190, 0), ColorAt(190, 0)));

        // A new parent must not drag along the way already gone, so the trail still shows at its
        // old height.
        trail.Node.Parent = new Node("parent") { Position = new Vector3(0, 300, 0) };
        Assert.Equal(Red, ColorAt(0, 0));

        // By now all its points are older than they may get, so none is left.
        Run(1.1f);
        Assert.Equal((0, Color.Black), (trail.Count, ColorAt(0, 0)));
    }

    [Fact]
    public void WhatItsStartHookHidesIsNeverSeen()
    {
        using BitmapSurface surface = new(192, 108);
        Game.Screen.Surface = surface;
        Game.Step();
        // Both boxes come into the same frame: green proves that it was drawn, black that the red
        // one was hidden in time. The surface is a tenth of the screen, so 300 units to the right
        // of 96 is 126.
        Box(Red).Node.Add<Shy>();
        Box(Green, 1).Node.Position = new Vector3(300, 0, 0);
        Game.Step();
        Assert.Equal((Color.Black, Green), (surface.Texture.GetPixel(96, 54), surface.Texture.GetPixel(126, 54)));
    }

    [Fact]
    public void ASceneAtRestAllocatesNothingWhateverItsEffects()
    {
        using BitmapSurface surface = new(192, 108), seen = new(20, 20);
        Game.Screen.Surface = surface;
        // A second camera with a field of view draws the scene once more, so its way of drawing is
        // measured too.
        new Node("spy").Add<Camera>(spy => (spy.Target, spy.FieldOfView) = (seen, 60)).Node.Position = new Vector3(0, 0, -900);
        var group = new Node("group").Add<SortingGroup>();
        (group.Alpha, group.Filter) = (0.5f, PictureFilter.Grey);
        new Node("mask", group.Node).Add<SpriteMask>().Sprite = Plain(50);
        var box = Box(Red, 0, group.Node);
        (box.Masking, box.Filter, box.Mode, box.Size) = (Masking.Inside, PictureFilter.Outline(Blue, 4), SpriteMode.Tiled, new Vector2(250));
        // The first second may allocate, as things are created and kept for later. Only the second
        // one is measured and has to stay at zero.
        Run(1);

        Assert.Equal(0, Allocation.Of(() => Run(1)));
    }

    private sealed class Shy : Component
    {
        protected override void OnStart() => Node.IsSwitchedOn = false;
    }

    /// <summary>A green area that notices when it is drawn.</summary>
    private sealed class Watched : Renderer
    {
        public bool WasDrawn { get; set; }

        /// <summary>
        /// Larger than the screen, so the area lies under the panel on all sides.
        /// </summary>
        public override Rect LocalBounds => Rect.Around(default, new(3000));

        protected internal override void Draw(Painter painter)
        {
            painter.Fill(Shape.Box(LocalBounds), Green);
            // Calls with a Tracer do not count as drawing. The mark stays set until the test
            // clears it.
            WasDrawn |= painter.Tracer is null;
        }
    }
}
