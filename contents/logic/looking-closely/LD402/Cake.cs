namespace Tovana.Contents.Logic.LD402;

/// <summary>Something sweet. Those of one kind differ in their icing, and in what is on top.</summary>
/// <param name="Topping">A picture; on a doughnut "sprinkles" or "stripes".</param>
internal sealed record Cake(CakeKind Kind, uint Icing, string Topping)
{
    public const float Height = 230;

    private const float Width = 230;

    private static readonly Color s_sponge = Engine.Color.Rgb(0xE9B872), s_plate = Engine.Color.Rgb(0xFDFBF6);

    private Color Color => Engine.Color.Rgb(Icing);

    public Picture Draw() => Picture.Draw($"{Kind} {Color} {Topping}", Width, Height, p =>
    {
        switch (Kind)
        {
            case CakeKind.Cake:
                DrawCake(p);
                break;
            case CakeKind.Doughnut:
                DrawDoughnut(p);
                break;
            default:
                DrawCupcake(p);
                break;
        }
    });

    private void DrawCake(Painter p)
    {
        p.Solid(Craft.Box(0, -96, 60, 34, 10), s_plate.Darker(0.08f), 6);
        p.Solid(Shape.Ellipse(new(-110, -100, 220, 50)), s_plate, 8);
        p.Solid(Tower(-70, 12), s_sponge, 10);
        p.Fill(Shape.Draw(static o => o.Move(-86, 12).Line(-86, -20).Curve(-70, -44, -56, -20).Curve(-42, -4, -28, -24).Curve(-8, -62, 10, -26).Curve(26, -8, 42, -26)
            .Curve(64, -54, 86, -18).Line(86, 12).Close()), Color);
        p.Fill(Shape.Ellipse(new(-86, -12, 172, 50)), Color.Lighter(0.25f));
        p.Draw(Pictures.Get(Topping), Rect.Around(new(0, 58), new(100)));
    }

    /// <summary>It lies on a plate, seen a little from above.</summary>
    private void DrawDoughnut(Painter p)
    {
        p.Solid(Shape.Ellipse(new(-112, -112, 224, 84)), s_plate, 9);
        p.Solid(Shape.Ellipse(new(-96, -92, 192, 140)), s_sponge, 16);
        var icing = Shape.Ellipse(new(-90, -58, 180, 108));
        p.Solid(icing, Color, 7);
        p.Within(icing, p =>
        {
            for (var i = 0; i < 16 && Topping == "sprinkles"; i++)
                p.At(Craft.Turned(MathF.Cos(i * 0.785f) * (i % 2 == 0 ? 70 : 50), -2 + (MathF.Sin((i * 0.785f) + (i / 8 * 0.4f)) * (i % 2 == 0 ? 40 : 31)), i * 50), p => p.Fill(Craft.Box(0, 0, 17, 7, 3.5f), Colors.Eight[i % 5]));
            for (var i = -3; i <= 3 && Topping == "stripes"; i++)
                p.Stroke(Shape.Draw(o => o.Move((i * 30) - 22, -60).Line((i * 30) + 22, 56)), Engine.Color.White, 8);
        });
        p.Fill(Shape.Ellipse(new(-28, -16, 56, 30)), s_sponge.Darker(0.25f));
        p.Fill(Shape.Ellipse(new(-26, -18, 52, 20)), s_plate);
    }

    private void DrawCupcake(Painter p)
    {
        var paper = Shape.Rounded(10, new(-74, -24), new(74, -24), new(54, -112), new(-54, -112));
        p.Solid(paper, Engine.Color.Rgb(0x7CC4E8), 8);
        p.Within(paper, static p =>
        {
            for (var i = -3; i <= 3; i++)
                p.Stroke(Shape.Draw(o => o.Move(i * 22, -20).Line(i * 16, -114)), Engine.Color.Rgb(0x4FA3CF), 5);
        });
        foreach (var (y, width) in new[] { (-16f, 172f), (12, 134), (38, 88) })
            p.Solid(Craft.Box(0, y, width, 46, 23), Color.Lighter((y + 16) * 0.004f), 8);
        p.Draw(Pictures.Get(Topping), Rect.Around(new(0, 76), new(74)));
    }

    private static Shape Tower(float bottom, float top) => Shape.Box(Rect.FromEdges(-86, bottom, 86, top)).Add(Shape.Ellipse(new(-86, bottom - 20, 172, 40)));
}
