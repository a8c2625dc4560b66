using System.Globalization;

namespace Tovana.Contents.Math.MM527.Scripts;

/// <content>The lines of each month.</content>
public static partial class MM527_SoundKey
{
    /// <summary>The number of the line in which January is named; the other months follow.</summary>
    private const int January = 4;

    /// <summary>"April!"</summary>
    public static string Name(Month month) => Line("narr", month.Number + January - 1);

    /// <summary>What happens in it.</summary>
    public static string Story(Month month) => Line("Story", month.Number);

    /// <summary>Asks for its picture.</summary>
    public static string Task(Month month) => Line("Task", month.Number);

    /// <summary>Tells whose picture it is.</summary>
    public static string Belongs(Month month) => Line("Belongs", month.Number);

    private static string Line(string kind, int number) => string.Create(CultureInfo.InvariantCulture, $"{kind}_{number}");
}
