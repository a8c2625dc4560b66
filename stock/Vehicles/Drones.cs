/*
 * Describes a drone whose body is painted with dark sockets, over which Tools lay the gps, the
 * battery, the camera and the changeable tool. Each attachment is drawn about its own fixing
 * point, so its place in Tools must agree with the socket painted in the body. Wiper, Spray and
 * Hose share Pole and are measured by Tip, the distance at which the bone "tip" rides on the tool.
 * Work sways the tool, and the tip with it.
 */
namespace Tovana.Stock;

/// <summary>
/// A little aircraft with four rotors, a camera, a "gps" and a "battery", each in a slot of its own: where one is missing, one sees its socket.
/// Its "tool" is a "wiper", "spray", "hose" or "hook", and away at first; the first three end at the bone "tip".
/// </summary>
internal static class Drones
{
    /// <summary>
    /// Belly places both the socket and the tool. Tip is measured from the tool's fixing point, so
    /// a change of it moves the heads, the poles and the bone together.
    /// </summary>
    private const float Half = Vehicle.WorkSeconds / 2, Belly = 62, Tip = 226;

    private static readonly Color s_arm = VehicleParts.Rubber.Lighter(0.12f), s_socket = Color.Rgb(0x3B3443);

    /// <summary>
    /// The tip sits 226 before the point about which the tool turns, so the sway of 4 moves it up
    /// and down by about 16. The load hangs 128 under the belly, at -66, and so below the runners.
    /// </summary>
    public static Vehicle Drone(Color paint) => new(paint, new(450, 196), static (p, paint) =>
    {
        // The far arms come before the body and the near ones after it, so that the body stands
        // between them. The far ones are also thinner and their rotors smaller.
        foreach (var side in new[] { -1, 1 })
        {
            Arm(p, new(30 * side, 128), new(104 * side, 150), 12);
            p.Stroke(Shape.Draw(o => o.Move(44 * side, 70).Line(62 * side, 8)), s_arm, 9);
        }
        p.Fill(Craft.Box(4, 6, 190, 12, 6), VehicleParts.Rubber);
        var body = Shape.Draw(static o => o.Move(-98, 104).Curve(-98, 146, -56, 150).Line(38, 150).Curve(90, 148, 104, 100).Curve(98, 66, 54, 62).Line(-60, 60).Curve(-96, 62, -98, 104).Close());
        p.Solid(body, paint, 11);
        // The stripe is drawn wider than the body, from -110 to 112, and Within trims it to the
        // outline.
        p.Within(body, static p => p.Fill(Shape.Draw(static o => o.Move(-110, 78).Curve(0, 70, 112, 92).Line(112, 78).Curve(0, 56, -110, 64).Close()), Color.White.WithAlpha(0.85f)));
        // Each socket is smaller or larger than its part on purpose of sight: the battery leaves
        // an edge of 3 around it, while the camera, with a radius of 30, covers its socket wholly.
        p.Fill(Craft.Box(-54, 110, 62, 50, 9), s_socket);
        p.Fill(Craft.Box(4, 151, 46, 12, 5), s_socket);
        p.Fill(Shape.Circle(new(88, 96), 15), s_socket);
        p.Fill(Craft.Box(0, Belly, 58, 14, 5), s_socket);
        foreach (var side in new[] { -1, 1 })
            Arm(p, new(56 * side, 130), new(160 * side, 122), 15);
    })
    {
        Going = Going.Hovers,
        Rotors = [new(-104, 180, 104), new(104, 180, 104), new(-160, 154, 130), new(160, 154, 130)],
        Load = new(0, Belly - 128),
        Tools =
        [
            new("gps", 4, 154, static _ => [Gps()]),
            new("battery", -54, 110, static _ => [Battery()]),
            new("tool", 0, Belly, static _ => [Wiper(), Spray(), Hose(), Hook()]) { IsAway = true },
            new("tip", Tip, -20, static _ => []) { On = "tool" },
            new("camera", 92, 92, static _ => [Camera()]),
        ],
        Work = static m => m.Turn("tool", (0, 0), (Half * 0.3f, 4), (Half * 0.7f, -4), (Half, 0), (Half * 1.3f, 4), (Half * 1.7f, -4), (Half * 2, 0)),
    };

    /// <summary>It carries a motor, on which a rotor turns.</summary>
    private static void Arm(Painter p, Vector2 from, Vector2 to, float width)
    {
        // The motor's top is 27 above the arm's end: 177 for the far arms, whose rotors are at
        // 180, and 149 for the near ones, with rotors at 154. Move an arm's end, and its entry in
        // Rotors must follow.
        p.Stroke(Shape.Draw(o => o.Move(from.X, from.Y).Line(to.X, to.Y)), s_arm, width);
        p.Solid(Craft.Box(to.X, to.Y + 10, width * 2, 34, 7), VehicleParts.Rubber, 5);
    }

