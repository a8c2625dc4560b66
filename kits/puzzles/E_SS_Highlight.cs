namespace Tovana.Modules.ULVI.Common.SimpleState;

/// <summary>How a gap looks.</summary>
public enum E_SS_Highlight
{
    /// <summary>It waits.</summary>
    Default,

    /// <summary>It is bright.</summary>
    Highlight,

    /// <summary>It calls for its piece.</summary>
    PlayLoop,

    /// <summary>It is gone.</summary>
    Clear,
}
