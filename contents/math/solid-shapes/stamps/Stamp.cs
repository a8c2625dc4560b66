namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A solid that is pressed on paper.</summary>
/// <param name="Task">The key of what asks for it.</param>
/// <param name="Standing">The key of what is said about the print of an end, and <paramref name="Lying"/> about that of a side.</param>
public sealed record Stamp(Backdrop Where, Color Table, SkeletonData Friend, Solid Solid, string Task, string Standing, string Lying);
