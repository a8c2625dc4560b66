namespace Tovana.Contents.Exp;

/// <summary>Four turtles who make music, on two legs, each with a shell. Each has a voice of its own. On stage and on journeys they wear the band's cape.</summary>
internal static class BandTurtles
{
    private const string AtHome = "at home", Tail = "tail", Scarf = "scarf", Body = "body", FromBehind = "back";

    private static readonly Vector2 s_back = new(420, 330);
    private static readonly Color s_cape = Color.Rgb(0xE8503A), s_rim = Color.Rgb(0xFFD25A);

    public static SkeletonData Pink { get; } = Make("pink turtle girl", Color.Rgb(0xFF9EBB), Color.Rgb(0xD9557F), Manner.Lively);

    public static SkeletonData Yellow { get; } = Make("yellow turtle boy", Color.Rgb(0xFFD45E), Color.Rgb(0xC98A2B), Manner.Cosy);

    public static SkeletonData Purple { get; } = Make("purple turtle woman", Color.Rgb(0xBFA0F0), Color.Rgb(0x7B5BC4), Manner.Proud);

    public static SkeletonData Blue { get; } = Make("blue turtle man", Color.Rgb(0x6F9CEE), Color.Rgb(0x3A62B5), Manner.Cosy);

    /// <summary>The cape alone, to be put on.</summary>
    public static Picture Cape { get; } = Picture.Draw("cape of the band", 400, 230, static p => p.At(0, -42, DrawCape));

    /// <summary>As they are before somebody gives them a cape.</summary>
    public static void TakeCape(this ISkeletonView turtle) => turtle.Skeleton.SetSkin(AtHome);

    /// <summary>Puts the cape on.</summary>
    public static void GiveCape(this ISkeletonView turtle) => turtle.Skeleton.SetSkin(turtle.Skeleton.Data.DefaultSkin);

    private static SkeletonData Make(string name, Color skin, Color shell, Manner manner)
    {
        var turtle = Cast.Of(new Look(name, skin)
        {
            Ears = Ears.None,
            Tail = Stock.Tail.Puff,
            Belly = Color.Rgb(0xFFF0C4),
            Nose = skin.Darker(0.35f),
            Scarf = s_cape,
            Build = new(Width: 1.05f, Legs: 0.85f),
            Manner = manner,
        });
        // Where others have their tail, they have what lies on their back, and it goes with the body.
        var (slot, body) = (turtle.FindSlot(Tail), turtle.FindBone("torso"));
        turtle.Slots[slot] = turtle.Slots[slot] with { Bone = body };
        Dress(turtle.DefaultSkin, hasCape: true);
        var atHome = new Skin(AtHome).Set(Scarf, new Attachment(Scarf, null));
        Dress(atHome, hasCape: false);
        turtle.Skins.Add(atHome);
        return turtle;

        void Dress(Skin look, bool hasCape) => look
            .Set(Tail, new Attachment(Tail, new Sprite(Back($"shell of {name} {hasCape}", hasCape ? DrawCape : null, p => DrawShell(p, shell)))))
            .Set(Body, new Attachment(FromBehind, new Sprite(Back($"back of {name} {hasCape}", p => DrawShell(p, shell), hasCape ? DrawCape : null))));
    }

    /// <summary>What lies on a back, from the back to the front. Its middle is at the hip.</summary>
    private static Picture Back(string name, params Action<Painter>?[] layers) => Picture.Draw(name, s_back.X, s_back.Y, p =>
    {
        foreach (var layer in layers)
            layer?.Invoke(p);
    });

    private static void DrawCape(Painter p)
    {
        var cloth = Shape.Draw(static o => o.Move(-58, 112).Curve(-140, 60, -180, -44).Curve(-136, -30, -92, -44).Curve(-46, -30, 0, -46).Curve(46, -30, 92, -44).Curve(136, -30, 180, -44).Curve(140, 60, 58, 112).Close());
        p.Solid(cloth, s_cape, 8);
        p.Within(cloth, static p => p.Stroke(Shape.Draw(static o => o.Move(-190, -30).Curve(-136, -16, -92, -30).Curve(-46, -16, 0, -32).Curve(46, -16, 92, -30).Curve(136, -16, 190, -30)), s_rim, 9));
    }

    private static void DrawShell(Painter p, Color shell)
    {
        var back = Shape.Ellipse(Rect.Around(new(0, 42), new(262, 190)));
        p.Fill(back, shell.Darker(0.22f));
        p.Within(back, p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 44), new(236, 166))), shell);
            // A plate in the middle, and others around it.
            var plate = Shape.Rounded(10, [.. Enumerable.Range(0, 6).Select(static i => new Vector2(56 * MathF.Cos(i * MathF.PI / 3), 42 + (44 * MathF.Sin(i * MathF.PI / 3))))]);
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
                p.Stroke(Shape.Draw(o => o.Move(56 * cos, 42 + (44 * sin)).Line(150 * cos, 42 + (110 * sin))), shell.Darker(0.22f), 7);
            }
            p.Fill(plate, shell.Lighter(0.18f));
            p.Stroke(plate, shell.Darker(0.22f), 7);
        });
    }
}
