namespace Tovana.Contents.Math.MM608;

/// <summary>What clocks there are.</summary>
public enum ClockKind
{
    Cuckoo,
    Alarm,
    Watch,
    Stopwatch,
    Digital,
    Wall,
    Hourglass,
}
