namespace Tovana.Contents.Logic.LD415;

/// <summary>A wooden doll in a headscarf. Dolls of one set differ in a single thing.</summary>
internal sealed record Doll(uint Scarf, uint Apron, string Picture)
{
    public const float Height = 320;

    private const float Width = 220;

    public uint Hair { get; init; } = 0x6B4226;
    public DollFace Face { get; init; }

    /// <summary>The scarf has dots.</summary>
    public bool HasDots { get; init; }

    public Picture Draw() => Engine.Picture.Draw($"{this}", Width, Height, p =>
    {
        var (scarf, apron) = (Color.Rgb(Scarf), Color.Rgb(Apron));
        var body = Shape.Draw(static o => o.Move(-72, -154).Curve(-122, -110, -106, -30, -74, 12).Curve(-60, 30, -78, 56, -78, 82).Curve(-78, 128, -44, 156, 0, 156)
            .Curve(44, 156, 78, 128, 78, 82).Curve(78, 56, 60, 30, 74, 12).Curve(106, -30, 122, -110, 72, -154).Close());
        p.Solid(body, scarf, 12);
        p.Within(body, p =>
        {
            for (var i = 0; i < 14 && HasDots; i++)
                p.Fill(Shape.Circle(new(((i % 5) - 2) * 44 + (i / 5 % 2 * 22), 146 - (i / 5 * 40)), 8), Color.White);
            p.Fill(Shape.Ellipse(new(-84, -140, 168, 160)), apron);
            p.Fill(Craft.Box(0, -152, 220, 26), scarf.Darker(0.25f));
        });
        p.Draw(Pictures.Get(Picture), Rect.Around(new(0, -66), new(104)));
        DrawHead(p);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Ellipse(Rect.Around(new(side * 24, 18), new(44, 28))), scarf.Darker(0.18f), 5);
        p.Solid(Shape.Circle(new(0, 18), 12), scarf.Darker(0.3f), 4);
    });

    private void DrawHead(Painter p)
    {
        var head = Shape.Circle(new(0, 84), 56);
        p.Fill(head, Color.Rgb(0xFFDDBD));
        p.Within(head, p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Circle(new(side * 34, 142), 44), Color.Rgb(Hair));
        });
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(side * 34, 66), 10), Color.Rgb(0xF79AA8));
            if (Face == DollFace.Asleep)
                p.Stroke(Shape.Draw(o => o.Move((side * 20) - 10, 86).Curve(side * 20, 74, (side * 20) + 10, 86)), Colors.Ink, 5);
            else
                p.Fill(Shape.Ellipse(Rect.Around(new(side * 20, 84), new(12, 17))), Colors.Ink);
        }
        if (Face == DollFace.Singing)
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 54), new(20, 24))), Color.Rgb(0xC23B4E));
        else
            p.Stroke(Shape.Draw(static o => o.Move(-13, 60).Curve(0, 46, 13, 60)), Color.Rgb(0xC23B4E), 5);
    }
}
