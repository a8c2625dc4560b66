namespace Tovana.Contents.Exp.E1661;

/// <summary>What an astronaut needs where nothing stays on a table.</summary>
internal static class StationThings
{
    /// <summary>How high the mask is on somebody.</summary>
    public const float MaskHeight = 94;

    private const float Drift = 44;

    /// <summary>So far from the middle of the screen things drift, on a narrow one, too.</summary>
    private static readonly Vector3 s_room = new(560, 270, 0);

    private static readonly Color s_metal = Color.Rgb(0xDFE6F4), s_dark = Color.Rgb(0x5B6796), s_water = Color.Rgb(0x45AEEF), s_cloth = Color.Rgb(0x3FA7A3), s_silver = Color.Rgb(0xD5DCEB), s_soup = Color.Rgb(0xF0674A);

    public static Picture Screen { get; } = Picture.Draw("screen of a space station", 980, 730, static p =>
    {
        p.Solid(Craft.Box(0, 0, 970, 720, 60), s_dark, 16);
        p.Fill(Craft.Box(0, 8, 906, 660, 40), Color.Rgb(0x27305E));
    });

    /// <summary>What is on it: drinking, eating, sleeping, and the view from the window.</summary>
    public static IReadOnlyList<Picture> Life => field ??=
    [
        Moment(Color.Rgb(0x6CC4F0)).Thing(Drop, -130, 44, up: 170).Thing(Drop, 140, 56, up: 120).Thing(Drop, 110, 34, up: 210).Friend(Guests.Get("spacewoman"), 0, Mood.Glad, "eat", size: 0.82f, dress: static lina => lina.Hold(HoseEnd, 60)).ToPicture(),
        Moment(Color.Rgb(0xF7A27C)).Thing("tomato", -130, 64, up: 150).Thing("spoon", 140, 80, up: 140).Friend(Guests.Get("spacewoman"), 0, Mood.Glad, "eat", size: 0.82f, dress: static lina => lina.Hold(Bag(3), 130)).ToPicture(),
        Moment(Color.Rgb(0x8E86D8)).Thing(BagBack, 0, 290).Friend(Guests.Get("spacewoman"), 0, doing: "sleep", up: 24, size: 0.86f, dress: static lina => lina.Put(Fit.Eyes, Mask, MaskHeight)).Thing(BagFront, 0, 146).Thing("zzz", 130, 70, up: 200).ToPicture(),
        Moment(Color.Rgb(0x7D9BE0)).Thing(Window, 70, 250, up: 24).Friend(Guests.Get("spacewoman"), -110, doing: "back", size: 0.8f).ToPicture(),
    ];

    public static Picture Tank { get; } = Picture.Draw("water tank", 460, 620, static p =>
    {
        p.Solid(Craft.Box(-196, 60, 90, 104, 18), s_dark, 10);
        p.Fill(Shape.Circle(new(-206, 62), 34), s_dark.Darker(0.35f));
        p.Solid(Craft.Box(18, 0, 390, 610, 90), s_metal, 18);
        var glass = Craft.Box(18, 110, 270, 300, 60);
        // Without weight the air doesn't rise: it stays in round bubbles.
        p.Fill(glass, s_water);
        p.Within(glass, static p =>
        {
            foreach (var (x, y, size) in new[] { (-60f, 60f, 30f), (10, 150, 18), (70, 50, 40), (104, 190, 14), (-50, 200, 24), (0, -10, 14) })
                p.Fill(Shape.Circle(new(x, y), size), Color.White.WithAlpha(0.5f));
        });
        p.Stroke(glass, s_dark, 12);
    });

    public static Picture HoseEnd { get; } = Picture.Draw("end of a hose", 190, 130, static p =>
    {
        p.Solid(Craft.Box(-26, 0, 120, 84, 20), Colors.Orange, 10);
        p.Solid(Craft.Box(56, 0, 60, 56, 10), s_dark, 8);
        foreach (var x in new[] { -56, -26, 4 })
            p.Fill(Craft.Box(x, 6, 10, 54, 5), Colors.Orange.Lighter(0.45f));
    });

