namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>Lectures that stand side by side, or the head of a chapter.</summary>
/// <param name="Title">What the group or chapter is called that begins here.</param>
/// <param name="Lectures">As many as fit.</param>
/// <param name="Friend">Who stands beside them.</param>
/// <param name="Chapter">The number of the picture that a chapter begins with; 0 where none begins.</param>
/// <param name="Category">What a chapter is about, in a word or two; a server may leave it out.</param>
public sealed record CatalogueRow(string? Title, IReadOnlyList<SceneDataInfo> Lectures, SkeletonData? Friend = null, int Chapter = 0, string? Category = null);
