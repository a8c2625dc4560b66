using System.Globalization;

namespace Tovana.Engine;

/// <summary>A colour with its parts from 0 to 1; larger parts are cut when it is drawn.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White { get; } = new(1, 1, 1);
    public static Color Black { get; } = new(0, 0, 0);
    public static Color Clear { get; } = new(0, 0, 0, 0);

    /// <summary>From 0xRRGGBB.</summary>
    public static Color Rgb(uint rgb, float alpha = 1) =>
        new(((rgb >> 16) & 255) / 255f, ((rgb >> 8) & 255) / 255f, (rgb & 255) / 255f, alpha);

    /// <summary>Reads 3, 4, 6 or 8 hexadecimal digits, with or without "#", or a colour's name; anything else is transparent black.</summary>
    public static Color Parse(string text) => TryParse(text, out var color) ? color : Clear;

    public static bool TryParse(string text, out Color color)
    {
        color = Clear;
        var digits = text.Trim().TrimStart('#');
        if (digits.Length is 3 or 4)
            digits = string.Concat(digits.Select(digit => new string(digit, 2)));
        if (digits.Length is 6 or 8 && uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value))
        {
            color = digits.Length == 6 ? Rgb(value) : Rgb(value >> 8, (value & 255) / 255f);
            return true;
        }
        var named = System.Drawing.Color.FromName(text.Trim());
        if (!named.IsKnownColor)
            return false;
        color = new Color(named.R / 255f, named.G / 255f, named.B / 255f, named.A / 255f);
        return true;
    }

    public static Color Lerp(Color from, Color to, float t) => new(
        from.R + ((to.R - from.R) * t),
        from.G + ((to.G - from.G) * t),
        from.B + ((to.B - from.B) * t),
        from.A + ((to.A - from.A) * t));

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Towards white by this share.</summary>
    public Color Lighter(float share) => Lerp(this, White with { A = A }, share);

    /// <summary>Towards black by this share.</summary>
    public Color Darker(float share) => Lerp(this, Black with { A = A }, share);

    /// <summary>Six hexadecimal digits, eight where it is transparent: short enough for the name of a picture.</summary>
    public override string ToString()
    {
        return A < 1 ? $"#{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}{Byte(A):X2}" : $"#{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}";

        static int Byte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
    }
}
