namespace Tovana.Contents.Math.SolidShapes;

/// <summary>What a lecture shows in which solids are found in things, turned, and pressed on paper. Texts are keys of sounds.</summary>
/// <param name="Lessons">How solids are turned.</param>
/// <param name="Round">The hunt for the round ones, and their print.</param>
/// <param name="Cornered">The hunt for those with corners, and their prints.</param>
public sealed record StampCourse(PaperLesson[] Lessons, (Hunt Hunt, Stamp[] Stamps) Round, (Hunt Hunt, Stamp[] Stamps) Cornered);

/// <summary>Somebody looks for things that are shaped like a solid.</summary>
/// <param name="Wish">What is shown in the bubble.</param>
/// <param name="Found">The right things, and the solid in each.</param>
/// <param name="Others">The other things.</param>
public sealed record Hunt(Backdrop Where, SkeletonData Hero, Solid Wish, (Picture Thing, Solid Solid)[] Found, Picture[] Others, HuntLines Lines);

/// <summary>The keys of what is heard while somebody looks for things.</summary>
public sealed record HuntLines(string Hello, string Wish, string Task, string Wrong, string Thanks);

/// <summary>A solid that is pressed on paper.</summary>
/// <param name="Standing">Said about the print of an end, and <paramref name="Lying"/> about that of a side.</param>
public sealed record Stamp(Backdrop Where, Color Table, SkeletonData Friend, Solid Solid, string Task, string Standing, string Lying);
