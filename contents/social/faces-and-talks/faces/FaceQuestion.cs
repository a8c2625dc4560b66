namespace Tovana.Contents.Social.Faces;

/// <summary>A part that somebody's face lacks, and how it has to look.</summary>
/// <param name="Task">The key of the line that asks for it.</param>
/// <param name="Answer">The key of what is said when the face has it.</param>
/// <param name="Others">Other looks of this part, and the keys of the lines that tell why they don't fit.</param>
public sealed record FaceQuestion(SkeletonRenderer Who, FacePart Part, Mood Right, string Task, string Answer, params (Mood Look, string WhyNot)[] Others);
