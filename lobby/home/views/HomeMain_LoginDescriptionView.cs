namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Tells why it is good to log in.</summary>
public sealed class HomeMain_LoginDescriptionView : UnbuiltView
{
    public override HomeViewType viewType => HomeViewType.LoginDescription;
}
