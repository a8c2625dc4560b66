namespace Tovana.Contents.Math.SolidShapes;

/// <summary>What a lecture about nets shows, and the keys of what it says.</summary>
/// <param name="Opening">Said while the solids open, and <paramref name="Closing"/> while they close again.</param>
/// <param name="Lessons">How solids are turned.</param>
/// <param name="Nets">What is folded, and what is said about it.</param>
public sealed record PaperCourse((string First, string Second) Opening, TableLesson[] Lessons, PaperNet[] Nets, (string First, string Second) Closing);
