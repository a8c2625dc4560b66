using Tovana.Stock;

namespace Tovana.Common.Script.Manager.API;

/// <summary>Reads what a child has written, on this computer: no picture leaves it.</summary>
public static class HandwritingService
{
    /// <summary>Asked for in this language, all numbers in a photo are read, the tallest first. A mirrored one can't be read.</summary>
    public const string Photo = "photo";

    /// <summary>Asked for in this language, digits on a sheet are read; in any other one &lt;, &gt; and =.</summary>
    private const string DigitsOnly = "num";

    /// <summary>The words in a picture that was sent as a text, as a JSON text; null when it is no picture.</summary>
    public static string? Read(string language, string encodedImage)
    {
        try
        {
            using var picture = Texture.Decode(Convert.FromBase64String(encodedImage));
            return Json.Write(new CorvyOCRAPIResponseData { words = [.. WordsIn(picture, language)], lines = [] });
        }
        catch (FormatException)
        {
            return null;
        }
    }

    private static IEnumerable<CorvyOCRAPIWordInfo> WordsIn(Texture picture, string language)
    {
        if (language == Photo)
            return PhotoReader.ReadNumbers(picture).Select((number, i) => new CorvyOCRAPIWordInfo
            {
                id = i,
                text = number.Text,
                confidence = number.Sure,
                boundingBox = Corners(number.From, number.To),
            });
        var text = language == DigitsOnly ? WritingReader.ReadNumber(picture) : WritingReader.ReadSign(picture);
        return text.Length == 0 ? [] : [new() { text = text, confidence = 1 }];
    }

    /// <summary>From the upper left one with the clock.</summary>
    private static List<List<int>> Corners(Vector2 from, Vector2 to) =>
        [[(int)from.X, (int)from.Y], [(int)to.X, (int)from.Y], [(int)to.X, (int)to.Y], [(int)from.X, (int)to.Y]];
}
