namespace Tovana.Modules.Ulvi.Common.ObjectEvent;

/// <summary>Where the <see cref="UlviObject"/> belongs that names it.</summary>
public class UlviDrop : DropPlace
{
    /// <summary>Told when a piece turns above it.</summary>
    public event Action? Turning;

    /// <summary>Whether a piece stops above it, turns as it has to lie, and then sinks in.</summary>
    internal bool Turns { get; set; }

    public UlviDrop() => Takes = piece => piece is UlviObject answer && answer.dropCouple == this && answer.IsNext;

    internal void TellTurning() => Turning?.Invoke();
}
