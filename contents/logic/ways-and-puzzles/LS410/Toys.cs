/*
 * Builds the five wooden toys as pictures that can be taken apart. Each Make method lays out its
 * parts around the middle of the picture, with y pointing up, and cuts neighbours against each
 * other so that they meet without covering. Each part carries the key of its name and of its hint,
 * and a last function paints details such as eyes and wheels. LS410Scene picks the loose pieces by
 * their index in these lists, so whoever adds, removes or reorders parts must change its table
 * too.
 */
namespace Tovana.Contents.Logic.LS410;

/// <summary>What lies in the presents.</summary>
internal static class Toys
{
    /// <summary>
    /// Each toy is built once, and whoever asks for it gets the same instance.
    /// </summary>
    public static BuiltPicture Duck { get; } = MakeDuck();

    public static BuiltPicture Robot { get; } = MakeRobot();

    public static BuiltPicture Train { get; } = MakeTrain();

    public static BuiltPicture House { get; } = MakeHouse();

    public static BuiltPicture Rocket { get; } = MakeRocket();

    private static BuiltPicture MakeDuck()
    {
        // The half circle would reach down to -220. The box ends it at -200, which gives the duck
        // a flat base to stand on.
        var body = Shape.Pie(new(-30, 0), 220, 180, 180).Common(Craft.Box(-30, 0, 440, 400));
        // The circle reaches down to -20, but the body's upper edge is at 0, so everything below 0
        // is cut off and the head sits flat on the body.
        var head = Shape.Circle(new(85, 95), 115).Cut(Craft.Box(85, -100, 400, 200));
        // The two back corners lie about 95 from the middle of the head, inside its radius of 115.
        // Cutting the head away leaves a hollow back that fits its curve.
        var beak = Shape.Polygon(new(150, 165), new(150, 25), new(325, 85)).Cut(head);
        return new("toy duck", new(660, 420),
        [
            new(body, Color.Rgb(0xD9A066), LS410_SoundKey.duck_body, LS410_SoundKey.duck_body_hint),
            new(head, Color.Rgb(0x35A873), LS410_SoundKey.duck_head, LS410_SoundKey.duck_head_hint),
            new(beak, Color.Rgb(0xFFB02E), LS410_SoundKey.duck_beak, LS410_SoundKey.duck_beak_hint),
        ], static p =>
        {
            Eye(p, 120, 125, 19);
            p.Fill(Shape.Pie(new(-70, -35), 95, 180, 180), Color.Rgb(0xB97A45));
        });
    }

    private static BuiltPicture MakeRobot()
    {
        // Stands on the body's upper edge at 25 and reaches 145. The hat starts at 115 and has the
        // dome cut out of it, so it fits over the top.
        var dome = Shape.Pie(new(0, 25), 120, 0, 180);
        return new("toy robot", new(400, 470),
        [
            new(Craft.Box(0, -190, 320, 90, 45), Color.Rgb(0x4A5A78), LS410_SoundKey.robot_wheels, LS410_SoundKey.robot_wheels_hint),
            new(Craft.Box(0, -60, 210, 170).Add(Craft.Box(0, -30, 380, 60, 30)), Color.Rgb(0x3FA7D6), LS410_SoundKey.robot_body, LS410_SoundKey.robot_body_hint),
            new(dome, Color.Rgb(0x8FD0EE), LS410_SoundKey.robot_head, LS410_SoundKey.robot_head_hint),
            new(Shape.Polygon(new(-85, 115), new(85, 115), new(0, 235)).Cut(dome), Color.Rgb(0xF2705C), LS410_SoundKey.robot_hat, LS410_SoundKey.robot_hat_hint),
        ], static p =>
        {
            Eye(p, -45, 82, 20);
            Eye(p, 45, 82, 20);
            p.Fill(Craft.Box(0, 48, 70, 12, 6), Colors.Ink);
            p.Fill(Craft.Box(0, -80, 130, 80, 18), Colors.Cream);
            foreach (var (x, color) in new[] { (-36, Colors.Red), (0, Colors.Yellow), (36, Colors.Green) })
                p.Fill(Shape.Circle(new(x, -80), 14), color);
            // The hubs lie on the middle line of the wheel part, at -190, and move only if both
            // numbers are changed.
            Wheels(p, -190, 24, -110, -37, 37, 110);
        });
    }

    /// <summary>
    /// The boxes added to the rounded engine fill three of its corners: both on the left, where it
    /// meets the cab at -70, and the lower right one. Only the upper right one stays round.
    /// </summary>
    private static BuiltPicture MakeTrain()
    {
        // The bar and three circles are joined into one part. The circles would reach up to -95,
        // so the box cuts them at -110, the lower edge of cab and engine. Their lowest point is
        // -155 - 60 = -215, half the picture's height, so the train stands right on the table.
        var wheels = new[] { -165, 0, 165 }.Aggregate(Craft.Box(0, -135, 520, 50, 14), static (all, x) => all.Add(Shape.Circle(new(x, -155), 60))).Cut(Craft.Box(0, 0, 600, 220));
        return new("toy train", new(600, 430),
        [
            new(wheels, Color.Rgb(0x3D4A66), LS410_SoundKey.train_wheels, LS410_SoundKey.train_wheels_hint),
            new(Craft.Box(-165, 5, 190, 230).Add(Craft.Box(-165, 105, 240, 50, 16)), Color.Rgb(0xE4572E), LS410_SoundKey.train_cab, LS410_SoundKey.train_cab_hint),
            new(Craft.Box(85, -35, 310, 150, 50).Add(Craft.Box(0, -35, 140, 150)).Add(Craft.Box(85, -75, 310, 70)), Color.Rgb(0x2FA59A), LS410_SoundKey.train_engine, LS410_SoundKey.train_engine_hint),
            new(Shape.Polygon(new(105, 40), new(175, 40), new(205, 165), new(75, 165)), Color.Rgb(0xFFC93C), LS410_SoundKey.train_chimney, LS410_SoundKey.train_chimney_hint),
        ], static p =>
        {
            p.Fill(Craft.Box(-165, 15, 110, 90, 16), Color.Rgb(0xBFE8F7));
            foreach (var x in new[] { -10, 85 })
                p.Fill(Craft.Box(x, -35, 18, 150), Color.Rgb(0xFFC93C));
            p.Fill(Shape.Circle(new(205, -30), 20), Color.Rgb(0xFFF0B8));
            // These places repeat those of the circles in the wheel part and have to change with
            // them.
            Wheels(p, -155, 30, -165, 0, 165);
        });
    }

