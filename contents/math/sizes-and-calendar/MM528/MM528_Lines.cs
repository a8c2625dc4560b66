namespace Tovana.Contents.Math.MM528.Scripts;

/// <summary>The keys of what is said in a stage, in their order.</summary>
public sealed record MM528_Lines(string Opening, string FindMonth, string MonthFound, string FindDay, string DayFound, string Outlook);
