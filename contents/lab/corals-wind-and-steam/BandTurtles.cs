namespace Tovana.Contents.Exp;

/// <summary>Four turtles who make music, on two legs, each with a shell. Each has a voice of its own. On stage and on journeys they wear the band's cape.</summary>
internal static class BandTurtles
{
    private const string AtHome = "at home", Shell = "shell", Scarf = "scarf", Body = "body", FromBehind = "back";

    private static readonly Color s_cape = Color.Rgb(0xE8503A), s_rim = Color.Rgb(0xFFD25A);

    /// <summary>The cape alone, to be put on.</summary>
    public static Picture Cape { get; } = Picture.Draw("cape of the band", 400, 230, static p => p.At(0, -42, DrawCape));

    public static SkeletonData Pink { get; } = Make("pink turtle girl", Color.Rgb(0xFF9EBB), Color.Rgb(0xD9557F), Manner.Lively);

    public static SkeletonData Yellow { get; } = Make("yellow turtle boy", Color.Rgb(0xFFD45E), Color.Rgb(0xC98A2B), Manner.Cosy);

    public static SkeletonData Purple { get; } = Make("purple turtle woman", Color.Rgb(0xBFA0F0), Color.Rgb(0x7B5BC4), Manner.Proud);

    public static SkeletonData Blue { get; } = Make("blue turtle man", Color.Rgb(0x6F9CEE), Color.Rgb(0x3A62B5), Manner.Cosy);

    /// <summary>As they are before somebody gives them a cape.</summary>
    public static void TakeCape(this ISkeletonView turtle) => turtle.Skeleton.SetSkin(AtHome);

    /// <summary>Puts the cape on.</summary>
    public static void GiveCape(this ISkeletonView turtle) => turtle.Skeleton.SetSkin(turtle.Skeleton.Data.DefaultSkin);

    private static SkeletonData Make(string name, Color skin, Color shell, Manner manner)
    {
        var turtle = Cast.Of(new Look(name, skin) { Shell = shell, Belly = Color.Rgb(0xFFF0C4), Scarf = s_cape, Build = new(Width: 1.05f, Legs: 0.85f), Manner = manner });
        // Seen from the front the cape is behind the shell, and from behind it lies on it.
        var (look, cape) = (turtle.DefaultSkin, new Attachment(Shell, new Sprite(Cape)) { Place = new(0, 42) });
        var (onBack, back) = (look.Find(Shell, Shell)!, look.Find(Body, FromBehind)!);
        turtle.Skins.Add(new Skin(AtHome).Set(Scarf, new Attachment(Scarf, null)).Set(Shell, onBack).Set(Body, back));
        look.Set(Shell, cape with { Over = onBack }).Set(Body, back with { Over = onBack with { Over = cape } });
        return turtle;
    }

    private static void DrawCape(Painter p)
    {
        var cloth = Shape.Draw(static o => o.Move(-58, 112).Curve(-140, 60, -180, -44).Curve(-136, -30, -92, -44).Curve(-46, -30, 0, -46).Curve(46, -30, 92, -44).Curve(136, -30, 180, -44).Curve(140, 60, 58, 112).Close());
        p.Solid(cloth, s_cape, 8);
        p.Within(cloth, static p => p.Stroke(Shape.Draw(static o => o.Move(-190, -30).Curve(-136, -16, -92, -30).Curve(-46, -16, 0, -32).Curve(46, -16, 92, -30).Curve(136, -16, 190, -30)), s_rim, 9));
    }
}