    private static BuiltPicture MakeHouse()
    {
        var roof = Shape.Polygon(new(-210, 10), new(210, 10), new(130, 130), new(-130, 130));
        // Shape.Box takes the lower left corner here, while Craft.Box takes the middle. The circle
        // is as wide as the box, 104, and makes its upper end an arch.
        var door = Shape.Box(new(-130, -235, 104, 100)).Add(Shape.Circle(new(-78, -135), 52));
        // Door and window are both cut out of the wall, so the wall is a piece with two holes and
        // they fill them.
        var window = Shape.Circle(new(75, -100), 55);
        return new("toy house", new(440, 470),
        [
            new(Craft.Box(0, -112.5f, 350, 245).Cut(door).Cut(window), Color.Rgb(0xF7D08A), LS410_SoundKey.house_wall, LS410_SoundKey.house_wall_hint),
            new(roof, Color.Rgb(0xE4572E), LS410_SoundKey.house_roof, LS410_SoundKey.house_roof_hint),
            new(door, Color.Rgb(0x7A5BD0), LS410_SoundKey.house_door, LS410_SoundKey.house_door_hint),
            new(window, Color.Rgb(0x8FD8F5), LS410_SoundKey.house_window, LS410_SoundKey.house_window_hint),
            new(Craft.Box(70, 182.5f, 100, 105), Color.Rgb(0x9C6B4A), LS410_SoundKey.house_chimney, LS410_SoundKey.house_chimney_hint),
        ], static p =>
        {
            p.Fill(Shape.Circle(new(-44, -160), 9), Color.Rgb(0xFFD95E));
            p.Fill(Craft.Box(75, -100, 10, 110).Add(Craft.Box(75, -100, 110, 10)), Color.White);
            // Gives four tiles, at -120, -40, 40 and 120. The outer ones reach 152, and the
            // sloping roof is still about 163 wide on each side at that height.
            for (var x = -120; x <= 120; x += 80)
                p.Fill(Shape.Pie(new(x, 80), 32, 180, 180), Color.Rgb(0xC7441F));
        });
    }

    private static BuiltPicture MakeRocket()
    {
        // The inner edge at 95 touches the side of the body. The left fin is this one mirrored,
        // with the same name and hint; by the equal name the stage notices that a fin was only put
        // on the wrong side.
        var fin = Shape.Polygon(new(95, 10), new(235, -235), new(95, -140));
        return new("toy rocket", new(490, 470),
        [
            new(Craft.Box(0, -42.5f, 190, 195), Color.Rgb(0xF4F1FA), LS410_SoundKey.rocket_body, LS410_SoundKey.rocket_body_hint),
            new(Shape.Draw(static o => o.Move(-95, 55).Curve(-90, 150, -50, 205, 0, 235).Curve(50, 205, 90, 150, 95, 55).Close()), Color.Rgb(0xE4457A), LS410_SoundKey.rocket_nose, LS410_SoundKey.rocket_nose_hint),
            new(fin.Transform(Matrix3x2.CreateScale(-1, 1)), Color.Rgb(0x3D8BE0), LS410_SoundKey.rocket_fin, LS410_SoundKey.rocket_fin_hint),
            new(fin, Color.Rgb(0x3D8BE0), LS410_SoundKey.rocket_fin, LS410_SoundKey.rocket_fin_hint),
            new(Shape.Polygon(new(-55, -140), new(55, -140), new(80, -235), new(-80, -235)), Color.Rgb(0xF7A13B), LS410_SoundKey.rocket_engine, LS410_SoundKey.rocket_engine_hint),
        ], static p =>
        {
            p.Fill(Shape.Circle(new(0, -20), 52), Color.Rgb(0xB9B4CC));
            p.Fill(Shape.Circle(new(0, -20), 40), Color.Rgb(0x7FD0F5));
            p.Fill(Craft.Box(0, -105, 190, 26), Color.Rgb(0xE4457A));
        });
    }

    /// <summary>
    /// The white glint sits up and to the right and stays inside the eye: with radius 20 it is
    /// moved by 6 and 7 and has a radius of 7.
    /// </summary>
    private static void Eye(Painter p, float x, float y, float radius)
    {
        p.Fill(Shape.Circle(new(x, y), radius), Colors.Ink);
        p.Fill(Shape.Circle(new(x + (radius * 0.3f), y + (radius * 0.35f)), radius * 0.35f), Color.White);
    }

    private static void Wheels(Painter p, float y, float radius, params float[] places)
    {
        foreach (var x in places)
            p.Fill(Shape.Circle(new(x, y), radius), Color.Rgb(0xC9D3E6));
    }
}
