namespace Tovana.Engine;

/// <summary>What became of a contact, in the order in which it is told.</summary>
internal enum ContactKind
{
    Exit,
    Enter,
    Stay,
}
