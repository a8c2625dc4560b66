namespace Tovana.Contents.Exp;

/// <summary>A ring that says "touch here", and lets one see what it surrounds.</summary>
internal static class TouchRing
{
    public static FilmButton Add(Node thing, Vector2 at, float size, string sound, int order) => FilmButton.Add(thing, s_ring, at, size, sound, order);

    private static readonly Picture s_ring = Picture.Draw("ring to touch", 250, 250, static p =>
    {
        p.Fill(Shape.Circle(112), Color.Rgb(0xFFE45C, 0.28f));
        p.Stroke(Shape.Circle(110), Color.White, 20);
        p.Stroke(Shape.Circle(110), Colors.Orange, 10);
    });
}
