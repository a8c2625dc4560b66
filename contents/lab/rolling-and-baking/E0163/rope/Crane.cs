namespace Tovana.Contents.Exp.E0163;

/// <summary>A post on a rock whose arm reaches out over the edge.</summary>
internal static class Crane
{
    private const float Thick = 34, Above = 62;

    /// <param name="foot">Where the post stands.</param>
    /// <param name="wheel">What hangs from the arm.</param>
    public static void Add(Node stage, Vector2 foot, Vector2 wheel, int order)
    {
        var (width, height) = (foot.X - wheel.X + 120, wheel.Y + Above + Thick - foot.Y);
        var corner = new Vector2(wheel.X - 60, foot.Y);
        stage.Picture(Draw(width, height, wheel - corner - (new Vector2(width, height) / 2)), corner + (new Vector2(width, height) / 2), order: order);
    }

    private static Picture Draw(float width, float height, Vector2 wheel) => Picture.Draw($"crane {width} {height}", width, height, p =>
    {
        var (wood, top, post) = (Color.Rgb(0xA9713F), (height / 2) - (Thick / 2), (width / 2) - 60);
        p.Stroke(Shape.Draw(o => o.Move(post, top - 170).Line(post - 150, top - 10)), wood.Darker(0.18f), 20);
        p.Solid(Craft.Box(post, 0, Thick, height, 8), wood, 6);
        p.Solid(Craft.Box(0, top, width, Thick, 10), wood, 6);
        p.Stroke(Shape.Draw(o => o.Move(wheel.X, top - 14).Line(wheel.X, wheel.Y)), Color.Rgb(0x5F6478), 14);
    });
}
