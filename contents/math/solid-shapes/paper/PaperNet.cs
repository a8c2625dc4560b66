namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A solid that is folded out of two nets.</summary>
/// <param name="Make">Makes the solid with a net.</param>
/// <param name="Mat">The colour of the mat on which it lies.</param>
/// <param name="Walker">Who folds it, when the child pulls.</param>
/// <param name="Thing">A thing that looks like it.</param>
/// <param name="Task">The key of what asks for the first net, <paramref name="Again"/> for the second one, and <paramref name="Closing"/> of what is said at the end.</param>
public sealed record PaperNet(Func<Net, Solid> Make, Color Mat, string Walker, Picture Thing, string Task, string Again, string Closing);
