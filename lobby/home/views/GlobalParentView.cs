namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What grown-ups read and set.</summary>
public sealed class GlobalParentView : UnbuiltView
{
    public override HomeViewType viewType => HomeViewType.GlobalParentView;
}
