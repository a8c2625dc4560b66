namespace Tovana.Contents.Coding.C0962;

/// <summary>The six cars, each with its own parts.</summary>
internal static class C0962Cars
{
    private static readonly Color s_dark = Color.Rgb(0x4A4452), s_light = Color.Rgb(0xFFF1A8), s_red = Color.Rgb(0xC93A3A), s_steel = Color.Rgb(0xDDE3EC);

    private static readonly Dictionary<ECarType, C0962CarShape> s_cars = new()
    {
        [ECarType.Sedan] = Car(
            Cut(26, (-300, 44), (300, 44), (304, 142), (190, 160), (96, 272), (-138, 272), (-222, 162), (-304, 148)),
            (-206, 206), front: (268, 86), back: (-268, 86),
            Cut(14, (-14, 60), (118, 60), (134, 150), (-14, 150)), Cut(14, (-130, 60), (-26, 60), (-26, 150), (-146, 150)),
            [Cut(14, (-10, 170), (152, 170), (86, 252), (-10, 252)), Cut(14, (-184, 170), (-28, 170), (-28, 252), (-126, 252))],
            seat: new(46, 166), driver: 0.56f, new(232, 124)),
        [ECarType.Delorean] = Car(
            Cut(18, (-310, 44), (316, 44), (322, 104), (180, 146), (66, 234), (-112, 234), (-250, 168), (-314, 156)),
            (-206, 206), front: (282, 78), back: (-276, 92),
            Cut(8, (-10, 58), (118, 58), (146, 138), (-24, 138)), Cut(8, (-130, 58), (-22, 58), (-38, 138), (-146, 138)),
            [Cut(8, (-18, 154), (146, 150), (58, 218), (-18, 218)), Cut(8, (-196, 154), (-36, 154), (-36, 218), (-104, 218))],
            seat: new(36, 150), driver: 0.47f, new(204, 112)),
        [ECarType.Suv] = Car(
            Cut(26, (-292, 66), (300, 66), (304, 184), (200, 200), (140, 322), (-274, 322), (-296, 196)),
            (-196, 200), front: (270, 112), back: (-268, 112),
            Cut(14, (-10, 80), (112, 80), (132, 190), (-10, 190)), Cut(14, (-120, 80), (-22, 80), (-22, 190), (-136, 190)),
            [Cut(14, (-6, 210), (164, 210), (122, 300), (-6, 300)), Cut(14, (-136, 210), (-26, 210), (-26, 300), (-136, 300)), Cut(14, (-262, 210), (-156, 210), (-156, 300), (-252, 300))],
            seat: new(54, 206), driver: 0.6f, new(226, 160), static p =>
            {
                p.Fill(Craft.Box(-70, 338, 300, 14, 7), s_dark);
                foreach (var x in new[] { -190, -70, 50 })
                    p.Fill(Craft.Box(x, 330, 16, 20, 4), s_dark);
            }),
        [ECarType.Truck] = Car(
            Cut(20, (-308, 62), (300, 62), (304, 176), (258, 200), (222, 318), (66, 318), (66, 352), (-312, 352), (-312, 62)),
            (-200, 196), front: (272, 106), back: (-276, 92),
            Cut(14, (76, 92), (150, 92), (178, 190), (76, 190)), Cut(16, (-278, 140), (36, 140), (36, 322), (-278, 322)),
            [Cut(14, (84, 212), (238, 212), (206, 298), (84, 298))],
            seat: new(146, 208), driver: 0.58f, new(226, 160)),
        [ECarType.Bus] = Car(
            Cut(44, (-324, 54), (322, 54), (328, 336), (-324, 336)),
            (-196, 176), front: (290, 96), back: (-290, 96),
            Cut(14, (20, 74), (104, 74), (104, 196), (20, 196)), Cut(14, (-122, 74), (-24, 74), (-24, 196), (-122, 196)),
            [Cut(16, (158, 214), (300, 214), (300, 306), (158, 306)), Cut(16, (24, 214), (134, 214), (134, 306), (24, 306)), Cut(16, (-130, 214), (-4, 214), (-4, 306), (-130, 306)), Cut(16, (-290, 214), (-156, 214), (-156, 306), (-290, 306))],
            seat: new(228, 210), driver: 0.6f, new(236, 176)),
        [ECarType.Motorcycle] = Motorcycle(),
    };

