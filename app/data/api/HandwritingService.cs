using Tovana.Stock;

namespace Tovana.Common.Script.Manager.API;

/// <summary>Reads what a child has written, on this computer: no picture leaves it.</summary>
public static class HandwritingService
{
    /// <summary>Asked for in this language, digits are read; in any other one &lt;, &gt; and =.</summary>
    private const string DigitsOnly = "num";

    /// <summary>The words in a picture that was sent as a text, as a JSON text; null when it is no picture.</summary>
    public static string? Read(string language, string encodedImage)
    {
        try
        {
            using var picture = Texture.Decode(Convert.FromBase64String(encodedImage));
            var text = language == DigitsOnly ? WritingReader.ReadNumber(picture) : WritingReader.ReadSign(picture);
            return Json.Write(new CorvyOCRAPIResponseData { words = text.Length == 0 ? [] : [new CorvyOCRAPIWordInfo { text = text, confidence = 1 }], lines = [] });
        }
        catch (FormatException)
        {
            return null;
        }
    }
}
