namespace Tovana.Contents.Math.MS407.Scripts;

public static partial class MS407_SoundKey
{
    /// <summary>The notes of a line, from its first piece to its last.</summary>
    public static readonly string[] slideups =
    [
        ls402_05_slideup02C, ls402_05_slideup02D, ls402_05_slideup02E, ls402_05_slideup02F,
        ls402_05_slideup02G, ls402_05_slideup02A, ls402_05_slideup02B, ls402_05_slideup02CO,
    ];
}
