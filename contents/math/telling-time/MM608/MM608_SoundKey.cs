namespace Tovana.Contents.Math.MM608.Scripts;

public static partial class MM608_SoundKey
{
    /// <summary>Tells what kind of clock it is, and why it isn't the one that is asked for.</summary>
    public static string WhyNot(ClockKind kind, ClockKind asked) => (asked, kind) switch
    {
        (ClockKind.Watch, ClockKind.Cuckoo) => CuckooHasNoBand,
        (ClockKind.Watch, _) => AlarmHasNoBand,
        (ClockKind.Stopwatch, ClockKind.Cuckoo) => CuckooNoButton,
        (ClockKind.Stopwatch, ClockKind.Wall) => WallNoButton,
        (ClockKind.Stopwatch, _) => DigitalNoButton,
        (_, ClockKind.Cuckoo) => Cuckoo,
        (_, ClockKind.Alarm) => Alarm,
        (_, ClockKind.Watch) => Watch,
        (_, ClockKind.Stopwatch) => Stopwatch,
        (_, ClockKind.Wall) => Wall,
        _ => Hourglass,
    };
}
