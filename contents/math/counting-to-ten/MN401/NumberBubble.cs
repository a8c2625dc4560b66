namespace Tovana.Contents.Math.MN401;

/// <summary>What the friends say together: how many they are, as a number and as dots.</summary>
internal static class NumberBubble
{
    public static Picture Make(int number) => Picture.Draw($"bubble {number}", 340, 340, p =>
    {
        var bubble = Things.SpeechBubble(280, 220);
        p.Draw(bubble, Rect.Around(new(0, -10), bubble.Size));
        p.Text(number.ToString(System.Globalization.CultureInfo.InvariantCulture), new(-140, -42, 280, 140), new TextStyle { Size = 130, Color = Color.Rgb(0xF2693F), Align = new(0.5f) });
        for (var i = 0; i < number; i++)
            p.Fill(Shape.Circle(new((i - ((number - 1) / 2f)) * 44, -72), 14), Color.Rgb(0x4BA3E3));
    });
}
