namespace Tovana.Contents.Logic.Photos;

/// <summary>A photo, and what there is to choose from.</summary>
/// <param name="Turn">By how many degrees it hangs turned.</param>
/// <param name="AnswerIndex">At which place the right answer lies.</param>
/// <param name="Others">The wrong ones, and why they are wrong.</param>
public sealed record PhotoRound(PhotoLook Look, Color Frame, float Turn, int AnswerIndex, string Question, string Told, params (PhotoLook Look, string Reason)[] Others);
