namespace Tovana.Engine;

/// <summary>Sprites that belong together and are found by their names.</summary>
public sealed class SpriteAtlas(string name, params IEnumerable<Sprite> sprites)
{
    private readonly Dictionary<string, Sprite> _sprites = sprites.ToDictionary(static sprite => sprite.Name);

    public string Name { get; } = name;
    public IReadOnlyCollection<Sprite> Sprites => _sprites.Values;

    /// <summary>The sprite of this name; null when there is none.</summary>
    public Sprite? Get(string sprite) => _sprites.GetValueOrDefault(sprite);
}
