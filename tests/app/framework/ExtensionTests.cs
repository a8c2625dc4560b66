/*
 * Checks the small helpers one family at a time: finding nodes, cutting rectangles, directions,
 * camera pictures, textures, waiting and reflection. Each test builds its own few nodes or
 * textures and compares exact results, edge cases included. Only the camera and the delayed calls
 * need the running game; the others use it merely as a place for their nodes, if at all.
 */
using Tovana.Common.Extensions;
using Tovana.Common.Extensions.Selk;
using Tovana.Common.Utils;

namespace Tovana.App.Tests.Framework;

/// <summary>The helpers by which lectures find, place, touch and photograph things.</summary>
public sealed class ExtensionTests : GameTests
{
    [Fact]
    public void ThingsAreFoundByTheirNames()
    {
        var root = new Node("Root");
        // Made before the near one and one level deeper, so the search by breadth and the search
        // by depth find different nodes.
        var deep = new Node("Target", new Node("A", root));
        var near = new Node("Target", root);
        new Node("BtnTarget", root).Add<Body>();

        Assert.Same(near, root.ExFindChildBfs("Target"));
        Assert.Same(deep, root.ExFindChildDfs("Target"));
        Assert.Same(root, root.ExFindChildBfs("Root"));
        // The search by depth leaves out the node it starts from, while the search by breadth
        // includes it.
        Assert.Null(root.ExFindChildDfs("Root"));
        Assert.True(root.ExTryFindChildBfs("Btn", TransformExtension.ContainsWord, out var button));
        Assert.Equal("Root/BtnTarget", button.ExGetHierarchyPath());
        // Every node whose name contains the word gives an entry, and the entry is null where it
        // has no Body. Only BtnTarget has one.
        Assert.Equal([true, true, false], root.ExFindObjectsOfName<Body>("Target").Select(static found => found is null));
    }

    /// <summary>
    /// The fixed square reaches from 0 to 2. In the second row the other begins at exactly 2:
    /// touching counts as meeting, with a common width of 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 2, 2, true, 1, 1, 1, 1)]
    [InlineData(2, 0, 1, 1, true, 2, 0, 0, 1)]
    [InlineData(3, 3, 1, 1, false, 0, 0, 0, 0)]
    public void AreasOverlap(float x, float y, float width, float height, bool doMeet, float left, float bottom, float commonWidth, float commonHeight)
    {
        Assert.Equal(doMeet, RectUtils.CalculateOverlappingArea(new(0, 0, 2, 2), new(x, y, width, height), out var overlap));
        Assert.Equal(new Rect(left, bottom, commonWidth, commonHeight), overlap);
    }

    /// <summary>
    /// For whole numbers the ends are cut: from 4 to 24 leaves 4 to 10, a width of 6. The other
    /// method only limits the width to 10, wherever the area begins. One that begins at 30 stays
    /// there, with width 0 or 10.
    /// </summary>
    [Theory]
    [InlineData(-5, 2, 20, 4, 0, 2, 10, 4, 10)]
    [InlineData(4, 2, 20, 4, 4, 2, 6, 4, 10)]
    [InlineData(30, 2, 20, 4, 30, 2, 0, 4, 10)]
    public void AreasAreCut(int x, int y, int width, int height, int left, int bottom, int cutWidth, int cutHeight, float widthBySize)
    {
        Assert.Equal(new RectInt(left, bottom, cutWidth, cutHeight), RectUtils.ClampRectInt(new(x, y, width, height), (0, 0), (10, 10)));
        Assert.Equal(new Rect(left, bottom, widthBySize, cutHeight), RectUtils.ClampRect(new(x, y, width, height), Vector2.Zero, new(10)));
    }

    [Theory]
    [InlineData(EDirection.Right, EDirection.Left, 1, 0), InlineData(EDirection.RightUp, EDirection.LeftDown, 1, 1)]
    [InlineData(EDirection.LeftUp, EDirection.RightDown, -1, 1), InlineData(EDirection.None, EDirection.None, 0, 0)]
    public void DirectionsAreSteps(EDirection direction, EDirection counter, float x, float y) =>
        Assert.Equal((counter, new Vector2(x, y)), (direction.ExGetCounterDirection(), direction.ExToVector()));

