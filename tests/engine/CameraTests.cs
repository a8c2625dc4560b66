/*
 * Renders through the main camera, a second camera with a target of its own, and windows of
 * several sizes, then compares single pixels and converted points. ColorAt takes world coordinates
 * with zero in the middle of the screen, while GetPixel counts from the lower left corner of a
 * picture. Most numbers follow from a screen of 1920 by 1080 units, in which a box reaches about
 * 50 units to each side.
 */
namespace Tovana.Engine.Tests;

/// <summary>What cameras and windows show, and where.</summary>
public sealed class CameraTests : PictureTests
{
    [Fact]
    public void ACameraDrawsItsCanvasesIntoATextureThatASpriteShowsInTheSameFrame()
    {
        using var surface = new BitmapSurface(100, 100);
        var spy = new Node("spy").Add<Camera>(camera => (camera.Depth, camera.Layers, camera.Target) = (1, Layers.Mask(Layers.Interface), surface));
        var canvas = UiNodes.Canvas("canvas", CanvasMode.Camera);
        (canvas.Camera, canvas.Node.Layer) = (spy, Layers.Interface);
        var panel = canvas.Panel(Red).Fill();
        Box(Color.White).Sprite = new Sprite(surface.Texture);

        // The sprite is as large as the 100 pixel texture and ends at 50, so 80 lies beside it.
        Assert.Equal((Red, Color.Black), (ColorAt(0, 0), ColorAt(80, 0)));

        panel.Color = Blue;
        spy.Render();
        Assert.Equal(Blue, surface.Texture.GetPixel(50, 50));

        // Half of the 100 by 100 target is 50 by 100, so a picture 60 high becomes 30 wide. Both
        // corners are blue because it shows the viewport and not the empty half beside it.
        spy.Viewport = new Rect(0.5f, 0, 0.5f, 1);
        using (var picture = spy.TakePicture(60))
            Assert.Equal((30, Blue, Blue), (picture.Width, picture.GetPixel(1, 1), picture.GetPixel(28, 58)));
        Assert.Equal((surface, 0.5f), (spy.Target, spy.Viewport.X));

        surface.Dispose();
        Assert.Equal(Color.Black, ColorAt(0, 0));
    }

    [Fact]
    public void WhoeverGetsThePictureOfAFrameCanAskForTheNext()
    {
        var frames = new List<long>();
        async Task Film()
        {
            // The next capture is asked for while the last one is being answered. Frames 1, 2, 3
            // without a gap prove that such a request is not put off by a frame.
            while (frames.Count < 3)
            {
                using var picture = await Game.Screen.Capture();
                frames.Add(Game.Clock.Frame);
            }
        }
        Film().Forget();
        Run(0.1f);
        Assert.Equal([1, 2, 3], frames);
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
        Box(Red).Node.Position = new Vector3(-750, 480, 0);
        Game.Step();

        using var window = surface.Capture();
        // At a height of 1080 the window is 2160 wide and the picture 1620, which leaves bars of
        // 270. The box lies 60 from the left edge of the picture, so at 330 in the window, and 260
        // is still in the bar. FromWindow takes a point counted from the top: 60 there is 1020
        // from below.
        var unit = height / 1080f;
        Assert.Equal(Red, window.GetPixel((int)(330 * unit), (int)(1020 * unit)));
        Assert.Equal(Color.Black, window.GetPixel((int)(260 * unit), (int)(1020 * unit)));
        Assert.Equal(new Vector2(60, 1020), Game.Screen.FromWindow(new Vector2(330, 60) * unit, new Vector2(surface.Width, surface.Height)));
        Assert.Equal(Red, ColorAt(-750, 480));
    }

    [Theory]
    [InlineData(null, 0)]
    [InlineData(null, 30)]
    [InlineData(60f, 0)]
    [InlineData(60f, 30)]
    public void ScreenAndWorldAgree(float? fieldOfView, float turn)
    {
        (Camera.FieldOfView, Camera.Viewport) = (fieldOfView, new Rect(0.5f, 0, 0.5f, 1));
        Camera.Node.Position = new Vector3(30, 20, -900);
        // The angles are radians: a turn of 30 gives a yaw of 0.3 and a roll of several full
        // circles.
        Camera.Node.Rotation = Quaternion.CreateFromYawPitchRoll(turn / 100, 0, turn);
        var place = new Vector3(100, -50, 40);

        Assert.True(Vector3.Distance(place, Camera.ScreenToWorld(Camera.WorldToScreen(place), place.Z)) < 0.1f);
        Assert.True(Vector3.Distance(place, Camera.ViewportToWorld(Camera.WorldToViewport(place), place.Z)) < 0.1f);
        // The viewport is the right half, from 960 to 1920, so its middle is at 1440.
        Assert.Equal(new Vector2(0.5f, 0.5f), Camera.ScreenToViewport(new Vector2(1440, 540)));
    }

    [Fact]
    public void FarThingsLookSmallerThroughAFieldOfView()
    {
        Camera.FieldOfView = 60;
        // Half of 60 degrees has a tangent of 1/√3, so at this distance the view is 2 * 540 = 1080
        // high and one unit is one pixel.
        Camera.Node.Position = new Vector3(0, 0, -540 * MathF.Sqrt(3));
        Assert.Equal(1080, Camera.HeightAt(), 0.01f);
        var box = Box(Red);
        Assert.Equal((Red, Color.Black), (ColorAt(40, 0), ColorAt(60, 0)));

        // Twice the distance halves the box: its edge moves from 50 to 25, between the two points
        // looked at.
        box.Node.Position = new Vector3(0, 0, 540 * MathF.Sqrt(3));
        Assert.Equal((Red, Color.Black), (ColorAt(20, 0), ColorAt(30, 0)));

        // This is behind the camera, which stands at about -935. Nothing is drawn there, and a
        // plane there has no answer but zero.
        box.Node.Position = new Vector3(0, 0, -1000);
        Assert.Equal(Color.Black, ColorAt(0, 0));
        Assert.Equal(Vector3.Zero, Camera.ScreenToWorld(new Vector2(10, 10), -1000));
    }
}
