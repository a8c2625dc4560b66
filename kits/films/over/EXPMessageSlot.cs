using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.EXP.Message;

/// <summary>One message in a bubble: what comes stands at the left, what is sent at the right.</summary>
public sealed class EXPMessageSlot : Component
{
    private const float PictureSize = 116, Height = 164, Margin = 34, FromMiddle = 262;

    public enum Anchor
    {
        Left,
        Right,
    }

    public Anchor anchorType;

    /// <summary>Somebody is writing.</summary>
    public static Picture Dots { get; } = Picture.Draw("dots", 116, 116, static p =>
    {
        for (var i = -1; i <= 1; i++)
            p.Fill(Shape.Circle(new(i * 38, 0), 12), Colors.Steel);
    });

    internal static EXPMessageSlot Add(Node list, Anchor anchor, IReadOnlyList<Picture> pictures)
    {
        var width = (pictures.Count * PictureSize) + (2 * Margin);
        var side = anchor == Anchor.Left ? -1 : 1;
        var node = new Node("message", list) { LocalPosition = new(side * (FromMiddle - (width / 2)), 0, 0) };
        node.Picture(Bubble(width, side), Vector2.Zero, Height, order: 1).Masking = Masking.Inside;
        foreach (var (picture, at) in pictures.Zip(Arrange.Row(pictures.Count, PictureSize)))
            node.Picture(picture, at, PictureSize * 0.86f, order: 2).Masking = Masking.Inside;
        node.Area(new(width, Height));
        // It asks for nothing.
        ClickableObject.OnlyHops(node);
        return node.Add<EXPMessageSlot>(slot => slot.anchorType = anchor);
    }

    public void Show() => Node.Appear();

    private static Picture Bubble(float width, int side) => Picture.Draw($"message {width} {side}", width + 40, Height, p =>
    {
        var bubble = Craft.Box(0, 0, width, Height - 16, 46).Add(Shape.Soft(new(side * ((width / 2) - 50), -40), new(side * ((width / 2) + 18), -74), new(side * ((width / 2) - 70), -72)));
        p.Fill(bubble, side < 0 ? Color.White : Color.Rgb(0xBFEFB2));
    });
}
