/*
 * Carries the settings of one component over to another by reflection. Copy goes through the
 * fields that IsSetting accepts, then the forwarded properties, and sets the component's switch
 * last; CopyValue decides for each value whether it is shared, mapped or rebuilt. The field and
 * property lists are worked out once for each type and cached, so callers get the same array each
 * time and must not change it.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Tovana.Engine;

/// <summary>
/// The settings of components: public fields and properties, and private ones marked with <see cref="SettingAttribute"/>.
/// </summary>
internal static class ComponentSettings
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> s_fields = new();
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> s_needed = new();
    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> s_forwarded = new();

    /// <summary>
    /// Both components need the same type, as the fields found on the one are set on the other. The
    /// map turns each living object that a setting refers to into the one the copy shall refer to.
    /// </summary>
    public static void Copy(Component from, Component to, Func<object, object> map)
    {
        foreach (var field in FieldsOf(from.GetType()))
        {
            var value = field.GetValue(from);
            if (value is SceneEventBase e)
            {
                // The copy keeps its own event object and only takes over the contents, which is
                // why even a read-only event field can be a setting.
                if (field.GetValue(to) is SceneEventBase copy)
                    e.CopyTo(copy, map);
                continue;
            }
            field.SetValue(to, CopyValue(value, map));
        }
        foreach (var property in ForwardedBy(from.GetType()))
            property.SetValue(to, CopyValue(property.GetValue(from), map));
        // Comes last because on an active node the switch may run OnEnable or OnDisable at once,
        // and these hooks should find the settings in place.
        to.Enabled = from.Enabled;
    }

    public static FieldInfo[] FieldsOf(Type type) => s_fields.GetOrAdd(type, static type =>
    {
        var fields = new List<FieldInfo>();
        // Reflection on a derived class doesn't show the private fields of its bases, so each
        // class is asked for its own, up to but without Component.
        for (var t = type; t is not null && t != typeof(Component) && t != typeof(object); t = t.BaseType)
            fields.AddRange(t.GetFields(Declared).Where(field => IsSetting(t, field)));
        return [.. fields];
    });

    /// <summary>The settings that are declared never to be null.</summary>
    public static FieldInfo[] NeededBy(Type type) => s_needed.GetOrAdd(type, static type =>
    {
        var nullability = new NullabilityInfoContext();
        return [.. FieldsOf(type).Where(field => !field.FieldType.IsValueType && nullability.Create(field).ReadState == NullabilityState.NotNull)];
    });

    /// <summary>Marked properties whose values lie in a part of the component, which every copy makes for itself.</summary>
    private static PropertyInfo[] ForwardedBy(Type type) => s_forwarded.GetOrAdd(type, static type =>
    [
        .. type.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static property => property.IsDefined(typeof(SettingAttribute)) && property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Declared) is null),
    ]);

    private static bool IsSetting(Type type, FieldInfo field)
    {
        // Delegates are left out even when public or marked: a copied one would still call the
        // targets of the source.
        if (typeof(Delegate).IsAssignableFrom(field.FieldType))
            return false;
        if (field.IsPublic || field.IsDefined(typeof(SettingAttribute)))
            return !field.IsInitOnly || typeof(SceneEventBase).IsAssignableFrom(field.FieldType);
        // The compiler keeps an automatic property in a field <Name>k__BackingField.
        var end = field.Name.IndexOf('>', StringComparison.Ordinal);
        // For "<Speed>k__BackingField" the end is 6, and the range 1..6 gives "Speed". An unmarked
        // private field without such a name is no setting.
        if (!field.Name.StartsWith('<') || end < 0 || type.GetProperty(field.Name[1..end], Declared) is not { } property)
            return false;
        // An unmarked automatic property needs a public getter and setter; for an event the public
        // getter is enough.
        return property.IsDefined(typeof(SettingAttribute))
            || (property.GetMethod is { IsPublic: true } && property.SetMethod is { IsPublic: true })
            || (property.GetMethod is { IsPublic: true } && typeof(SceneEventBase).IsAssignableFrom(field.FieldType));
    }

    private static object? CopyValue(object? value, Func<object, object> map)
    {
        // The order counts: a living object is mapped before its type can match a collection.
        // Arrays of several dimensions are of fixed size, so they pass the list case too and stay
        // shared.
        switch (value)
        {
            case null or string:
                return value;
            case ILiving:
                return map(value);
            case Array { Rank: 1 } array:
                var items = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (var i = 0; i < array.Length; i++)
                    items.SetValue(CopyValue(array.GetValue(i), map), i);
                return items;
            case IDictionary dictionary:
                var entries = (IDictionary)Activator.CreateInstance(dictionary.GetType())!;
                foreach (DictionaryEntry entry in dictionary)
                    entries[CopyValue(entry.Key, map)!] = CopyValue(entry.Value, map);
                return entries;
            case IList { IsFixedSize: false, IsReadOnly: false } list:
                var copy = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list)
                    copy.Add(CopyValue(item, map));
                return copy;
            default:
                // Objects of unmarked classes are shared by both components.
                return value.GetType().IsDefined(typeof(SettingAttribute)) ? CopyRecord(value, map) : value;
        }
    }

    /// <summary>A plain record of settings, which each component has for itself.</summary>
    private static object CopyRecord(object record, Func<object, object> map)
    {
        // No constructor runs, so the class needs none without parameters; the loop fills the
        // fields of every base class instead, private and read-only ones included.
        var copy = System.Runtime.CompilerServices.RuntimeHelpers.GetUninitializedObject(record.GetType());
        for (var type = record.GetType(); type is not null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(Declared))
                field.SetValue(copy, CopyValue(field.GetValue(record), map));
        return copy;
    }
}
