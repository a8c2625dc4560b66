namespace Tovana.Contents.Math.MM528.Scripts;

/// <content>The names of the months.</content>
public static partial class MM528_SoundKey
{
    private const int January = 4;

    /// <param name="month">0 for January.</param>
    public static string Name(int month) => narr.Of(month + January);
}