    /// <summary>
    /// The fixing point is a tenth up the picture, since the dome only rises from it.
    /// </summary>
    private static Attachment Gps() => BodyParts.Part("gps", 70, 60, new(0.5f, 0.1f), static p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(-26, 0).Curve(-26, 34, 0, 34).Curve(26, 34, 26, 0).Close()), Color.Rgb(0xF4F6FA), 6);
        p.Fill(Shape.Circle(new(0, 15), 7), Colors.Blue);
    });

    private static Attachment Battery() => BodyParts.Part("battery", 70, 60, new(0.5f, 0.5f), static p =>
    {
        p.Solid(Craft.Box(0, 0, 56, 44, 8), Colors.Green, 7);
        p.Fill(Shape.Polygon(new(5, 18), new(-13, -3), new(-2, -3), new(-6, -18), new(13, 4), new(2, 4)), Colors.Yellow);
    });

    /// <summary>A ball that looks ahead.</summary>
    private static Attachment Camera() => BodyParts.Part("camera", 80, 80, new(0.5f, 0.5f), static p =>
    {
        p.Solid(Shape.Circle(30), Color.Rgb(0xF4F6FA), 6);
        p.Fill(Shape.Circle(new(5, 0), 20), s_socket);
        p.Fill(Shape.Circle(new(6, 0), 12), Color.Rgb(0x5AA9E6));
        p.Fill(Shape.Circle(new(0, 7), 6), Color.White);
    });

    /// <summary>It stands upright before the drone, and wipes as that goes on.</summary>
    private static Attachment Wiper() => BodyParts.Part("wiper", 560, 260, new(0.5f, 0.5f), static p =>
    {
        // The pole is drawn first and ends at 214, behind the blade, which begins at 208. As the
        // fixing point is in the middle, the picture must be twice as wide as the reach of 245.
        Pole(p, Tip - 12);
        p.Solid(Craft.Box(Tip - 6, 4, 24, 190, 10), Colors.Yellow, 7);
        p.Solid(Craft.Box(Tip + 12, 4, 14, 204, 6), VehicleParts.Rubber, 4);
    });

    private static Attachment Spray() => BodyParts.Part("spray", 560, 200, new(0.5f, 0.5f), static p =>
    {
        Pole(p, Tip - 40);
        p.Solid(Shape.Rounded(12, new(-38, -84), new(38, -84), new(38, -22), new(14, -4), new(-14, -4), new(-38, -22)), Colors.Blue.Lighter(0.2f), 8);
        foreach (var (x, y, size) in new[] { (-14f, -52f, 9f), (10, -60, 12), (8, -34, 6) })
            p.Fill(Shape.Circle(new(x, y), size), Color.White.WithAlpha(0.9f));
        // The nozzle is centred on the pole's height of -20 and covers its end at 186.
        p.Solid(Shape.Rounded(6, new(Tip - 56, -32), new(Tip - 10, -40), new(Tip - 10, 0), new(Tip - 56, -8)), Colors.Orange, 6);
    });

    private static Attachment Hose() => BodyParts.Part("hose", 560, 200, new(0.5f, 0.5f), static p =>
    {
        Pole(p, Tip - 40);
        p.Solid(Shape.Circle(new(0, -36), 44), Colors.Red, 8);
        foreach (var size in new[] { 32, 20 })
            p.Stroke(Shape.Circle(new(0, -36), size), Color.Rgb(0xFFE9C9), 7);
        p.Solid(Shape.Rounded(5, new(Tip - 90, -36), new(Tip - 6, -30), new(Tip - 6, -10), new(Tip - 90, -4)), Things.Gold, 6);
    });

    /// <summary>
    /// It hangs down, so its fixing point is near the upper edge, at 0.94 of the height.
    /// </summary>
    private static Attachment Hook() => BodyParts.Part("hook", 130, 290, new(0.5f, 0.94f), static p =>
    {
        p.Fill(Craft.Box(0, -22, 7, 44), VehicleParts.Rubber);
        // The scale comes first, so the shift stays a full 36. The other way round it would shrink
        // to about 22, and the hook would slide up the rope.
        p.At(Matrix3x2.CreateScale(0.62f) * Matrix3x2.CreateTranslation(0, -36), MachineParts.DrawHook);
    });

    /// <summary>Leads from the belly past the camera to the front.</summary>
    private static void Pole(Painter p, float length) => p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(0, -8).Curve(0, -20, 14, -20).Line(length, -20)), MachineParts.Iron, 13);
}
