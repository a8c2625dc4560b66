namespace Tovana.Engine;

/// <summary>Changes over time how things look: sprites, pictures and texts alike.</summary>
public static class LookTweens
{
    /// <summary>To an opacity from 0 to 1.</summary>
    public static ValueTween<float> FadeTo(this IColored thing, float alpha, float length) =>
        new(thing, () => thing.Color.A, value => thing.Color = thing.Color.WithAlpha(value), alpha, length, Mixes.Number);

    public static ValueTween<Color> ColorTo(this IColored thing, Color color, float length) =>
        new(thing, () => thing.Color, value => thing.Color = value, color, length, Mixes.Color);

    public static ValueTween<Vector2> SizeTo(this SpriteRenderer renderer, Vector2 size, float length) =>
        new(renderer, () => renderer.Size, value => renderer.Size = value, size, length, Mixes.Point);

    /// <summary>Makes the camera see this many units above and below its middle.</summary>
    public static ValueTween<float> ZoomTo(this Camera camera, float size, float length) =>
        new(camera, () => camera.Size, value => camera.Size = value, size, length, Mixes.Number);
}
