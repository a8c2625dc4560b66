namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What belongs to the child who plays: hearts, last games, pictures.</summary>
public sealed class MyPageView : UnbuiltView
{
    public override HomeViewType viewType => HomeViewType.MyPage;
}
