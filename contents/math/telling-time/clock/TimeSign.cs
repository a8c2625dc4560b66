namespace Tovana.Contents.Math.Clocks;

/// <summary>A digital clock. It can ask for the hour or for the minutes, and shows which of them the child has found.</summary>
public sealed class TimeSign : Component
{
    private const float Width = 400, Height = 190, Digits = 118, Apart = 92;

    private static readonly Color s_light = Color.Rgb(0xFFE27A), s_right = Color.Rgb(0x8CF08A), s_asked = Color.Rgb(0x8E96C8);

    private TextRenderer _hour = null!, _minute = null!;

    /// <summary>Puts it into a scene, held by its middle.</summary>
    public static TimeSign Add(Node parent, Vector2 at, float height = Height, int order = 10)
    {
        var node = new Node("digital clock", parent) { LocalPosition = new(at, 0), LocalScale = new(new Vector2(height / Height), 1) };
        node.Picture(s_case, default, order: order);
        node.Words(":", new(0, 12), Digits, s_light, order + 1);
        return node.Add<TimeSign>(sign => (sign._hour, sign._minute) = (node.Words("", new(-Apart, 4), Digits, s_light, order + 1), node.Words("", new(Apart, 4), Digits, s_light, order + 1)));
    }

    /// <summary>Shows a time; in place of what isn't told stands a question mark.</summary>
    /// <param name="time">The minutes since midnight.</param>
    public TimeSign Show(int time, bool hasHour = true, bool hasMinute = true)
    {
        var (hour, minute) = TimeWords.HourAndMinute(time);
        // An hour of one digit stands next to the colon.
        Write(_hour, hasHour ? $"{hour}" : null, align: 1);
        Write(_minute, hasMinute ? $"{minute:00}" : null, align: 0.5f);
        return this;
    }

    /// <summary>Lets what is right by now shine in green.</summary>
    public void Light(bool hour, bool minute) => (_hour.Color, _minute.Color) = (hour ? s_right : Color.White, minute ? s_right : Color.White);

    private static void Write(TextRenderer half, string? text, float align)
    {
        (half.Text, half.Color) = (text ?? "?", Color.White);
        half.Style = new() { Font = Fonts.Letters, Size = Digits, Color = text is null ? s_asked : s_light, Align = new(align, 0.5f), Wraps = false };
        half.Area = new(half.Style.Measure("00").X, Height);
    }

    private static readonly Picture s_case = Picture.Draw("digital clock", Width + 40, Height + 40, static p =>
    {
        foreach (var x in new[] { -120, 120 })
            p.Fill(Craft.Box(x, (-Height / 2) + 6, 70, 30, 10), Colors.Ink);
        var body = Craft.Box(0, 6, Width, Height - 12, 46);
        p.Solid(body, Color.Rgb(0x5B8DEF), 12);
        p.Fill(Craft.Box(0, 10, Width - 44, Height - 58, 28), Color.Rgb(0x2A2B52));
        p.Glint(Rect.Around(new(-70, 74), new(170, 10)), 0.5f);
    });
}