    [Fact]
    public void WhatACameraSeesIsPhotographed()
    {
        using var target = new BitmapSurface(16, 9);
        var camera = new Node("camera") { LocalPosition = new(0, 0, -1000) }.Add<Camera>(camera => (camera.Background, camera.Target) = (Color.Rgb(0x0000FF), target));
        new Node("card").Add<SpriteRenderer>(renderer => renderer.Sprite = SampleLecture.Card);

        // The area begins 50 pixels outside the picture. So (10, 10) is beyond the edge and stays
        // clear, while (90, 90) shows the blue background.
        using var corner = CameraUtils.CaptureScreenArea(camera, new Rect(-50, -50, 100, 100));
        Assert.Equal((100, 100, 0f, 1f), (corner.Width, corner.Height, corner.GetPixel(10, 10).A, corner.GetPixel(90, 90).B));
        // From 90 to the right edge at 192 there are 102 pixels left of the 500. Pixel (5, 4) is
        // (95, 54) of the whole, in the middle, where the card is.
        using var small = CameraUtils.CaptureScreenWithCustomResolution(camera, (192, 108), new RectInt(90, 50, 500, 20));
        Assert.Equal((102, 20), (small.Width, small.Height));
        Assert.Equal(1, small.GetPixel(5, 4).R, 0.01f);
        // Taking a picture must not leave the camera drawing into another surface.
        Assert.Same(target, camera.Target);
    }

    [Fact]
    public void PicturesAreTurnedMirroredAndDyed()
    {
        Pixel a = new(200, 100, 50, 128), b = new(0, 0, 255);
        using var source = new Texture(2, 1, [a, b]);
        using var right = TextureUtils.CreateRotatedTexture(source, clockwise: true);
        using var left = TextureUtils.CreateRotatedTexture(source, clockwise: false);
        using var mirrored = TextureUtils.CreateTexture2DForCorvyAPIFromTexture2D(source, (4, 1), TextureUtils.EFlipAxis.FlipX);
        // Rows count from the bottom. Turned clockwise, the left pixel goes to the top and so
        // comes last.
        Assert.Equal([b, a], right.GetPixels());
        Assert.Equal([a, b], left.GetPixels());
        Assert.Equal([b, b, a, a], mirrored.GetPixels());

        TextureUtils.FillWithTintColor(source, new Color(0.5f, 1, 0, 0.5f));
        // Colours are multiplied, 200 by 0.5 giving 100, but the alpha stays at 128 although the
        // tint has 0.5. The source itself is changed.
        Assert.Equal([new(100, 100, 0, 128), new(0, 0, 0)], source.GetPixels());
        using var half = TextureUtils.CreateTexture2DForCorvyAPIFromTexture2D(TextureUtils.CreateTextureWithColor(101, 51, Color.White), new Vector2(0.5f));
        // Half of 101 by 51 is 50.5 by 25.5, and both are rounded down.
        Assert.Equal((50, 25), (half.Width, half.Height));

        // A part that reaches over the edge is cut there.
        using var wall = TextureUtils.CreateTextureWithColor(2, 2, Color.White);
        TextureUtils.CopyTexture(right, new(0, 0, 1, 2), wall, new(1, 1));
        // Of the two pixels only the lower one, b, fits in the top right corner, which is the last
        // in the list.
        Assert.Equal([new(255, 255, 255), new(255, 255, 255), new(255, 255, 255), b], wall.GetPixels());
    }

    [Fact]
    public void WaitsEndForGood()
    {
        var first = new CancellationTokenSource();
        CancellationTokenSource? source = first, next = new();
        // Runs in the middle of the cancelling and puts a new source in place. Clearing must not
        // wipe that one out afterwards.
        first.Token.Register(() => source = next);
        CancellationTokenUtils.ClearTokenSource(ref source);
        Assert.True(first.IsCancellationRequested);
        Assert.Same(next, source);

        // Calls that must not happen add 100, so a sum of 1 proves that only the right one came,
        // and once.
        var calls = 0;
        var sleeper = new Node("sleeper", active: false).Add<Body>();
        var other = new Node("other").Add<Body>();
        // A body on a switched-off node can't wait: there is no coroutine, and the call never
        // comes.
        Assert.Null(DelayCallUtils.DelayCallCoroutine(sleeper, 0.1f, () => calls += 100));
        DelayCallUtils.DelayCallCoroutine(other, 0.1f, () => calls++);
        DelayCallUtils.DelayCall(0.2f, () => calls += 100).Dispose();
        for (var i = 0; i < 30; i++)
            Game.Step();
        Assert.Equal(1, calls);
    }

    [Fact]
    public void TheCodeIsRead()
    {
        // Only constants of the asked type count, in the order they are declared. The number and
        // the static readonly text are left out.
        Assert.Equal([("Tag", "door"), ("Other", "wall")], typeof(Names).ExGetAllPublicConstantValues<string>());
        Assert.Equal("no longer", Kind.Old.GetEnumAttribute<System.ComponentModel.DescriptionAttribute>()?.Description);
        // No member has the value 7, so there is nothing to read an attribute from, and the answer
        // is null.
        Assert.Null(((Kind)7).GetEnumAttribute<System.ComponentModel.DescriptionAttribute>());
    }

    private enum Kind
    {
        [System.ComponentModel.Description("no longer")]
        Old,
    }

    private static class Names
    {
        public const string Tag = "door", Other = "wall";
        public const int Number = 3;
        public static readonly string Made = "made";
    }
}
