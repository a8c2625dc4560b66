using static Tovana.Contents.Exp.Rubbish;

namespace Tovana.Contents.Exp.E1063;

/// <summary>Five more looks for each material: the belt brings a lot.</summary>
internal static class MoreRubbish
{
    public static IReadOnlyList<Picture> Plastic { get; } =
    [
        Make("ketchup bottle", static p =>
        {
            p.Solid(Shape.Rounded(20, new(-42, 48), new(42, 48), new(52, -90), new(-52, -90)), Colors.Red, 11);
            p.Solid(Shape.Rounded(8, new(-32, 46), new(32, 46), new(10, 92), new(-10, 92)), Color.White, 6);
            p.Fill(Craft.Box(0, -26, 84, 62, 14), Color.White);
            p.Fill(Shape.Circle(new(0, -30), 20), Colors.Red);
            p.Fill(Craft.Box(0, -8, 8, 14, 3), Colors.Green);
        }),
        Make("toy bucket", static p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(-60, 24).Curve(-56, 112, 56, 112, 60, 24)), Color.White, 11);
            p.Solid(Shape.Rounded(12, new(-68, 26), new(68, 26), new(48, -88), new(-48, -88)), Colors.Orange, 12);
            p.Solid(Craft.Box(0, 26, 150, 22, 10), Colors.Yellow, 6);
            p.Fill(Shape.Star(5, 27, 13).Move(0, -32), Colors.Yellow);
        }),
        Make("detergent bottle", static p =>
        {
            p.Solid(Craft.Box(-6, -22, 118, 136, 24), Colors.Blue, 12);
            p.Fill(Craft.Box(34, 10, 20, 58, 10), Colors.Blue.Darker(0.35f));
            p.Solid(Craft.Box(-24, 64, 56, 42, 9), Colors.Yellow, 7);
            p.Fill(Craft.Box(-18, -42, 80, 58, 14), Color.White);
            foreach (var (x, y, size) in new[] { (-32f, -46f, 14f), (-6, -34, 11), (6, -54, 7) })
                p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0x8FD6F0));
        }),
        Make("comb", static p =>
        {
            for (var x = -70; x <= 70; x += 20)
                p.Fill(Craft.Box(x, -30, 11, 92, 5), Colors.Purple);
            p.Solid(Craft.Box(0, 28, 158, 52, 18), Colors.Purple, 10);
        }),
        Make("plastic mug", static p =>
        {
            p.Stroke(Shape.Circle(new(44, -18), 28), Colors.Green.Darker(0.1f), 17);
            p.Solid(Craft.Box(-22, -18, 108, 132, 20), Colors.Green, 12);
            foreach (var (x, y) in new[] { (-48, 16), (0, 4), (-30, -30), (6, -52) })
                p.Fill(Shape.Circle(new(x, y), 11), Color.White);
        }),
    ];

    public static IReadOnlyList<Picture> Glass { get; } =
    [
        Jar("honey jar", Color.Rgb(0xF2A93B), Colors.Yellow),
        Bottle("blue glass bottle", Color.Rgb(0x5B9FE0), Colors.Orange),
        Jar("jar of berries", Color.Rgb(0x6C5BC9), Colors.Red),
        Bottle("white glass bottle", Color.Rgb(0xDCEBF0), Colors.Blue),
        Bottle("pink glass bottle", Color.Rgb(0xE88AA8), Colors.Green),
    ];

    public static IReadOnlyList<Picture> Cans { get; } =
    [
        Make("blue drink can", static p => DrinkCan(p, Colors.Blue, Colors.Yellow)),
        Filled("tin of peas", Color.Rgb(0xF7D9E2), Colors.Green),
        Make("green drink can", static p => DrinkCan(p, Colors.Green, Color.White)),
        Filled("tin of corn", Color.Rgb(0x6CB7E8), Colors.Yellow),
        Make("purple drink can", static p => DrinkCan(p, Colors.Purple, Color.Rgb(0xFFB5C9))),
    ];

    private static Picture Jar(string name, Color content, Color lid) => Make(name, p =>
    {
        Clear(p, Craft.Box(0, -18, 114, 134, 28), Color.Rgb(0xD9F1F4));
        p.Fill(Craft.Box(0, -32, 92, 88, 18), content);
        p.Solid(Craft.Box(0, 62, 108, 30, 8), lid, 8);
        Shine(p, -36, -10);
    });

    private static Picture Bottle(string name, Color color, Color cap) => Make(name, p =>
    {
        Clear(p, BottleShape(28, 70), color);
        p.Solid(Craft.Box(0, 80, 40, 28, 6), cap, 5);
        p.Fill(Craft.Box(0, -38, 84, 44, 4), Color.White);
        p.Fill(Craft.Box(6, -38, 44, 14, 7), cap);
        Shine(p, -32, 4);
    });

    private static Picture Filled(string name, Color label, Color content) => Make(name, p =>
    {
        Tin(p, 118, label);
        foreach (var (x, y) in new[] { (-26, -4), (0, -10), (26, -4), (-14, -32), (14, -32) })
            p.Fill(Shape.Circle(new(x, y), 13), content);
    });
}
