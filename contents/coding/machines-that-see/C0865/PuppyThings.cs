/*
 * Draws the things a dog needs, and shows one of them with a number in a thought bubble. Each
 * picture is a static property, drawn once by a callback whose coordinates start from the middle
 * of the canvas, with y upwards. Inside a callback the order of calls matters, because later
 * shapes cover earlier ones. Wish takes such a picture and lays it and its number over the bubble.
 */
namespace Tovana.Contents.Coding.C0865;

/// <summary>What a puppy needs.</summary>
internal static class PuppyThings
{
    public static Picture Brush { get; } = Picture.Draw("brush for a dog", 300, 150, static p =>
    {
        // Nine bristles, at x = -118, -100 and so on to 26. They reach up to y = 3 while the wood
        // drawn last begins at -7, so their upper ends disappear under it.
        for (var x = -118; x <= 28; x += 18)
            p.Fill(Craft.Box(x, -30, 9, 66, 4), Color.Rgb(0x6B5A86));
        p.Solid(Craft.Box(62, 22, 168, 34, 17), Colors.Wood.Darker(0.1f), 7);
        p.Solid(Craft.Box(-46, 24, 186, 62, 28), Colors.Wood, 9);
    });

    /// <summary>It always stands up again.</summary>
    public static Picture RolyPoly { get; } = Picture.Draw("roly-poly", 210, 270, static p =>
    {
        var body = Shape.Circle(new(0, -36), 96);
        p.Lift(body);
        p.Fill(body, Colors.Blue);
        // The stripe and the dark ellipse are wider than the ball at their height, so they are
        // clipped to it.
        p.Within(body, static p =>
        {
            p.Fill(Craft.Box(0, -60, 210, 34), Colors.Yellow);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -140), new(210, 60))), Colors.Blue.Darker(0.25f));
        });
        p.Fill(Shape.Circle(new(0, 66), 60), Color.Rgb(0xFFDDB8));
        p.Fill(Shape.Pie(new(0, 74), 62, 0, 180), Colors.Red);
        p.Fill(Shape.Circle(new(0, 130), 13), Colors.Yellow);
        foreach (var x in new[] { -22f, 22 })
            p.Fill(Shape.Circle(new(x, 56), 7), Colors.Ink);
        p.Stroke(Shape.Draw(static line => line.Move(-20, 38).Curve(0, 20, 20, 38)), Colors.Ink, 6);
    });

    public static Picture ShowerHead { get; } = Picture.Draw("shower head", 240, 260, static p =>
    {
        p.Solid(Craft.Box(0, 60, 26, 140, 6), Colors.Steel, 6);
        p.Solid(Shape.Rounded(16, new(-36, 0), new(36, 0), new(104, -74), new(-104, -74)), Colors.Steel.Lighter(0.2f), 8);
        p.Solid(Craft.Box(0, -84, 222, 26, 13), Colors.Steel, 7);
    });

    /// <summary>By which a shower hangs from the ceiling.</summary>
    public static Picture Pipe { get; } = Picture.Draw("pipe of a shower", 30, 380, static p => p.Solid(Craft.Box(0, 0, 24, 376, 4), Colors.Steel, 6));

    /// <summary>On its stand nobody takes it for a nought.</summary>
    public static Picture Hoop { get; } = Picture.Draw("hoop of a dog school", 190, 430, static p =>
    {
        // The stand comes first so that the hoop lies in front of it. The hoop's top, 55 + 160 =
        // 215, just meets the upper edge of the canvas.
        p.Draw(DogSports.HoopStand, Rect.Around(new(0, -150), DogSports.HoopStand.Size));
        p.Draw(Things.Hoop(Colors.Red), Rect.Around(new(0, 55), new(190, 320)));
    });

    public static Picture Mud { get; } = Picture.Draw("mud in fur", 110, 90, static p =>
    {
        foreach (var (x, y, size) in new[] { (-14f, 0f, 32f), (18, 8, 28), (6, -16, 24), (40, -12, 12), (-42, 20, 10) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0x7A5230));
    });

    /// <summary>A bubble in which somebody thinks of a thing that is missing, and of its number.</summary>
    public static Node Wish(Node parent, Picture thing, int number, Vector2 at, int order)
    {
        var wish = parent.Picture(Things.ThoughtBubble(470, 260, 0.1f), at, order: order).Node;
        // A height that keeps the thing within 170 high and 190 wide. The brush, 300 by 150, gets
        // 190 * 150 / 300 = 95, while the roly-poly would get 244 and is held at 170.
        var size = MathF.Min(170, 190 * thing.Size.Y / thing.Size.X);
        wish.Picture(thing, new(-112, 0), size, order + 1);
        wish.Numeral(number, new(106, 0), 170, Colors.Purple, order + 1);
        return wish;
    }
}
