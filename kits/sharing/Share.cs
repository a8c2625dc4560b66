namespace Tovana.Modules.Sharing;

/// <summary>One part of the whole: a place for it, and a sign with its number.</summary>
public sealed class Share : Component
{
    private const float SignSize = 150;

    public DropPlace place = null!;

    /// <summary>Who gets it; nobody where friends themselves are shared out.</summary>
    public SkeletonRenderer? friend;

    public Node sign = null!;
    public TextRenderer number = null!;

    /// <summary>How many there were before the child came.</summary>
    public int before;

    public int Count => place.Room;

    public bool IsFull => !place.IsFree;

    /// <summary>A number on a white disc.</summary>
    public static TextRenderer Sign(Node parent, string text, Vector2 at, int order, float size = SignSize)
    {
        var sign = new Node("sign", parent) { LocalPosition = new(at, 0) };
        sign.Picture(s_disc, default, size, order);
        return sign.Words(text, new(0, size * 0.02f), size * 0.68f, Colors.Ink, order + 1);
    }

    private static readonly Picture s_disc = Picture.Draw("sign of a share", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(98), Color.Rgb(0xFFC23C));
        p.Fill(Shape.Circle(84), Color.White);
    });
}
