/*
 * Draws the outlines of holes and splits them into the blocks that fill them. Shapes are kept
 * within a slab from -142 to 142, as high as the road is thick, mostly by intersecting them with
 * Side. InHalves and InThirds cut with the same Side, so the pieces share their edges and together
 * make up the whole hole. Scenes combine pieces of one shape with those of another as strays.
 */
namespace Tovana.Contents.Logic.LS605;

/// <summary>Holes whose left and right halves are alike. All are open above, where a car would fall in.</summary>
internal static class LS605Holes
{
    private const float Top = RoadPieces.Thickness / 2, Half = 142;

    /// <summary>
    /// The circle reaches from -102 up to 118. Common cuts off what sticks out of the slab.
    /// </summary>
    public static Shape Ball { get; } = Shape.Circle(new(0, 8), 110).Common(Side(-Half, Half));

    /// <summary>
    /// Centred on the upper edge, so just the lower half of the circle is left, open over the full
    /// width.
    /// </summary>
    public static Shape Bowl { get; } = Shape.Circle(new(0, Top), Half).Common(Side(-Half, Half));

    public static Shape Heart { get; } = Shape.Draw(static o => o
        .Move(0, -Top).Curve(-30, -50, -Half, -20, -Half, 42).Curve(-Half, 112, -36, 128, 0, 50)
        .Curve(36, 128, Half, 112, Half, 42).Curve(Half, -20, 30, -50, 0, -Top).Close()).Common(Side(-Half, Half));

    public static Shape Cone { get; } = Shape.Polygon(new(-Half, Top), new(Half, Top), new(0, -Top));

    /// <summary>
    /// Two steps on each side, at heights 30 and -34. The boxes cut away overlap by 1, between 92
    /// and 93, so that no thin sliver stays between them.
    /// </summary>
    public static Shape Stairs { get; } = Side(-Half, Half).Cut(Shape.Box(Rect.FromEdges(-Half, -Top, -92, 30))).Cut(Shape.Box(Rect.FromEdges(92, -Top, Half, 30)))
        .Cut(Shape.Box(Rect.FromEdges(-93, -Top, -44, -34))).Cut(Shape.Box(Rect.FromEdges(44, -Top, 93, -34)));

    public static Shape Butterfly { get; } = Shape.Draw(static o => o
        .Move(0, 46).Curve(-40, 120, -Half, 130, -Half, 60).Curve(-Half, 20, -110, 4, -70, 0).Curve(-130, -20, -120, -Top, -70, -Top).Curve(-30, -Top, -10, -60, 0, -40)
        .Curve(10, -60, 30, -Top, 70, -Top).Curve(120, -Top, 130, -20, 70, 0).Curve(110, 4, Half, 20, Half, 60).Curve(Half, 130, 40, 120, 0, 46).Close()).Common(Side(-Half, Half));

    /// <summary>It stands on one of its points.</summary>
    public static Shape Star { get; } = Shape.Star(5, 134, 62).Transform(Matrix3x2.CreateRotation(MathF.PI)).Move(0, 18).Common(Side(-Half, Half));

    /// <summary>
    /// The outer points at 165 lie beyond the slab on purpose of the cut: Common trims the sides to
    /// 142.
    /// </summary>
    public static Shape Crown { get; } = Shape.Polygon(
        new(-165, 170), new(-70, 10), new(0, 150), new(70, 10), new(165, 170), new(116, -Top), new(-116, -Top)).Common(Side(-Half, Half));

    public static Shape Boat { get; } = Shape.Polygon(new(-Half, Top), new(Half, Top), new(84, -20), new(-84, -20));

    /// <summary>What of it lies left and right of the middle.</summary>
    public static Shape[] InHalves(this Shape hole) => [hole.Common(Side(-Half, 0)), hole.Common(Side(0, Half))];

    /// <summary>Its left end, its middle and its right end.</summary>
    public static Shape[] InThirds(this Shape hole) => [hole.Common(Side(-Half, -48)), hole.Common(Side(-48, 48)), hole.Common(Side(48, Half))];

    /// <summary>
    /// Takes the full height of the slab, so a cut made with it is upright from top to bottom.
    /// </summary>
    private static Shape Side(float left, float right) => Shape.Box(Rect.FromEdges(left, -Top, right, Top));
}
