namespace Tovana.Modules.Ulvi.Common.ObjectEvent;

/// <summary>Where the <see cref="UlviObject"/> belongs that names it.</summary>
public class UlviDrop : DropPlace
{
    private const float SameTurn = 0.99f;

    /// <summary>Told when a piece turns above it.</summary>
    public event Action? Turning;

    /// <summary>By how many degrees a piece is turned when it fits. One that lies otherwise turns above the place, and then sinks in.</summary>
    public Func<LoosePiece, float>? TurnOf { get; set; }

    /// <summary>Whether a piece that lies as it has to stops above the place all the same.</summary>
    internal bool StopsAll { get; set; }

    public UlviDrop() => Takes = piece => piece is UlviObject answer && answer.dropCouple == this && answer.IsNext;

    /// <summary>To where a piece turns above the place; null when it goes in at once.</summary>
    internal float? NewTurnOf(LoosePiece piece) =>
        TurnOf?.Invoke(piece) is { } turn && (StopsAll || MathF.Cos((turn - piece.Node.LocalAngles.Z) * MathF.PI / 180) < SameTurn) ? turn : null;

    internal void TellTurning() => Turning?.Invoke();
}
