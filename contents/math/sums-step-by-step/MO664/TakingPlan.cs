namespace Tovana.Contents.Math.MO664;

/// <summary>
/// Three times something is taken away: from the ones; in two steps, of which the first leaves ten; and more than there are ones.
/// </summary>
public sealed record TakingPlan(CounterLook Look, int[] First, int[] Second, int[] Third, TakingWish[] Wishes);

/// <summary>Who wants what, and where.</summary>
public sealed record TakingWish(Backdrop Backdrop, SkeletonData Friend, string Thing);
