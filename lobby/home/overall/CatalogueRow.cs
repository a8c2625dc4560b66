namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>Lectures that stand side by side.</summary>
/// <param name="Title">What the group is called that begins with this row.</param>
/// <param name="Lectures">As many as fit.</param>
public sealed record CatalogueRow(string? Title, IReadOnlyList<SceneDataInfo> Lectures);
