/*
 * Recolours an SVG drawing by working on its text. Apply looks for the main colour among the
 * paths, then visits each hex fill and either leaves it or gives it the wanted hue and saturation,
 * with its own step in lightness from the main colour. Shade converts to hue, saturation and
 * lightness and back. Fills written in another way, such as by name, are not matched and stay.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>Gives a drawing's main colour, with its lighter and darker shades, another one: the apple turns blue, its leaf stays green.</summary>
internal static partial class Repaint
{
    private const float SameHue = 32, Colourful = 0.2f;

    public static string Apply(string drawing, Color color)
    {
        var main = Shade.Of(Color.Parse(MainColor(drawing)));
        var wanted = Shade.Of(color);
        return Fill().Replace(drawing, match =>
        {
            var shade = Shade.Of(Color.Parse(match.Groups[1].Value));
            // A grey main colour changes only greys, a hued one only hues at most 32 degrees away.
            // With the main hue at 10, 350 is 20 away and changes, while a green at 120 stays.
            if ((shade.Saturation > Colourful) != (main.Saturation > Colourful) || (main.Saturation > Colourful && shade.HueFrom(main) > SameHue))
                return match.Value;
            // Keeps the shading: main 0.5, shade 0.3 and wanted 0.6 give 0.4. The limits keep
            // shades off pure black and white, where the hue would be lost.
            var light = Math.Clamp(wanted.Lightness + shade.Lightness - main.Lightness, 0.08f, 0.96f);
            return $"fill=\"{(wanted with { Lightness = light }).ToHex()}\"";
        });
    }

    /// <summary>The colour that fills most of it, rather one with a hue.</summary>
    private static string MainColor(string drawing)
    {
        var areas = new Dictionary<string, float>();
        foreach (Match path in Path().Matches(drawing))
        {
            // The bounding box serves as the area, so a thin slanting path counts for more than it
            // covers.
            var size = Shape.FromPathData(path.Groups[2].Value).Bounds.Size;
            areas[path.Groups[1].Value] = areas.GetValueOrDefault(path.Groups[1].Value) + (size.X * size.Y);
        }
        const float RatherColourful = 4;
        // A hued area of 100 outweighs a grey one of 399, as it counts as 400.
        return areas.MaxBy(static area => Shade.Of(Color.Parse(area.Key)).Saturation > Colourful ? area.Value * RatherColourful : area.Value).Key ?? "#ffffff";
    }

    [GeneratedRegex("fill=\"(#[0-9a-fA-F]+)\"")]
    private static partial Regex Fill();

    [GeneratedRegex("<path fill=\"(#[0-9a-fA-F]+)\" d=\"([^\"]+)\"")]
    private static partial Regex Path();

    /// <summary>A colour by hue in degrees, saturation and lightness.</summary>
    private readonly record struct Shade(float Hue, float Saturation, float Lightness)
    {
        public static Shade Of(Color color)
        {
            var (most, least) = (MathF.Max(color.R, MathF.Max(color.G, color.B)), MathF.Min(color.R, MathF.Min(color.G, color.B)));
            var (range, lightness) = (most - least, (most + least) / 2);
            // Grey has no hue, and the divisions below would be by zero.
            if (range == 0)
                return new Shade(0, 0, lightness);
            var hue = most == color.R ? (color.G - color.B) / range : most == color.G ? 2 + ((color.B - color.R) / range) : 4 + ((color.R - color.G) / range);
            return new Shade((hue + 6) % 6 * 60, range / (1 - MathF.Abs((2 * lightness) - 1)), lightness);
        }

        public float HueFrom(Shade other)
        {
            var distance = MathF.Abs(Hue - other.Hue);
            return MathF.Min(distance, 360 - distance);
        }

        public string ToHex()
        {
            var (hue, strength, lightness) = (Hue / 30, Saturation * MathF.Min(Lightness, 1 - Lightness), Lightness);
            return string.Create(CultureInfo.InvariantCulture, $"#{Part(0):x2}{Part(8):x2}{Part(4):x2}");

            int Part(float at)
            {
                var step = (at + hue) % 12;
                return (int)MathF.Round(255 * (lightness - (strength * Math.Clamp(MathF.Min(step - 3, 9 - step), -1, 1))));
            }
        }
    }
}
