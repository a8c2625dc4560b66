namespace Tovana.Modules.Ulvi.Common.ObjectEvent;

/// <summary>Where the <see cref="UlviObject"/> belongs that names it.</summary>
public class UlviDrop : DropPlace
{
    public UlviDrop() => Takes = piece => piece is UlviObject answer && answer.dropCouple == this && answer.IsNext;
}
