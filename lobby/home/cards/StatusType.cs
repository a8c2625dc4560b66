namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The faces of a lecture's card.</summary>
public enum StatusType
{
    None = -1,
    Active = 0,
    Deactive = 2,
    Prepare = 4,
}
