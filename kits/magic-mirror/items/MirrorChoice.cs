namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;

/// <summary>What the child can choose with one button.</summary>
/// <param name="Icon">A key that shows it.</param>
/// <param name="Worn">What is worn then at each place of the face; null for nothing there.</param>
public sealed record MirrorChoice(Picture Icon, params IReadOnlyList<MirrorItem?> Worn);
