namespace Tovana.Contents.Math.MM608.Scripts;

public static partial class MM608_SoundKey
{
    /// <summary>Tells what kind of clock it is.</summary>
    public static string About(ClockKind kind) => kind switch
    {
        ClockKind.Cuckoo => Cuckoo,
        ClockKind.Alarm => Alarm,
        ClockKind.Watch => Watch,
        ClockKind.Stopwatch => Stopwatch,
        ClockKind.Digital => Digital,
        ClockKind.Wall => Wall,
        _ => Hourglass,
    };
}
