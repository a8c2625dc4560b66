namespace Tovana.Contents.Math.MM608;

/// <summary>The name is that of the line that tells about it, too.</summary>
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
