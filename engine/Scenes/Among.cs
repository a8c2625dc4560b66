namespace Tovana.Engine;

/// <summary>Which nodes a search looks at.</summary>
public enum Among
{
    /// <summary>All, also those switched off.</summary>
    All,
    /// <summary>Only those active in the hierarchy.</summary>
    Active,
    /// <summary>Those switched on below the root, whatever the root's own state.</summary>
    ShownBelow,
}
