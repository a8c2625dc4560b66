namespace Tovana.Contents.Logic.LM411;

/// <summary>Somebody who dances, and what he says when the child chooses him.</summary>
/// <param name="Back">It was he who had gone.</param>
/// <param name="Here">He is still there.</param>
/// <param name="Never">He didn't dance at all.</param>
public sealed record LM411_Friend(SkeletonData Who, string Back, string Here, string Never);
