namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The colours of lecture cards, by the names that the catalogue uses.</summary>
public enum CardColor
{
    Coral = 0xFF7A6B,
    Orange = 0xFFA62B,
    Green = 0x3CBF9A,
    Blue = 0x5AA6FF,
    Pink = 0xFF8FB1,
    Violet = 0x8D7BF7,
    Teal = 0x45C4B0,
    Amber = 0xFFB547,
}