    public static C0962CarShape Get(ECarType car) => s_cars[car];

    private static C0962CarShape Car(Shape hull, (float, float) axles, (float X, float Y) front, (float X, float Y) back, Shape frontDoor, Shape backDoor, Shape[] windows, Vector2 seat, float driver, Vector2 bodySpot, Action<Painter>? roof = null) => new(
        new()
        {
            [EPartsType.Body] = windows.Aggregate(hull, static (body, window) => body.Cut(window)),
            [EPartsType.FrontBumper] = Bumper(front),
            [EPartsType.BackBumper] = Bumper(back),
            [EPartsType.FrontDoor] = frontDoor,
            [EPartsType.BackDoor] = backDoor,
        },
        windows, axles, seat, driver)
    {
        BodySpot = bodySpot,
        Details = p =>
        {
            foreach (var window in windows)
            {
                p.Fill(window, Color.Rgb(0xC4E9FA, 0.3f));
                p.Stroke(window, s_dark, 7);
                p.Within(window, p => p.At(Craft.Turned(window.Bounds.Center.X - (window.Bounds.Width * 0.2f), window.Bounds.Center.Y, -24), static p => p.Fill(Craft.Box(0, 0, 16, 240), Color.White.WithAlpha(0.4f))));
            }
            foreach (var door in new[] { frontDoor, backDoor })
            {
                p.Stroke(door, s_dark.WithAlpha(0.35f), 4);
                p.Fill(Craft.Box(door.Bounds.Left + 34, door.Bounds.Top - 20, 30, 10, 5), s_steel);
            }
            p.Fill(Shape.Ellipse(Rect.Around(new(front.X + 26, front.Y + 46), new(30, 42))), s_light);
            p.Fill(Craft.Box(back.X - 28, back.Y + 46, 16, 36, 7), s_red);
            roof?.Invoke(p);
        },
    };

    /// <summary>On two wheels, with mudguards, a screen before the handlebars, and a bag.</summary>
    private static C0962CarShape Motorcycle()
    {
        const float Axle = 190;
        var screen = Cut(18, (92, 150), (168, 150), (142, 296), (104, 284));
        var bag = Cut(24, (-296, 170), (-160, 170), (-160, 268), (-296, 268));
        return new(
            new()
            {
                [EPartsType.Body] = Shape.Soft(new(-178, 150), new(-150, 184), new(-60, 176), new(-10, 232), new(96, 226), new(120, 160), new(70, 74), new(-70, 66)),
                [EPartsType.FrontBumper] = Guard(Axle),
                [EPartsType.BackBumper] = Guard(-Axle),
                [EPartsType.FrontDoor] = screen,
                [EPartsType.BackDoor] = bag,
            },
            [], (-Axle, Axle), new(-66, 292), 0.92f)
        {
            BodySpot = new(10, 130),
            Details = static p =>
            {
                p.Stroke(Shape.Draw(static o => o.Move(Axle, 56).Line(128, 214)), s_steel, 16);
                p.Stroke(Shape.Draw(static o => o.Move(118, 250).Line(72, 262)), s_dark, 16);
                p.Fill(Craft.Box(-96, 188, 150, 26, 13), s_dark);
                p.Fill(Shape.Circle(new(176, 214), 24), s_light);
                p.Fill(Craft.Box(-110, 78, 210, 22, 11), s_steel);
                p.Fill(Craft.Box(-228, 218, 60, 12, 6), s_steel);
            },
        };

        static Shape Guard(float x) => Shape.Pie(new(x, 56), 104, 8, 164).Cut(Shape.Circle(new(x, 56), 64));
    }

    private static Shape Bumper((float X, float Y) at) => Craft.Box(at.X, at.Y, 88, 62, 24);

    private static Shape Cut(float rounding, params (float X, float Y)[] corners) => Shape.Rounded(rounding, [.. corners.Select(static corner => new Vector2(corner.X, corner.Y))]);
}
