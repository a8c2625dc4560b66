namespace Tovana.Common.Script.Manager.Look;

/// <summary>What friends say when something happens to them.</summary>
public enum FriendWord
{
    /// <summary>Somebody greets them.</summary>
    Hello,

    /// <summary>Somebody touches them again.</summary>
    Tickles,

    /// <summary>They have eaten a treat.</summary>
    Yummy,
}
