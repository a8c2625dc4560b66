namespace Tovana.Contents.Math.MN527;

/// <summary>A jewel with a number, which marks one of two ways.</summary>
public sealed class MN527_Jewel : Gate
{
    private static readonly Vector2[] s_corners = [new(-64, 104), new(64, 104), new(114, 30), new(0, -108), new(-114, 30)];

    private Node _outline = null!;

    /// <summary>It has an outline as long as it can be touched.</summary>
    public bool IsOpen
    {
        set => _outline.IsSwitchedOn = value;
    }

    public static MN527_Jewel Add(Node stage, int number, Arrow way, Vector2 at, Color color)
    {
        var node = new Node($"jewel {number}", stage) { LocalPosition = new(at, 0) };
        var look = Look(color);
        node.Area(new(230));
        node.Picture(look, default, order: 20);
        var sign = node.Numeral(number, new(0, -4), 104, Colors.Ink, order: 21);
        var outline = node.Picture(s_outline, default, order: 19).Node;
        outline.IsSwitchedOn = false;
        return node.Add<MN527_Jewel>(jewel => (jewel.Number, jewel.Target, jewel.Signs, jewel._outline) = (number, way, [sign.Node], outline));
    }

    public override void Open() => Node.ExFadeActive(false, 0.5f);

    private static Picture Look(Color color) => Picture.Draw($"jewel {color}", 240, 230, p =>
    {
        p.Fill(Shape.Rounded(14, s_corners), color.Darker(0.25f));
        p.Fill(Shape.Rounded(12, [.. s_corners.Select(static corner => corner * 0.9f)]), color);
        p.Fill(Shape.Polygon(new(-56, 92), new(0, 92), new(-40, 30), new(-98, 30)), color.Lighter(0.45f));
        p.Fill(Shape.Circle(new(0, -4), 62), Color.White);
    });

    private static readonly Picture s_outline = Picture.Draw("outline of a jewel", 280, 270, static p => p.Fill(Shape.Rounded(18, [.. s_corners.Select(static corner => corner * 1.13f)]), Color.White));
}
