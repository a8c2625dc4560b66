namespace Tovana.Engine;

/// <summary>
/// Says what pointers can do to a component now. Only those need it that refuse at times,
/// or that ask <see cref="Input"/> themselves and so hear of no pointer.
/// </summary>
public interface IOpenFor
{
    bool IsOpenFor(PointerTargetKind kind);
}
