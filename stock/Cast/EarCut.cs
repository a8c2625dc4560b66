namespace Tovana.Stock;

/// <summary>
/// Where an ear in a head's picture is joined, and where its tip is, on the picture's grid; the left one mirrors it.
/// Ears of a colour of their own lie before the head; others are cut off from it and grow out from behind it.
/// </summary>
internal sealed record EarCut(Vector2 Joint, Vector2 Tip, float Width, Color? Own = null)
{
    private const float Overlap = 1.6f, Far = 40;

    private static readonly Dictionary<string, EarCut> s_all = new()
    {
        ["cat face"] = new(new(23.5f, -12), new(26.5f, -5), 10),
        ["dog face"] = new(new(22.5f, -6), new(27.5f, -14), 9, Color.Rgb(0x6D4534)),
        ["rabbit face"] = new(new(20.3f, -12.5f), new(20.8f, -3), 7),
        ["mouse face"] = new(new(20.5f, -17), new(25.5f, -10), 13),
        ["pig face"] = new(new(24, -7), new(27, -14), 8, Color.Rgb(0xFBB8AB)),
        ["bear"] = new(new(23.5f, -11.5f), new(26.5f, -7), 10),
        ["tiger face"] = new(new(23.5f, -10), new(26.5f, -5), 9),
    };

    public static EarCut? Of(string picture) => s_all.GetValueOrDefault(picture);

    /// <summary>Takes an ear out of a head: what remains of the head, and the ear.</summary>
    public (List<HeadPart> Head, List<HeadPart> Ear) Take(List<HeadPart> parts, int side)
    {
        if (Own is { } color)
        {
            var own = parts.FindAll(part => part.Color == color && (part.Center.X - HeadPart.Middle) * side > 4);
            return ([.. parts.Except(own)], own);
        }
        var (beyond, within) = (Beyond(0, side), Beyond(Overlap, side));
        return (
            [.. parts.Select(part => part with { Shape = part.Shape.Cut(beyond) }).Where(static part => part.Area.Width > 0)],
            [.. parts.Select(part => part with { Shape = part.Shape.Common(within) }).Where(static part => part.Area.Width > 0)]);
    }

    public Vector2 JointOf(int side) => side > 0 ? Joint : HeadPart.Mirror(Joint);

    public Vector2 TipOf(int side) => side > 0 ? Tip : HeadPart.Mirror(Tip);

    /// <summary>All that lies beyond the joint, as wide as the ear, on one side of the head.</summary>
    private Shape Beyond(float overlap, int side)
    {
        var way = Vector2.Normalize(Tip - Joint);
        var across = new Vector2(-way.Y, way.X) * Width / 2;
        var start = Joint - (way * overlap);
        var half = Shape.Polygon(start + across, start - across, start - across + (way * Far), start + across + (way * Far));
        return side > 0 ? half : half.Transform(Matrix3x2.CreateScale(-1, 1) * Matrix3x2.CreateTranslation(2 * HeadPart.Middle, 0));
    }
}
