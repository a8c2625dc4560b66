using System.Reflection;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using System.Text.RegularExpressions;

namespace Tovana.Engine;

/// <summary>
/// Records as text: public fields and properties under their own names, in the order in which they are declared.
/// Private ones marked with <see cref="JsonIncludeAttribute"/> are written, too.
/// </summary>
public static partial class Json
{
    private static readonly JsonSerializerOptions s_whole, s_known;

    private static readonly JsonSerializerOptions s_options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { InDeclaredOrder } },
    };

    static Json()
    {
        s_whole = new(s_options) { RespectNullableAnnotations = true };
        s_whole.Converters.Add(new LooseText());
        s_known = new(s_whole) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };
    }

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, s_options);

    /// <summary>Reads a record; an empty text gives none. Unknown names are passed over, missing ones keep their defaults.</summary>
    public static T? Read<T>(string text) => string.IsNullOrWhiteSpace(text) ? default : JsonSerializer.Deserialize<T>(text, s_options);

    /// <summary>
    /// Reads a record that nothing may be missing from: a null where the type has none, or in a list, is a <see cref="JsonException"/> like any
    /// other damage. What was typed as a number where a text belongs is that text.
    /// </summary>
    public static T ReadWhole<T>(string text) where T : class
    {
        if (HasHole(text))
            throw new JsonException("Something is missing from a list.");
        return JsonSerializer.Deserialize<T>(text, s_whole) ?? throw new JsonException("There is nothing.");
    }

    /// <summary>Whether this is a record of the type, and has only names that the type knows.</summary>
    public static bool Fits<T>(string text) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, s_known) is not null;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>Whether a list somewhere in this text holds nothing in place of something.</summary>
    public static bool HasHole(string text)
    {
        // Most texts show at a glance that they are whole.
        if (!Hole().IsMatch(text))
            return false;
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(text));
        for (var isNamed = true; reader.Read(); isNamed = reader.TokenType == JsonTokenType.PropertyName)
            if (reader.TokenType == JsonTokenType.Null && !isNamed)
                return true;
        return false;
    }

    /// <summary>A record of its own with the same content.</summary>
    public static T Copy<T>(T value) => Read<T>(Write(value))!;

    [GeneratedRegex(@"[\[,]\s*null")]
    private static partial Regex Hole();

    private static void InDeclaredOrder(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;
        foreach (var property in type.Properties)
            property.Order = property.AttributeProvider is MemberInfo member ? PlaceOf(member) : int.MaxValue;
    }

    /// <summary>Inherited members first, then by the place of the field that holds the value.</summary>
    private static int PlaceOf(MemberInfo member)
    {
        const int MostFields = 1000;
        const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var type = member.DeclaringType!;
        var depth = 0;
        for (var above = type.BaseType; above is not null; above = above.BaseType)
            depth++;
        var fields = type.GetFields(Declared).OrderBy(static field => field.MetadataToken).ToList();
        var index = fields.FindIndex(field => field.Name == member.Name || field.Name == $"<{member.Name}>k__BackingField");
        return (depth * MostFields) + (index < 0 ? fields.Count : index);
    }
}
