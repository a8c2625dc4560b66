namespace Tovana.Lobby.HomeMain.Views;

/// <summary>All pictures that the child has made.</summary>
public sealed class CourseWorkView : UnbuiltView
{
    public override HomeViewType viewType => HomeViewType.CourseWorkList;
}
