/*
 * Checks the geometry of solids: nets that lie flat, outlines, the prints they leave and the face
 * or point they stand on. Turns are given as quaternions, and results are mostly compared through
 * the bounds of flat shapes. The nets are tried for each solid of SolidSheet that has faces, the
 * other tests build one solid each.
 */
namespace Tovana.Stock.Tests;

public sealed class SolidTests
{
    /// <summary>
    /// Solids without faces are left out, as there is nothing of them to unfold.
    /// </summary>
    public static TheoryData<Solid> Foldable => [.. SolidSheet.All.Where(static solid => solid.Faces.Count > 0)];

    [Theory, MemberData(nameof(Foldable), DisableDiscoveryEnumeration = true)]
    public void EveryNetLiesFlatAndNoFaceCoversAnother(Solid solid)
    {
        // Gives each face its own place in the net. It is multiplied by the view, so a corner is
        // first laid out and then seen.
        var places = solid.Lay(1);
        var flat = solid.Seen(Quaternion.Identity, 1);
        var heights = solid.Faces.SelectMany(face => face.Corners.Select(corner => Vector3.Transform(corner, places[face] * flat).Z)).ToArray();
        // Z is the depth after both steps: if all corners share it, the net is flat.
        Assert.InRange(heights.Max() - heights.Min(), 0, 0.1f);

        // A little smaller than they are, neighbours no longer touch.
        var faces = solid.Faces.Select(face => Shape.Polygon([.. face.Corners
            .Select(corner => Vector3.Transform(Vector3.Lerp(corner, face.Middle, 0.04f), places[face] * flat))
            .Select(static corner => new Vector2(corner.X, corner.Y))])).ToArray();
        // Takes each pair once. Each face was shrunk by 4 %, so a corner 50 from the middle is now
        // at 48, and what two faces still share must be narrower than 0.1.
        for (var i = 0; i < faces.Length; i++)
            for (var j = 0; j < i; j++)
                Assert.True(faces[i].Common(faces[j]).Bounds.Width < 0.1f, $"{i} and {j} of {solid}");
    }

    /// <summary>
    /// The radius reaches from the middle to a corner, so a side of the triangle is 95 * √3 ≈ 164.5
    /// long. A quarter turn swaps width and height.
    /// </summary>
    [Theory]
    [InlineData(0, 164.5f, 100)]
    [InlineData(90, 100, 164.5f)]
    public void ALyingPrismHasTheOutlineOfARectangle(float degrees, float width, float height)
    {
        var outline = Shape.Polygon(Solids.Prism(3, Colors.Blue, radius: 95, height: 100).Outline(Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees))));
        Assert.Equal((width, height), (outline.Bounds.Width, outline.Bounds.Height), (a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.5f);
        // The edges are at 0.5, so points at 0.48 lie just inside the corners. Bounds alone would
        // also fit a shape without corners.
        Assert.All([new(0.48f, 0.48f), new(-0.48f, 0.48f), new(-0.48f, -0.48f), new Vector2(0.48f, -0.48f)], corner => Assert.True(outline.Contains(corner * new Vector2(width, height))));
    }

    [Theory]
    [InlineData(0, 144, 144)]
    [InlineData(90, 13, 180)]
    public void WhatACanLeavesOnPaperIsACircleOrAThinLine(float degrees, float width, float height)
    {
        var can = Solids.Cylinder(Colors.Red);
        // Rest settles the turn first, and the print is taken from how the can then lies: 144
        // across on its end, a strip of 13 by 180 on its side.
        var print = can.PrintOf(can.Rest(Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(degrees)))).Bounds;
        Assert.Equal((width, height), (print.Width, print.Height), static (a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 3);
    }

    [Fact]
    public void AConeOnItsPointLeavesADot()
    {
        var cone = Solids.Cone(Colors.Red);
        // This is 20 degrees short of upside down and still counts as standing on the point. Rest
        // has to take the cone off it.
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(160));
        Assert.True(cone.IsOnPoint(turn));
        Assert.False(cone.IsOnPoint(cone.Rest(turn)));
        Assert.InRange(cone.PrintOf(Solid.UpsideDown(turn)).Bounds.Width, 10, 40);
    }

    [Fact]
    public void ASolidKnowsOnWhichFaceItLies()
    {
        var prism = Solids.Prism(5, Colors.Green);
        // Asks for the face that looks down: the pentagon with 5 corners while the prism stands, a
        // side with 4 after a quarter turn.
        var standing = prism.FaceTowards(-Vector3.UnitY, Quaternion.Identity);
        var lying = prism.FaceTowards(-Vector3.UnitY, Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
        Assert.Equal((5, 4), (standing.Corners.Length, lying.Corners.Length));
    }
}
