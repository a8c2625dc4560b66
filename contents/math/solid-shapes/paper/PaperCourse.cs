namespace Tovana.Contents.Math.SolidShapes;

/// <summary>What a lecture about nets shows, and the keys of what it says.</summary>
/// <param name="Opening">Said while the solids open, and <paramref name="Closing"/> while they close again.</param>
/// <param name="Lessons">How solids are turned.</param>
/// <param name="Nets">What is folded, and what is said about it.</param>
public sealed record PaperCourse((string First, string Second) Opening, PaperLesson[] Lessons, PaperNet[] Nets, (string First, string Second) Closing);

/// <summary>A way of turning, taught with a solid at somebody's table.</summary>
public sealed record PaperLesson(Backdrop Where, Color Table, SkeletonData Friend, Solid Solid, TurnStep Step);

/// <summary>A solid that is folded out of two nets.</summary>
/// <param name="Make">Makes the solid with a net.</param>
/// <param name="Mat">The colour of the mat on which it lies.</param>
/// <param name="Walker">Who folds it, when the child pulls.</param>
/// <param name="Thing">A thing that looks like it.</param>
public sealed record PaperNet(Func<Net, Solid> Make, Color Mat, string Walker, string Thing, string Task, string Again, string Closing);
