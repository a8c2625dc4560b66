namespace Tovana.Contents.Math.MM528.Scripts;

/// <summary>The keys of what is said in a stage, in their order.</summary>
/// <param name="Wish">Said when the picture of the month has come up.</param>
/// <param name="OtherWay">Said to whoever leafs away from the month.</param>
/// <param name="LookBelow">Said to whoever touches a picture above the days.</param>
/// <param name="Praise">Said for the month, and for the day.</param>
public sealed record MM528_Lines(string[] Opening, string Wish, string FindMonth, string OtherWay, string Praise, string MonthFound, string FindDay, string LookBelow, string DayFound, string Outlook);
