namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The way through all days, each with its lectures.</summary>
public sealed class HomeMain_CurriculumView : UnbuiltView
{
    public override HomeViewType viewType => HomeViewType.Curriculum;
}
