namespace Tovana.Contents.Exp;

/// <summary>Four turtles who make music, on two legs, each with a shell and a cape. Each has a voice of its own.</summary>
internal static class BandTurtles
{
    private static readonly Vector2 s_back = new(420, 330);

    public static SkeletonData Pink { get; } = Make("pink turtle girl", Color.Rgb(0xFF9EBB), Color.Rgb(0xD9557F), Color.Rgb(0x2FA7A0), Manner.Lively);

    public static SkeletonData Yellow { get; } = Make("yellow turtle boy", Color.Rgb(0xFFD45E), Color.Rgb(0xC98A2B), Color.Rgb(0xE8503A), Manner.Cosy);

    public static SkeletonData Purple { get; } = Make("purple turtle woman", Color.Rgb(0xBFA0F0), Color.Rgb(0x7B5BC4), Color.Rgb(0xFF9A3D), Manner.Proud);

    public static SkeletonData Blue { get; } = Make("blue turtle man", Color.Rgb(0x86C4F4), Color.Rgb(0x3F7FC0), Color.Rgb(0xFFC93C), Manner.Cosy);

    private static SkeletonData Make(string name, Color skin, Color shell, Color cape, Manner manner)
    {
        var turtle = Cast.Of(new Look(name, skin)
        {
            Ears = Ears.None,
            Tail = Tail.Puff,
            Belly = Color.Rgb(0xFFF0C4),
            Nose = skin.Darker(0.35f),
            Scarf = cape,
            Build = new(Width: 1.05f, Legs: 0.85f),
            Manner = manner,
        });
        // Where others have their tail, they have what lies on their back, and it goes with the body.
        var (slot, body) = (turtle.FindSlot("tail"), turtle.FindBone("torso"));
        turtle.Slots[slot] = turtle.Slots[slot] with { Bone = body };
        turtle.DefaultSkin.Set("tail", new Attachment("tail", new Sprite(Back(name, shell, cape))));
        return turtle;
    }

    /// <summary>A cape, and the shell before it. Its middle is at the hip.</summary>
    private static Picture Back(string name, Color shell, Color cape) => Picture.Draw($"back of {name}", s_back.X, s_back.Y, p =>
    {
        var cloth = Shape.Draw(static o => o.Move(-58, 112).Curve(-140, 60, -180, -44).Curve(-136, -30, -92, -44).Curve(-46, -30, 0, -46).Curve(46, -30, 92, -44).Curve(136, -30, 180, -44).Curve(140, 60, 58, 112).Close());
        p.Solid(cloth, cape, 8);
        var back = Shape.Ellipse(Rect.Around(new(0, 42), new(262, 190)));
        p.Fill(back, shell.Darker(0.22f));
        p.Within(back, p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 44), new(236, 166))), shell);
            foreach (var side in new[] { -1, 1 })
                foreach (var y in new[] { 4, 42, 80 })
                    p.Stroke(Shape.Draw(o => o.Move(side * 70, y).Line(side * 134, y + ((y - 42) * 0.4f))), shell.Darker(0.22f), 7);
        });
    });
}
