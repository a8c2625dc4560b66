namespace Tovana.Modules.Common.Selk;

/// <summary>How often a painting stands on cloth.</summary>
public enum EPatternType
{
    None = 0,
    Center = 1,
    Repeat = 2,
    Smallrepeat = 3,
    Rotate = 4,
}
