namespace Tovana.Contents.Math.Jumps;

/// <summary>The keys of what is said in a stage.</summary>
/// <param name="Opening">Before anything happens.</param>
/// <param name="Task">What the child shall do; again, when it hesitates.</param>
/// <param name="First">After the first jump, if there is something to say.</param>
/// <param name="Done">After the last one.</param>
/// <param name="Prize">At the end of the way.</param>
public sealed record JumpLines(string[] Opening, string Task, string? First, string Done, string Prize);
