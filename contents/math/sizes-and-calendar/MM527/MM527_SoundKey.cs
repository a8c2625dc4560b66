namespace Tovana.Contents.Math.MM527.Scripts;

/// <content>The names of the months.</content>
public static partial class MM527_SoundKey
{
    /// <summary>The number of the line in which January is named; the other months follow.</summary>
    private const int January = 4;

    /// <summary>"April!"</summary>
    public static string Name(Month month) => narr.Of(month.Number + January - 1);
}
