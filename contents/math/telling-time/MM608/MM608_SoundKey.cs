namespace Tovana.Contents.Math.MM608.Scripts;

public static partial class MM608_SoundKey
{
    /// <summary>Tells what kind of clock it is, and why it isn't the one that is asked for. The key ends with the number of the question: the kinds are asked for in their order.</summary>
    public static string WhyNot(ClockKind kind, ClockKind asked) => $"{kind}_{(int)asked + 1}";
}
