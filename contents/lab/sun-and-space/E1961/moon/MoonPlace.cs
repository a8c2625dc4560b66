namespace Tovana.Contents.Exp.E1961;

/// <summary>A place on the moon where one might live.</summary>
/// <param name="Name">The key of its written name.</param>
/// <param name="SaysName">The key under which that is said.</param>
/// <param name="Tells">The key of what it is like there.</param>
/// <param name="At">Where it lies among the others.</param>
internal sealed record MoonPlace(string Name, string SaysName, string Tells, Vector2 At)
{
    private static readonly Vector2 s_size = new(420, 250);

    public static IReadOnlyList<MoonPlace> All { get; } =
    [
        new(GlobalStringKeyDefine.E1961Game1Name1, E1961_SoundKey.Plain, E1961_SoundKey.Mini1, new(-390, 210)),
        new(GlobalStringKeyDefine.E1961Game1Name2, E1961_SoundKey.Crater, E1961_SoundKey.Mini2, new(-330, -160)),
        new(GlobalStringKeyDefine.E1961Game1Name3, E1961_SoundKey.Mountain, E1961_SoundKey.Mini3, new(320, 230)),
        new(GlobalStringKeyDefine.E1961Game1Name4, E1961_SoundKey.Valley, E1961_SoundKey.Mini5, new(370, -150)),
    ];

    /// <summary>Puts a mark on it, which can be touched.</summary>
    public Node AddTo(Node ground, int order)
    {
        var mark = ground.Picture(MoonPictures.Mark(Colors.Yellow), At, s_size.Y, order).Node;
        mark.Area(s_size);
        return mark;
    }
}
