namespace Tovana.Engine;

/// <summary>Colliders and bodies: what touches what, and what lies where.</summary>
public sealed class Physics
{
    /// <summary>One fixed step.</summary>
    internal void Step(float seconds) { }

    /// <summary>Finds contacts in a frame without a fixed step.</summary>
    internal void FindContacts() { }
}
