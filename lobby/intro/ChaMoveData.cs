namespace Tovana.Lobby.Intro.Script;

/// <summary>A part of somebody's way: in which direction, and to which place seen from the anchors.</summary>
public readonly record struct ChaMoveData(ChaMoveEnum chaMoveEnum, Vector2 targetPos);
