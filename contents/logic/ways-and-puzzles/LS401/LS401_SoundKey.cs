namespace Tovana.Contents.Logic.LS401.Scripts;

public static partial class LS401_SoundKey
{
    /// <summary>The notes of a line, from its first piece to its last.</summary>
    public static readonly string[] slideups =
    [
        ls401_05_slideup02C, ls401_05_slideup02D, ls401_05_slideup02E, ls401_05_slideup02F,
        ls401_05_slideup02G, ls401_05_slideup02A, ls401_05_slideup02B, ls401_05_slideup02CO,
    ];
}
