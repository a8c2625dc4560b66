using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Tovana.Engine;

/// <summary>
/// Records as text: public fields and properties under their own names, in the order in which they are declared.
/// Private ones marked with <see cref="JsonIncludeAttribute"/> are written, too.
/// </summary>
public static class Json
{
    private static readonly JsonSerializerOptions s_options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { InDeclaredOrder } },
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, s_options);

    /// <summary>Reads a record; an empty text gives none. Unknown names are passed over, missing ones keep their defaults.</summary>
    public static T? Read<T>(string text) => string.IsNullOrWhiteSpace(text) ? default : JsonSerializer.Deserialize<T>(text, s_options);

    /// <summary>A record of its own with the same content.</summary>
    public static T Copy<T>(T value) => Read<T>(Write(value))!;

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
