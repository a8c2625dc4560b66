namespace Tovana.Modules.Common.Holvan;

/// <summary>Copies and names of data.</summary>
public static class KUtil
{
    /// <summary>A copy that shares nothing with the original.</summary>
    public static T? DeepClone<T>(T obj) => Json.Read<T>(Json.Write(obj));

    /// <summary>An object as a text of letters, numbers and few signs.</summary>
    public static string SerializeList<T>(T obj) => Convert.ToBase64String(FileUtil.StringToByte(Json.Write(obj)));

    public static T? DeserializeString<T>(string data) => Json.Read<T>(FileUtil.ByteToString(Convert.FromBase64String(data)));

    /// <summary>Gives all keys this value.</summary>
    public static void clearDictionary<TKey, TValue>(IDictionary<TKey, TValue> target, TValue clearvalue)
    {
        foreach (var key in target.Keys.ToArray())
            target[key] = clearvalue;
    }

    /// <summary>A member by its name or number; one that there isn't is an error.</summary>
    public static T parserByDigit<T>(string key) where T : struct, Enum =>
        Enum.Parse<T>(key) is var value && Enum.IsDefined(value) ? value : throw new ArgumentException($"parserByDigit : don't casting enum {key}");
}
