namespace Tovana.Modules.Common.Trovik;

/// <summary>Where items of the same pair number belong. They stay as they are dropped; a director takes them on from there.</summary>
public sealed class Trovik_Slot : DropPlace, Trovik_IActorable
{
    public Trovik_Slot()
    {
        Spot = null;
        Takes = piece => piece is Trovik_Item item && item.Interactions.HasFlag(TrovikMultiInteractableObject.Interaction.Drag) && item.PairNum == PairNum;
    }

    public int PairNum { get; set; }

    public int Index { get; set; }

    SequenceLayer Trovik_IActorable.SequenceLayer => SequenceLayer.Slot;

    string Trovik_IActorable.SequenceTag => "";

    public bool IsFull() => !IsFree;

    public bool IsAbleToFill(int pairNum) => IsFree && pairNum == PairNum;

    /// <summary>Empties it; what lay there stays where it is.</summary>
    public void OnReset()
    {
        foreach (var piece in Pieces.ToArray())
            piece.Leave();
    }
}
