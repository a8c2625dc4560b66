/*
 * Puts one white dot before a pair of mirrors, draws the scene and looks for white pixels on a
 * circle around the origin. AddDot builds the scene, At turns degrees into a place on the circle,
 * and IsWhite reads the pixel there. Places are therefore compared as angles, for the real dot as
 * well as for its pictures.
 */
using Tovana.App.Tests;
using Tovana.Contents.Math.SidesAndMirrors;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What mirrors show: as many pictures as their angle allows, each where a real mirror would show it.</summary>
public sealed class MirrorTests : RunningApp
{
    /// <summary>
    /// Degrees in these tests count from straight down: At(0) is (0, -200), and positive ones go
    /// towards the right.
    /// </summary>
    private const int Heading = -90, Distance = 200;

    /// <summary>
    /// With mirrors at 90 and the dot 10 beside the middle there are 360 / 90 = 4 dots: the real
    /// one at 10, turned over at 90 - 10 = 80 and -90 - 10 = -100, and unturned at 180 + 10, which
    /// is -170.
    /// </summary>
    [Theory]
    // The real thing comes first. What doesn't stand in the middle is turned over in every second picture.
    [InlineData(180, 20, new[] { 20, 160 })]
    [InlineData(120, 0, new[] { 0, 120, -120 })]
    [InlineData(90, 10, new[] { 10, 80, -100, -170 })]
    [InlineData(72, 0, new[] { 0, 72, -72, 144, -144 })]
    [InlineData(60, 10, new[] { 10, 50, -70, 130, -110, 170 })]
    public void PicturesAreWhereRealMirrorsShowThem(float angle, float beside, int[] expected)
    {
        AddDot(angle, beside);
        Game.Step();
        using var seen = Game.Screen.TakePicture();
        var dots = Enumerable.Range(-180, 360).Where(degrees => IsWhite(seen, degrees)).ToArray();
        // Each is a few degrees wide.
        Assert.All(dots, degrees => Assert.Contains(expected, there => MathF.Abs(MathF.IEEERemainder(degrees - there, 360)) < 5));
        // The check above finds dots that are too many; this one finds those that are missing.
        Assert.All(expected, there => Assert.True(IsWhite(seen, there), $"nothing at {there}"));
    }

    [Fact]
    public void OnlyWhatMovesIsDrawnAgain()
    {
        using var surface = new BitmapSurface(960, 540);
        Game.Screen.Surface = surface;
        var dot = AddDot(60, 10);
        Step(0.2f);
        Assert.False(surface.HasChanged);

        // Moving from 10 to -10 shifts the turned picture from 60 - 10 = 50 to 60 + 10 = 70, so 70
        // must be white and 50 no longer.
        dot.Position = new(At(-10), 0);
        Game.Step();
        Assert.True(surface.HasChanged);
        using var seen = Game.Screen.TakePicture();
        Assert.Equal((true, false), (IsWhite(seen, 70), IsWhite(seen, 50)));
    }

    private static Node AddDot(float angle, float beside)
    {
        SceneBasics.Add();
        var stage = new Node("stage");
        var dot = stage.Picture(Picture.Draw("dot", 24, 24, static p => p.Fill(Shape.Circle(12), Color.White)), At(beside), 24).Node;
        Mirrors.Face(dot);
        new Node("mirrors", stage).Add<Mirrors>(mirrors =>
        {
            (mirrors.Real, mirrors.Glass) = (new(-300, -300, 600, 300), Shape.Circle(300));
            (mirrors.Heading, mirrors.Angle, mirrors.SortingLayer) = (Heading, angle, SortingLayers.Object);
        });
        return dot;
    }

    private static Vector2 At(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Heading + degrees));
        return new Vector2(cos, sin) * Distance;
    }

    private bool IsWhite(Texture seen, float degrees)
    {
        var place = Game.Screen.MainCamera!.WorldToScreen(new(At(degrees), 0));
        return seen.GetPixel((int)place.X, (int)place.Y).R > 0.7f;
    }
}
