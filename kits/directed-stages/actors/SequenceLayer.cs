namespace Tovana.Modules.Common.Trovik;

/// <summary>The kinds of actors in a directed stage.</summary>
[Flags]
public enum SequenceLayer
{
    Item = 1,
    Slot = 2,
    Character = 4,
    Speech = 8,
    All = Item | Slot | Character | Speech,
}
