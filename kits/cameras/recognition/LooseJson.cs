using System.Text.Json;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Reads what a recogniser says, which may be no record at all.</summary>
internal static class LooseJson
{
    public static T? Read<T>(string text) where T : class
    {
        try
        {
            return Json.Read<T>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
