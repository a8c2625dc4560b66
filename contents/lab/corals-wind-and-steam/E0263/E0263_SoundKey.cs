namespace Tovana.Contents.Exp.E0263.Scripts;

/// <content>Notes that come one after the other along the trail.</content>
public static partial class E0263_SoundKey
{
    public static string[] Marimba_SoundList { get; } = [marimba_1, marimba_2, marimba_3, marimba_4, marimba_5, marimba_6, marimba_7, marimba_8];
}
