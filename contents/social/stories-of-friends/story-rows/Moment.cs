namespace Tovana.Contents.Social.StoryRows;

/// <summary>A picture of a story.</summary>
/// <param name="Line">What is said about it when the story is told.</param>
/// <param name="WhyNot">What is said when the child puts it where it doesn't belong.</param>
/// <param name="Sound">What is heard of it before the line.</param>
public sealed record Moment(StoryPicture Picture, string Line = "", string WhyNot = "", string Sound = "");
