using System.Collections.Concurrent;

namespace Tovana.Contents.Math.Clocks;

/// <summary>Draws the parts of a clock. Each is as large as it is on the clock.</summary>
internal static class ClockPictures
{
    /// <summary>From the middle of the clock to its numbers, to its rim, to the middle of its frame, and as far as anything of it reaches.</summary>
    public const float Numbers = 260, Dial = 320, Ring = 341, Reach = 450;

    private const float Badge = 46, HourTip = 40, MinuteTip = 33, Cap = 27;

    private static readonly ConcurrentDictionary<(ClockPart, ClockAnimal?), Picture> s_parts = [];

    public static Picture Of(ClockPart part, ClockAnimal? animal) => s_parts.GetOrAdd((part, animal), static key =>
    {
        var style = ClockStyle.Of(key.Item2);
        var size = SizeOf(key.Item1);
        return Picture.Draw($"{style.Name} {key.Item1}", size.X, size.Y, p => Draw(p, key.Item1, style));
    });

    /// <summary>A part by itself, to be carried: the face has an edge, and of the strap one sees only a piece.</summary>
    public static Picture IconOf(ClockPart part, ClockAnimal animal) => Of(part, animal) is var whole && part is ClockPart.Strap or ClockPart.Face
        ? Picture.Draw($"{whole} to carry", 2 * Reach, 2 * Reach, p =>
        {
            if (part == ClockPart.Strap)
                p.At(Matrix3x2.CreateScale(2.4f), p => p.Within(Craft.Box(0, 0, 300, 320, 30), whole.Draw));
            else
                p.At(Matrix3x2.CreateScale(1.25f), p =>
                {
                    whole.Draw(p);
                    p.Stroke(Shape.Circle(Dial), ClockStyle.Of(animal).DarkColor.WithAlpha(0.6f), 14);
                });
        })
        : whole;

    /// <summary>The nose.</summary>
    public static Picture CapOf(ClockAnimal? animal) => ClockStyle.Of(animal) is var style ? Picture.Draw($"{style.Name} cap", 70, 70, p =>
    {
        p.Solid(Shape.Circle(Cap), style.DarkColor, 7);
        p.Fill(Shape.Ellipse(new(-14, 4, 20, 12)), Color.White.WithAlpha(0.55f));
    }) : null!;

    /// <summary>Where the middle of a part lies, seen from the middle of the clock, when all hands point up.</summary>
    public static Vector2 PlaceOf(ClockPart part) => part switch
    {
        >= ClockPart.One => Toward((part - ClockPart.One + 1) * 60) * Numbers,
        ClockPart.HourHand => new(0, ClockHand.HourReach / 2),
        ClockPart.MinuteHand => new(0, ClockHand.MinuteReach / 2),
        _ => Vector2.Zero,
    };

    /// <summary>The way in which the hour hand points at a time.</summary>
    public static Vector2 Toward(float minutes)
    {
        var (sin, cos) = MathF.SinCos(minutes * MathF.Tau / 720);
        return new(sin, cos);
    }

    private static Vector2 SizeOf(ClockPart part) => part switch
    {
        >= ClockPart.One => new(104),
        ClockPart.HourHand => new(90, ClockHand.HourReach + 90),
        ClockPart.MinuteHand => new(90, ClockHand.MinuteReach + 90),
        ClockPart.Strap => new(340, 1240),
        ClockPart.Face => new((Dial * 2) + 4),
        _ => new(Reach * 2),
    };

    private static void Draw(Painter p, ClockPart part, ClockStyle style)
    {
        switch (part)
        {
            case ClockPart.Frame:
                Frame(p, style);
                break;
            case ClockPart.Strap:
                Strap(p, style);
                break;
            case ClockPart.Face:
                Face(p, style);
                break;
            case ClockPart.HourHand:
                Hand(p, style.Tip, style.DarkColor, ClockHand.HourReach, 30, HourTip);
                break;
            case ClockPart.MinuteHand:
                Hand(p, style.Tip, style.BrightColor, ClockHand.MinuteReach, 18, MinuteTip);
                break;
            default:
                Number(p, style, part - ClockPart.One + 1);
                break;
        }
    }

    private static void Frame(Painter p, ClockStyle s)
    {
        var dial = Shape.Circle(Dial - 10);
        var ring = Shape.Circle(368).Cut(dial);
        p.Within(Craft.Box(0, 0, Reach * 2, Reach * 2).Cut(dial), p => s.Ears(p, s));
        p.Fill(Shape.Circle(new(0, -6), 368).Cut(dial), s.FurColor.Darker(0.2f));
        p.Fill(ring, s.FurColor);
        p.Stroke(Shape.Circle(Dial - 8), s.DarkColor.WithAlpha(0.35f), 6);
        p.Stroke(Shape.Draw(static o => o.Arc(Rect.Around(Vector2.Zero, new(692)), 110, 50)), Color.White.WithAlpha(0.4f), 12);
    }

    /// <summary>Its middle lies behind the clock, and its ends mostly beyond the screen.</summary>
    private static void Strap(Painter p, ClockStyle s)
    {
        var band = Craft.Box(0, 0, 290, 1200, 70);
        p.Lift(band);
        p.Fill(band, s.BrightColor);
        foreach (var side in new[] { -1, 1 })
        {
            p.Within(band, p => p.Fill(Craft.Box(128 * side, 0, 34, 1240), s.BrightColor.Darker(0.12f)));
            for (var y = -520; y <= 520; y += 20)
                p.Fill(Craft.Box(122 * side, y, 5, 11, 2), Color.White.WithAlpha(0.7f));
        }
        if (s.IsMissing)
            return;
        for (var y = -522; y <= 522; y += 58)
            p.At(Matrix3x2.CreateScale(22) * Matrix3x2.CreateTranslation(y % 116 == 0 ? -44 : 44, y), p => p.Fill(s.Tip, Color.White.WithAlpha(0.75f)));
    }

    private static void Face(Painter p, ClockStyle s)
    {
        p.Fill(Shape.Circle(Dial), s.PaleColor);
        for (var minute = 0; minute < 60; minute++)
            if (minute % 5 != 0)
                p.Fill(Shape.Circle(Toward(minute * 12) * 298, 3.2f), s.DarkColor.WithAlpha(0.5f));
        s.Features(p, s);
    }

    private static void Number(Painter p, ClockStyle s, int number)
    {
        var badge = s.Badge.Transform(Matrix3x2.CreateScale(Badge));
        if (s.IsMissing)
            p.Stroke(badge, s.DarkColor, 4);
        else
            p.Solid(badge, s.FurColor, 7);
        p.Text($"{number}", Rect.Around(new(0, 3), new(92)), new()
        {
            Font = Fonts.Letters,
            Size = 60,
            Color = s.IsMissing || s.IsLight ? s.DarkColor : Color.White,
            LineHeight = 1.1f,
        });
    }

    private static void Hand(Painter p, Shape end, Color color, float reach, float width, float size)
    {
        var stem = Craft.Box(0, 0, width, reach, width / 2);
        var tip = end.Transform(Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(0, reach / 2));
        var hand = stem.Add(tip);
        p.Stroke(hand, Color.White, 12);
        p.Fill(hand, color);
        p.Stroke(hand, color, 3);
        p.Fill(Shape.Circle(new(-8, (reach / 2) + 8), 6), Color.White.WithAlpha(0.6f));
    }
}
