namespace Tovana.Modules.Common.Selk;

/// <summary>How often a moment of an animation is heard.</summary>
public enum ECheckEventMode
{
    Repeat,
    /// <summary>Only the first time.</summary>
    Once,
}
