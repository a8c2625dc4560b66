namespace Tovana.Stock;

/// <summary>The places in which lectures play, by name; those that are seen from above are <see cref="Grounds"/>.</summary>
public static partial class Backdrops
{
    private static readonly Lazy<Dictionary<string, Backdrop>> s_all = new(static () => typeof(Backdrops).GetProperties()
        .Concat(typeof(Grounds).GetProperties())
        .Where(static property => property.PropertyType == typeof(Backdrop))
        .Select(static property => (Backdrop)property.GetValue(null)!)
        .ToDictionary(static place => place.Name, StringComparer.OrdinalIgnoreCase));

    public static IReadOnlyCollection<Backdrop> All => s_all.Value.Values;

    /// <summary>The place of this name, or null.</summary>
    public static Backdrop? Find(string name) => s_all.Value.GetValueOrDefault(name);
}
