namespace Tovana.Contents.Math.SolidShapes;

/// <summary>Somebody looks for things that are shaped like a solid.</summary>
/// <param name="Wish">What is shown in the bubble.</param>
/// <param name="Found">The right things, and the solid in each.</param>
/// <param name="Others">The other things.</param>
public sealed record Hunt(Backdrop Where, SkeletonData Hero, Solid Wish, (Picture Thing, Solid Solid)[] Found, Picture[] Others, HuntLines Lines);
