namespace Tovana.Modules.Common.Trovik;

/// <summary>A speech bubble with what is looked for, and with the answers that were found.</summary>
public sealed class Trovik_Speech : Component, Trovik_IActorable
{
    private const float Swelling = 1.1f, SwellSeconds = 1;

    public string sequenceTag = "";

    /// <summary>The bubble itself.</summary>
    public Node? root;

    private Tween? _emphasis;

    /// <summary>What is looked for.</summary>
    public Node? BackIcon { get; set; }

    /// <summary>The pictures of the answers: the first belongs to pair number 1.</summary>
    public IReadOnlyList<Node> CorrectItems { get; set; } = [];

    SequenceLayer Trovik_IActorable.SequenceLayer => SequenceLayer.Speech;

    string Trovik_IActorable.SequenceTag => sequenceTag;

    /// <summary>Draws attention to what is looked for, again and again until <see cref="Rewind"/>.</summary>
    public void EmphasizeRepeat()
    {
        Rewind();
        _emphasis = BackIcon?.Pulse(Swelling, SwellSeconds).Repeat();
    }

    public void Rewind() => _emphasis?.Kill();

    public void OnReset()
    {
        Rewind();
        Show(root, true);
        Show(BackIcon, true);
        foreach (var found in CorrectItems)
            Show(found, false);
    }

    private static void Show(Node? part, bool isShown)
    {
        part?.ExSetAlpha(1);
        part?.IsSwitchedOn = isShown;
    }
}
