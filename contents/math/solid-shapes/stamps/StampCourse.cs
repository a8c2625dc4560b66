namespace Tovana.Contents.Math.SolidShapes;

/// <summary>What a lecture shows in which solids are found in things, turned, and pressed on paper.</summary>
/// <param name="Lessons">How solids are turned.</param>
/// <param name="Round">The hunt for the round ones, and their prints.</param>
/// <param name="Cornered">The hunt for those with corners, and their prints.</param>
/// <param name="OnPoint">The key of what is said about the print of a point, where there are any.</param>
public sealed record StampCourse(TableLesson[] Lessons, (Hunt Hunt, Stamp[] Stamps) Round, (Hunt Hunt, Stamp[] Stamps) Cornered, string OnPoint = "");
