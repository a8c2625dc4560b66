namespace Tovana.Modules.Ulvi.Common.ObjectEvent;

/// <summary>Where the <see cref="UlviObject"/> belongs that names it.</summary>
public class UlviDrop : DropPlace
{
    private const float SameTurn = 0.99f;

    /// <summary>Told when a piece turns above it.</summary>
    public event Action? Turning;

    /// <summary>By how many degrees a piece is turned when it fits. One that lies otherwise turns above the place, and then sinks in.</summary>
    public Func<LoosePiece, float>? TurnOf { get; set; }

    public UlviDrop() => Takes = piece => piece is UlviObject answer && answer.dropCouple == this && answer.IsNext;

    /// <summary>How far a piece has still to turn to; null when it lies as it has to.</summary>
    internal float? NewTurnOf(LoosePiece piece) =>
        TurnOf?.Invoke(piece) is { } turn && MathF.Cos((turn - piece.Node.LocalAngles.Z) * MathF.PI / 180) < SameTurn ? turn : null;

    internal void TellTurning() => Turning?.Invoke();
}
