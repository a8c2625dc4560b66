namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>The colours of a round.</summary>
/// <param name="Background">The place that they go with.</param>
/// <param name="Color">For titles and whatever is done.</param>
/// <param name="Accent">For what stands beside it.</param>
/// <param name="ExpColor">The ground of a day in the lab.</param>
public sealed record HomeMain_ThemeInfo(string Background, Color Color, Color Accent, Color ExpColor);
