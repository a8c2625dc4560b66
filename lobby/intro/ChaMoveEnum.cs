namespace Tovana.Lobby.Intro.Script;

/// <summary>Where somebody runs to, as the child sees it.</summary>
public enum ChaMoveEnum
{
    None,
    Left,
    Right,
    Front,
}
