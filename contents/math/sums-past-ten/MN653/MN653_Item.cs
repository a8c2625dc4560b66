namespace Tovana.Contents.Math.MN653;

/// <summary>A box with a number, to be put on the train.</summary>
public sealed class MN653_Item : LoosePiece
{
    public static readonly Vector2 Size = new(206, 168);

    private const float JumpHeight = 400;

    public int Number { get; private set; }

    public static MN653_Item Add(Node tray, int number, Vector2 at, Color color)
    {
        var node = Draw(tray, number, at, color, order: 40);
        node.Area(Size);
        return node.Add<MN653_Item>(item => item.Number = number);
    }

    /// <summary>It jumps back to the tray; the farther, the higher.</summary>
    protected override Tween Homeward(float seconds)
    {
        var (start, height) = (Node.LocalPosition, MathF.Min(JumpHeight, Vector3.Distance(Node.LocalPosition, Home)));
        return Tween.Between(0, 1, seconds, done => Node.LocalPosition = Vector3.Lerp(start, Home, done) + new Vector3(0, height * 4 * done * (1 - done), 0)).On(Node);
    }

    /// <summary>Only its look.</summary>
    public static Node Draw(Node parent, int number, Vector2 at, Color color, int order)
    {
        var box = new Node($"box {number}", parent) { LocalPosition = new(at, 0) };
        box.Picture(Look(color), default, Size.Y, order);
        box.Words($"{number}", new(0, 2), number > 999 ? 68 : 84, Colors.Ink, order + 1);
        return box;
    }

    private static Picture Look(Color color) => Picture.Draw($"box of a train {color}", Size.X, Size.Y, p =>
    {
        p.Solid(Craft.Box(0, 0, Size.X - 4, Size.Y - 4, 22), color, 12);
        p.Fill(Craft.Box(0, 4, Size.X - 26, Size.Y - 44, 16), Color.Rgb(0xFFFBF0));
    });
}
