using System.Globalization;
using System.Xml.Linq;
using System.Xml.XPath;

namespace Tovana.Modules.Pabbo.Documents;

/// <content>
/// What an element holds, by its path below another one, "Left/Value". What isn't there is 0, false or nothing; what is no number where one
/// belongs is a <see cref="FormatException"/>, and one that is too large an <see cref="OverflowException"/>.
/// </content>
public static partial class PabboXml
{
    public static string? GetChildValue(this XElement? node, string path) => path.Length == 0 ? null : node?.XPathSelectElement(path)?.Value;

    public static int GetChildInt(this XElement? node, string path) => checked((int)node.GetChildLong(path));

    public static long GetChildLong(this XElement? node, string path) => node.GetChildValue(path) is { Length: > 0 } text ? long.Parse(text, CultureInfo.InvariantCulture) : 0;

    public static float GetChildFloat(this XElement? node, string path) => Number(node.GetChildValue(path));

    public static bool GetChildBoolean(this XElement? node, string path) => node.GetChildValue(path) == bool.TrueString;

    public static Vector3 GetChildVector(this XElement? node, string path) => convertVector3(node.GetChildValue(path));

    public static Quaternion GetChildQuaternion(this XElement? node, string path) => convertQuaternion(node.GetChildValue(path));

    public static Color GetChildColor(this XElement? node, string path, bool isByte = false) => convertColor(node.GetChildValue(path), isByte);

    public static string? GetAttributesValue(this XElement? node, string name) => node?.Attribute(name)?.Value;

    public static bool GetAttributesValueBoolean(this XElement? node, string name) => string.Equals(node.GetAttributesValue(name), bool.TrueString, StringComparison.OrdinalIgnoreCase);

    public static float GetAttributesValueFloat(this XElement? node, string name) => Number(node.GetAttributesValue(name));

    /// <summary>Writes an element that the readers above understand; nothing for nothing.</summary>
    public static void WriteNodeValue(this XElement node, string column, object? value)
    {
        if (value is not null)
            node.Add(new XElement(column, TextOf(value)));
    }

    public static void WriteAttributeValue(this XElement node, string column, object? value) => node.SetAttributeValue(column, value is null ? null : TextOf(value));

    /// <summary>Reads "1,2", "1,2,3" or "1 2 3".</summary>
    public static Vector3 convertVector3(string? text)
    {
        var parts = Split(text, 3);
        return new(Part(parts, 0), Part(parts, 1), Part(parts, 2));
    }

    /// <summary>Reads "0.5,0,0,0.5", also in brackets. What is no number counts as 0.</summary>
    public static Quaternion convertQuaternion(string? text)
    {
        if (text is null)
            return Quaternion.Identity;
        var parts = text.Split(',').Select(static part => float.TryParse(part.Trim(' ', '(', ')'), CultureInfo.InvariantCulture, out var number) ? number : 0).ToArray();
        return new(parts[0], parts.ElementAtOrDefault(1), parts.ElementAtOrDefault(2), parts.ElementAtOrDefault(3));
    }

    /// <summary>Reads "1,0.5,0" or "1 0.5 0 1".</summary>
    /// <param name="isByte">Whether its parts go up to 255.</param>
    public static Color convertColor(string? text, bool isByte = false)
    {
        if (string.IsNullOrEmpty(text))
            return Color.Clear;
        var (parts, whole) = (Split(text, 4), isByte ? 255 : 1);
        return new(Part(parts, 0) / whole, Part(parts, 1) / whole, Part(parts, 2) / whole, parts.Length > 3 ? Part(parts, 3) / whole : 1);
    }

    private static string TextOf(object value) => value switch
    {
        Vector2 place => Join(place.X, place.Y),
        Vector3 place => Join(place.X, place.Y, place.Z),
        Quaternion turn => Join(turn.X, turn.Y, turn.Z, turn.W),
        Color color => Join(color.R, color.G, color.B, color.A),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };

    private static string Join(params float[] parts) => string.Join(',', parts.Select(static part => part.ToString(CultureInfo.InvariantCulture)));

    /// <summary>At blanks when there are enough of them, else at commas.</summary>
    private static string[] Split(string? text, int least) => (text ?? "").Split(' ') is { } parts && parts.Length >= least ? parts : (text ?? "").Split(',');

    private static float Part(string[] parts, int index) => Number(parts.ElementAtOrDefault(index));

    private static float Number(string? text) =>
        string.IsNullOrEmpty(text) ? 0
        : float.Parse(text, CultureInfo.InvariantCulture) is var number && float.IsFinite(number) ? number
        : throw new FormatException($"{text} is no number.");
}
