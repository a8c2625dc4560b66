namespace Tovana.Contents.Math.MN662;

/// <summary>A flat box seen from above: open with its lid behind it, or shut.</summary>
public static class PizzaBox
{
    public const float Side = 380;

    private static readonly Color s_card = Color.Rgb(0xE3BE8A), s_print = Color.Rgb(0xD9483B);

    public static Picture Open { get; } = Picture.Draw("open pizza box", 440, 640, static p =>
    {
        var lid = Shape.Polygon(new(-186, 30), new(186, 30), new(160, 300), new(-160, 300));
        p.Lift(lid);
        p.Solid(lid, s_card.Darker(0.08f), 8);
        p.At(0, -130, static p =>
        {
            var tray = Craft.Box(0, 0, Side, 330, 16);
            p.Lift(tray, 14);
            p.Solid(tray, s_card, 18);
            p.Fill(Craft.Box(0, 8, Side - 34, 282, 10), Color.Rgb(0xFBEBD0));
        });
    });

    public static Picture Shut { get; } = Picture.Draw("shut pizza box", 440, 640, static p => p.At(0, -130, static p =>
    {
        var lid = Craft.Box(0, 0, Side, 330, 16);
        p.Lift(lid, 14);
        p.Solid(lid, s_card, 26);
        p.Stroke(Craft.Box(0, 14, Side - 50, 256, 14), s_print, 8);
        p.Draw(Pictures.Get("pizza"), Rect.Around(new(0, 16), new(190)));
    }));
}
