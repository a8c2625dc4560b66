using System.Reflection;

namespace Tovana.Common.Extensions;

/// <summary>Reads what the code itself says: constants, and notes on the members of enumerations.</summary>
public static class TypeExtension
{
    /// <summary>The public constants of exactly this kind, also inherited ones, with their names.</summary>
    public static List<(string Name, T Value)> ExGetAllPublicConstantValues<T>(this Type type) =>
    [
        .. type.GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)
            .Where(static field => field.IsLiteral && field.FieldType == typeof(T))
            .Select(static field => (field.Name, (T)field.GetRawConstantValue()!)),
    ];

    /// <summary>The first such attribute of an enumeration's member, or null.</summary>
    public static T? GetEnumAttribute<T>(this Enum value) where T : Attribute =>
        value.GetType().GetField(value.ToString())?.GetCustomAttributes<T>(inherit: false).FirstOrDefault();
}
