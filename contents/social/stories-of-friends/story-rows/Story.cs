namespace Tovana.Contents.Social.StoryRows;

/// <summary>A story in pictures, the last of which are missing.</summary>
/// <param name="Where">Where the pictures are on show.</param>
/// <param name="Listener">Who looks at them together with the child.</param>
/// <param name="Hi">How it begins.</param>
/// <param name="Task">What the child is asked.</param>
/// <param name="Missing">How many pictures the child has to find, from the end.</param>
/// <param name="Stray">A picture that doesn't belong into this story.</param>
public sealed record Story(Backdrop Where, SkeletonData Listener, string Hi, string Task, int Missing, Moment[] Moments, Moment? Stray = null);
