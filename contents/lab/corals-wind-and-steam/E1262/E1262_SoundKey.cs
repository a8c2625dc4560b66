namespace Tovana.Contents.Exp.E1262.Scripts;

/// <content>Notes that rise with a line.</content>
public static partial class E1262_SoundKey
{
    public static string[] DragEffects { get; } = [DragEffect1, DragEffect2, DragEffect3, DragEffect4, DragEffect5, DragEffect6, DragEffect7, DragEffect8];
}
