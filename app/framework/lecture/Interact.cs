using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>Whether a stage waits for the child now, and what the child does meanwhile.</summary>
public sealed class Interact
{
    /// <summary>Whoever touches a piece more often than this counts something on it, and doesn't want it elsewhere.</summary>
    private const int TouchesToBring = 2;

    private int _interactionCount;
    private bool _canInteract;

    /// <summary>What only carrying leads on with, and was touched last, and how often in a row.</summary>
    private DragObject? _stirred;
    private int _stirs;

    /// <summary>Told the number of things that the child has in hand.</summary>
    public event Action<int>? OnInteractionCountChange;

    /// <summary>Told of each tap that counts as a reaction.</summary>
    public event Action? OnClickInteraction;

    /// <summary>Told whenever the gate is set, also to the same.</summary>
    public event Action<bool>? OnCanInteractChange;

    /// <summary>Told of a piece that the child has let go where that is no answer, with the place if that is only taken, or of a line that ends nowhere: then there is none.</summary>
    internal event Action<LoosePiece?, DropPlace?>? Slipped;

    /// <summary>Told before anybody answers a piece that was brought to a taken place.</summary>
    internal event Action? Refused;

    /// <summary>Told of something that the child has tapped, though it can only be carried.</summary>
    internal event Action<DragObject>? Stirred;

    /// <summary>Told when the child has carried something that can neither be carried nor touched.</summary>
    internal event Action? Pulled;

    /// <summary>Told when the child has pulled, turned, rubbed or drawn something, or tried to, and all is as it was.</summary>
    internal event Action? Strayed;

    /// <summary>Whether it is an answer, too, when the child lets go of something beside all places, as matters stand.</summary>
    internal bool CountsSlips => SlipRule();

    internal Func<bool> SlipRule { private get; init; } = static () => false;

    /// <summary>The gate: open while the child may act, closed while the lecture speaks or moves.</summary>
    public bool CanInteract
    {
        get => _canInteract;
        set
        {
            _canInteract = value;
            OnCanInteractChange?.Invoke(value);
        }
    }

    /// <summary>That of the stage that plays, for whatever stands in its scene; null where there is none.</summary>
    public static Interact? Above(Node node) => node.FindAbove<ShareData>()?.currentStageData?.Interact;

    /// <summary>What the child has chosen last.</summary>
    internal Choice? Chosen
    {
        private get;
        set
        {
            field = value;
            Uses += value is null ? 0 : 1;
        }
    }

    /// <summary>Where in the world the child has touched last what is only to be touched. That may be told later, when the finger is elsewhere.</summary>
    public Vector3 TouchedAt { get; internal set; }

    /// <summary>Grows with everything that the child does here.</summary>
    public int Uses { get; private set; }

    /// <summary>What the child has chosen since the last answer that was judged.</summary>
    internal Choice? Take()
    {
        var chosen = Chosen;
        Chosen = null;
        return chosen;
    }

    /// <summary>What the child has only touched last, though it has to be carried, unless it has taken something in hand since.</summary>
    public LoosePiece? Stirring { get; internal set; }

    /// <summary>The child has typed a number, or chosen something that stands for it.</summary>
    /// <param name="wanted">The number that would have been right, where there is one.</param>
    /// <param name="before">The number that it was to follow, where numbers are joined in their order.</param>
    /// <param name="isGroup">Whether so many things were chosen, and no numeral.</param>
    public void Choose(int number, int? wanted = null, int? before = null, bool isGroup = false) =>
        Chosen = new([number], wanted) { Before = before, IsGroup = isGroup, IsInDigits = !isGroup, IsOneOfTwo = Chosen is { IsOneOfTwo: true } };

    /// <summary>The child has written or typed a number.</summary>
    public void Write(string digits, string wanted)
    {
        if (!int.TryParse(digits, out var number))
            return;
        Choose(number, int.TryParse(wanted, out var right) ? right : null);
        Chosen = Chosen! with { IsWritten = true, IsTurnedRound = digits != wanted && digits.Reverse().SequenceEqual(wanted) };
    }

    /// <summary>The child has brought a piece to a place, though it only touched first the one and then the other.</summary>
    public void Choose(LoosePiece piece, DropPlace place) => Chosen = Choice.Drop(piece, place);

    internal void Refuse() => Refused?.Invoke();

    internal void Slip(LoosePiece? piece, DropPlace? taken = null) => Slipped?.Invoke(piece, taken);

    /// <summary>Answers a tap on what only carrying leads on with: it stirs, and the hand shows how it is taken.</summary>
    public void Stir(DragObject thing)
    {
        TouchSound.Play();
        thing.Node.Pulse();
        (_stirs, _stirred) = (thing == _stirred ? _stirs + 1 : 1, thing);
        Stirring = _stirs > TouchesToBring ? null : thing as LoosePiece;
        Stirred?.Invoke(thing);
    }

    internal void Pull() => Pulled?.Invoke();

    /// <summary>The child has taken something in hand, and it is where it was: whoever does so again and again sees how it is moved.</summary>
    public void Stray() => TouchSound.With(() => Strayed?.Invoke());

    public bool IsInteracting => _interactionCount > 0;
    public bool CanInteractAndNotInteracting => _canInteract && !IsInteracting;

    /// <summary>The child takes something in hand.</summary>
    public void AddInteractionCount()
    {
        (_stirred, Stirring) = (null, null);
        SetCount(_interactionCount + 1);
    }

    public void RemoveInteractionCount() => SetCount(Math.Max(0, _interactionCount - 1));

    public void ResetInteractionCount() => SetCount(0);

    public void ClickInteraction()
    {
        Uses++;
        OnClickInteraction?.Invoke();
    }

    private void SetCount(int count)
    {
        Uses += count == _interactionCount ? 0 : 1;
        _interactionCount = count;
        OnInteractionCountChange?.Invoke(count);
    }
}
