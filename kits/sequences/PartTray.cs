namespace Tovana.Modules.Common.Sequences;

/// <summary>What the child chooses from for one missing part, and what is said about it.</summary>
/// <param name="Place">Where the part is missing.</param>
/// <param name="Question">The task.</param>
/// <param name="Praise">Answers it when the part has come.</param>
public sealed record PartTray(PartPlace Place, string Question, string Praise)
{
    /// <summary>What lies in it; each wrong piece with the line that tells why it doesn't fit, the right one without.</summary>
    public List<(Node Piece, string? Reason)> Pieces { get; } = [];

    internal Node Answer => Pieces.Find(static entry => entry.Reason is null).Piece;
}
