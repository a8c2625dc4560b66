namespace Tovana.Contents.Coding.C0165;

/// <summary>A nest as large as a young dinosaur, which lies between its back and its front.</summary>
internal static class Nest
{
    private const float Width = 330, Height = 196, Rim = 24;

    private static readonly Color s_twig = Color.Rgb(0xA8743F);

    public static Picture Back { get; } = Picture.Draw("back of a nest", Width, Height, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Rim), new(Width - 8, 96))), s_twig.Darker(0.25f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Rim - 6), new(Width - 60, 60))), Color.Rgb(0xF3DDA0));
    });

    public static Picture Front { get; } = Picture.Draw("front of a nest", Width, Height, static p =>
    {
        var wall = Shape.Draw(static o => o.Move(-161, Rim).Curve(-130, Rim - 108, 130, Rim - 108, 161, Rim).Curve(156, -84, 90, -94, 0, -94).Curve(-90, -94, -156, -84, -161, Rim).Close());
        p.Fill(wall, s_twig);
        p.Within(wall, static p =>
        {
            for (var i = 0; i < 16; i++)
            {
                var x = -150 + (i * 20f);
                p.Stroke(Shape.Draw(o => o.Move(x - 34, -70 + (i % 3 * 26)).Line(x + 34, -52 + (i % 4 * 18))), i % 2 == 0 ? s_twig.Lighter(0.3f) : s_twig.Darker(0.2f), 7);
            }
        });
    });
}
