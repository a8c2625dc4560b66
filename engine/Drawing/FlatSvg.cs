using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Reads drawings made of nothing but filled outlines, a hundred times as fast as the reader for all that such files may hold.
/// </summary>
internal static class FlatSvg
{
    /// <summary>The drawing, or null when there is more in it.</summary>
    public static SKPicture? Read(string svg)
    {
        using var reader = XmlReader.Create(new StringReader(svg));
        using var recorder = new SKPictureRecorder();
        using var paint = new SKPaint { IsAntialias = true };
        SKCanvas? canvas = null;
        // What fills the outlines of the groups around, unless they say it themselves.
        var fills = new Stack<Color>([Color.Clear]);
        while (reader.Read())
        {
            if (reader is { NodeType: XmlNodeType.EndElement, Name: "g" })
                fills.Pop();
            if (reader.NodeType != XmlNodeType.Element)
                continue;
            if (reader.Name == "svg" && canvas is null && Number(reader, "width") is { } width && Number(reader, "height") is { } height && reader["viewBox"] == $"0 0 {reader["width"]} {reader["height"]}")
                canvas = recorder.BeginRecording(new SKRect(0, 0, width, height));
            else if (canvas is null || !(reader.Name switch { "path" => DrawPath(canvas, reader, paint, fills.Peek()), "g" => Open(reader, fills), _ => false }))
                return null;
        }
        return canvas is null ? null : recorder.EndRecording();
    }

    private static bool Open(XmlReader group, Stack<Color> fills)
    {
        if (group is not { AttributeCount: 1, IsEmptyElement: false } || group["fill"] is not { } fill)
            return false;
        fills.Push(Color.TryParse(fill, out var color) ? color : Color.Clear);
        return true;
    }

    private static bool DrawPath(SKCanvas canvas, XmlReader reader, SKPaint paint, Color color)
    {
        var (opacity, isEvenOdd, outline) = (1f, false, "");
        while (reader.MoveToNextAttribute())
        {
            switch (reader.Name)
            {
                case "fill" when Color.TryParse(reader.Value, out color):
                    break;
                case "opacity" when float.TryParse(reader.Value, CultureInfo.InvariantCulture, out opacity):
                    break;
                case "fill-rule" or "clip-rule":
                    isEvenOdd = reader.Value == "evenodd";
                    break;
                case "d":
                    outline = reader.Value;
                    break;
                default:
                    return false;
            }
        }
        if (color == Color.Clear || SKPath.ParseSvgPathData(outline) is not { } path)
            return false;
        using (path)
        {
            path.FillType = isEvenOdd ? SKPathFillType.EvenOdd : SKPathFillType.Winding;
            paint.ColorF = color.WithAlpha(opacity).ToSkia();
            canvas.DrawPath(path, paint);
        }
        return true;
    }

    private static float? Number(XmlReader reader, string name) => float.TryParse(reader[name], CultureInfo.InvariantCulture, out var value) ? value : null;
}
