namespace Tovana.Contents.Math.MO614;

/// <summary>What waits for the oven lies on brown paper. Icing comes onto it only when it is cool.</summary>
internal static class Baking
{
    public static Picture Paper { get; } = Picture.Draw("baking paper", 336, 250, static p =>
    {
        p.Fill(Shape.Rounded(16, new(-146, 118), new(152, 110), new(164, -120), new(-164, -112)), Color.Rgb(0x8E6A4B));
        p.Fill(Shape.Rounded(16, new(-148, 122), new(150, 114), new(162, -114), new(-166, -106)), Color.Rgb(0xB98D66));
    });
    public static Picture Get(string food) => food switch
    {
        "doughnut" => s_doughnut,
        "cupcake" => s_cupcake,
        _ => Pictures.Get(food),
    };

    private static readonly Color s_crust = Color.Rgb(0xE0A052);

    private static readonly Picture s_doughnut = Picture.Draw("plain doughnut", 200, 200, static p =>
    {
        p.Stroke(Shape.Circle(new(0, -4), 59), s_crust.Darker(0.18f), 62);
        p.Stroke(Shape.Circle(59), s_crust, 58);
        p.Stroke(Shape.Circle(new(0, 3), 62), s_crust.Lighter(0.3f), 16);
    });

    private static readonly Picture s_cupcake = Picture.Draw("plain cupcake", 200, 200, static p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(0, 22), new(176, 128))), s_crust, 12);
        p.Fill(Shape.Ellipse(Rect.Around(new(-28, 50), new(66, 26))), s_crust.Lighter(0.35f));
        p.Fill(Shape.Rounded(10, new(-76, 12), new(-54, -86), new(54, -86), new(76, 12)), Color.Rgb(0xE87FA0));
        for (var x = -50; x <= 50; x += 25)
            p.Stroke(Shape.Draw(o => o.Move(x * 1.2f, 4).Line(x * 0.9f, -78)), Color.Rgb(0xC9607F), 6);
    });
}