    /// <summary>Water takes the shape of a ball up there.</summary>
    private static Picture Drop { get; } = Picture.Draw("ball of water", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(46), s_water);
        p.Fill(Shape.Circle(new(-4, 5), 36), s_water.Lighter(0.25f));
        p.Fill(Shape.Ellipse(Rect.Around(new(-14, 18), new(24, 15))), Color.White.WithAlpha(0.9f));
    });

    public static ParticleSettings Drops { get; } = Particles.Bubbles with { Looks = [Drop], Colors = [Color.White], Loops = false, Duration = 1.4f, Rate = 9, Area = new(60, 60), Size = (20, 58), Spread = 300, Speed = (40, 110) };

    /// <summary>For sleeping upright, with a pillow.</summary>
    public static Picture BagBack { get; } = Picture.Draw("sleeping bag on a wall", 370, 520, static p =>
    {
        foreach (var (x, y) in new[] { (-150f, 236f), (150, 236) })
            p.Stroke(Shape.Draw(o => o.Move(x, y).Line(x * 0.72f, 190)), Colors.Orange, 14);
        p.Solid(Craft.Box(0, -10, 340, 480, 130), s_cloth.Darker(0.18f), 12);
        p.Fill(Craft.Box(0, -14, 296, 436, 112), s_cloth.Darker(0.4f));
        p.Fill(Craft.Box(0, 110, 240, 150, 62), Color.Rgb(0xF7F3FF));
    });

    /// <summary>Lies over whoever is in it.</summary>
    public static Picture BagFront { get; } = Picture.Draw("front of a sleeping bag", 370, 260, static p =>
    {
        var front = Shape.Draw(static o => o.Move(-170, 112).Curve(0, 84, 170, 112).Line(170, 0).Curve(170, -124, 40, -124).Line(-40, -124).Curve(-170, -124, -170, 0).Close());
        p.Solid(front, s_cloth, 12);
        p.Within(front, static p =>
        {
            foreach (var y in new[] { 40, -30, -96 })
                p.Stroke(Shape.Draw(o => o.Move(-180, y + 14).Curve(0, y - 14, 180, y + 14)), s_cloth.Darker(0.14f), 8);
            p.Stroke(Shape.Draw(static o => o.Move(-180, 110).Curve(0, 82, 180, 110)), s_cloth.Lighter(0.4f), 20);
        });
    });

    public static Picture Buckle { get; } = Picture.Draw("buckle", 130, 130, static p =>
    {
        p.Solid(Craft.Box(0, 0, 116, 96, 24), Color.Rgb(0xF7C948), 10);
        p.Fill(Craft.Box(-8, 4, 62, 42, 12), Color.Rgb(0xB98420));
        p.Fill(Craft.Box(18, 4, 44, 12, 6), Color.White);
    });

    public static Picture Mask { get; } = Picture.Draw("sleeping mask", 250, 96, static p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(0, 34).Curve(40, 48, 116, 44, 118, 10).Curve(118, -40, 40, -52, 0, -14).Curve(-40, -52, -118, -40, -118, 10).Curve(-116, 44, -40, 48, 0, 34).Close()), Color.Rgb(0x6B5BC8), 8);
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 86, 6).Curve(side * 58, -18, side * 30, 6)), Color.White, 7);
            foreach (var (from, to) in new[] { (78f, 90f), (58, 58), (38, 26) })
                p.Stroke(Shape.Draw(o => o.Move(side * from, from == 58 ? -8 : -2).Line(side * to, from == 58 ? -24 : -16)), Color.White, 6);
        }
    });

    private static Picture Window { get; } = Picture.Draw("earth in a window", 260, 260, static p =>
    {
        p.Fill(Shape.Circle(128), s_metal);
        p.Fill(Shape.Circle(108), Color.Rgb(0x2A2460));
        foreach (var (x, y) in new[] { (-60f, 50f), (-20, 84), (50, 70), (-80, -10), (84, 10) })
            p.Fill(Shape.Circle(new(x, y), 4), Color.White);
        p.Within(Shape.Circle(108), static p => p.Draw(Pictures.Get("earth"), Rect.Around(new(8, -16), new(150))));
    });

    /// <summary>Soup to shake: at first grains of powder float in water, in the end all is red.</summary>
    /// <param name="step">How well it is mixed, up to three.</param>
    public static Picture Bag(int step) => Picture.Draw($"bag of soup {step}", 320, 440, p =>
    {
        p.Solid(Craft.Box(0, 186, 46, 60, 10), Colors.Red, 8);
        p.Solid(Shape.Rounded(24, new(-146, 156), new(146, 156), new(132, 0), new(150, -206), new(-150, -206), new(-132, 0)), s_silver, 12);
        p.Fill(Craft.Box(0, 138, 270, 12, 6), s_silver.Darker(0.12f));
        var glass = Craft.Box(0, -36, 214, 250, 50);
        var (water, soup) = (Color.Lerp(Color.Rgb(0xBFE6FA), s_soup, step / 3f), Color.Lerp(Color.Rgb(0xC9472F), s_soup, step / 3f));
        p.Fill(glass, water);
        p.Within(glass, p =>
        {
            // Scattered evenly, and yet in no rows.
            for (var i = 1; i <= 170; i++)
                p.Fill(Shape.Circle(new((i * 0.7549f % 1 * 200) - 100, (i * 0.5698f % 1 * 236) - 154), (4 + (i % 3)) * (1 - (step * 0.2f))), i % 6 == 5 ? water.Lighter(0.3f) : soup);
        });
        p.Stroke(glass, Color.White, 10);
    });

    /// <summary>A thing that drifts about.</summary>
    public static Node Float(Node parent, Picture thing, Vector2 at, float height, int order)
    {
        var node = parent.Picture(thing, at, height, order).Node;
        node.Add<PabboFirefly>().fLength = Drift;
        return node;
    }

    /// <summary>Nothing falls here: as it drifts it leans, and where the child lets go of it beside its place it drifts on.</summary>
    /// <param name="lean">In degrees. In the child's hand and in its place it is upright.</param>
    public static void DriftsOn(this LoosePiece piece, float lean)
    {
        var leans = piece.Node.Add<PabboSwing>(swing => (swing.fAngle, swing.fLerp, swing.fSpeed) = (lean, MathF.PI / 2, 0));
        piece.Dropped += drop => leans.Enabled = !drop.IsRight;
        piece.Slipped += _ =>
        {
            var middle = piece.Node.ExGetSeenMiddle();
            piece.KeepHome(piece.Node.LocalPosition + Vector3.Clamp(middle, -s_room, s_room) - middle);
        };
    }

    private static StoryPicture Moment(Color color) => new(color, 400, 300);
}
