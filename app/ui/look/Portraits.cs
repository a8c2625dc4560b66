using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>The faces by which children know themselves, each on a coloured disk.</summary>
public static class Portraits
{
    private const float FaceShare = 0.74f;

    private static readonly Dictionary<string, (string Face, Color Ground)> s_faces = new()
    {
        [CurriculumCharacterType.BIMO] = ("bear", Color.Rgb(0xFFC95C)),
        [CurriculumCharacterType.MINI] = ("rabbit-face", Color.Rgb(0xFFB7CF)),
        [CurriculumCharacterType.ZERODAVI] = ("cat-face", Color.Rgb(0xB9A9FF)),
        [CurriculumCharacterType.DOZO] = ("frog", Color.Rgb(0xD9F2A0)),
        [CurriculumCharacterType.VEZEZ] = ("fox", Color.Rgb(0x9FDCC6)),
        [CurriculumCharacterType.FOX] = ("dog-face", Color.Rgb(0x9CCBFF)),
        [CurriculumCharacterType.LARVA] = ("panda", Color.Rgb(0xFFA99E)),
    };

    /// <summary>The keys of all faces that a child can choose.</summary>
    public static IReadOnlyCollection<string> Keys => s_faces.Keys;

    /// <summary>Shows a child's face; an unknown one is the first.</summary>
    public static Image Portrait(this Component parent, string? key, float size)
    {
        var (face, ground) = s_faces.GetValueOrDefault(key ?? "", s_faces[CurriculumCharacterType.BIMO]);
        var disk = parent.Panel(ground, size / 2, $"face {key}").Place(new(0.5f), size: new(size));
        disk.Image(new Sprite(Pictures.Get(face)), "Face").Place(new(0.5f), new(0, size * 0.01f), new(size * FaceShare)).IsTarget = false;
        return disk;
    }

    /// <summary>Shows a child's face in a ring that tells whether it is chosen.</summary>
    public static Image RingedPortrait(this Component parent, string? key, float size, float ringWidth, string name, bool isChosen = false)
    {
        var ring = parent.Panel(isChosen ? Palette.Violet : Color.White, size, name).Place(new(0.5f), size: new(size + (2 * ringWidth)));
        ring.HasShadow = true;
        ring.Portrait(key, size).IsTarget = false;
        return ring;
    }
}
