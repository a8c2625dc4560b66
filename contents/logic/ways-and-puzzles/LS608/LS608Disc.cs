namespace Tovana.Contents.Logic.LS608;

/// <summary>A disc on a post that turns, and a hat on it.</summary>
public sealed class LS608Disc : Component
{
    private const float Radius = 118, PostHeight = 330;

    /// <summary>What turns, and the hat on it.</summary>
    public Node disc = null!, hat = null!;

    /// <summary>How the hat lies before anything turns, in degrees.</summary>
    public float angle;

    private Tween? _turn;

    /// <summary>Stands on the ground at this place.</summary>
    internal static LS608Disc Add(Node parent, Vector2 foot, Color color, LS608Hat hat, float angle)
    {
        var post = parent.Picture(Post, foot + new Vector2(0, PostHeight / 2), PostHeight, order: 34).Node;
        return post.Add<LS608Disc>(stand =>
        {
            stand.disc = post.Picture(Face(color), new(0, (PostHeight / 2) - Radius), 2 * Radius, order: 35).Node;
            stand.hat = stand.disc.Picture(hat.Picture, Vector2.Zero, hat.Height, order: 36).Node;
            stand.hat.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle * MathF.PI / 180);
            stand.angle = angle;
        });
    }

    /// <summary>Turns so far from where it stood at first.</summary>
    public void Turn(float degrees, float seconds)
    {
        _turn?.Kill();
        _turn = disc.TurnLocalTo(degrees, seconds);
    }

    private static Picture Post { get; } = Picture.Draw("post of a disc", 2 * Radius, PostHeight, static p =>
    {
        p.Solid(Craft.Box(0, -30, 24, PostHeight - 90, 8), Color.Rgb(0x9C6B4A), 6);
        p.Solid(Craft.Box(0, (-PostHeight / 2) + 15, 130, 30, 14), Color.Rgb(0x7D5238), 6);
    });

    private static Picture Face(Color color) => Picture.Draw($"disc {color}", 2 * Radius, 2 * Radius, p =>
    {
        p.Fill(Shape.Circle(Radius), color);
        p.Fill(Shape.Circle(Radius - 18), Colors.Cream);
        for (var i = 0; i < 12; i++)
            p.Fill(Shape.Circle(new(MathF.Cos(i * MathF.PI / 6) * (Radius - 9), MathF.Sin(i * MathF.PI / 6) * (Radius - 9)), 5), Color.White.WithAlpha(0.8f));
    });
}
